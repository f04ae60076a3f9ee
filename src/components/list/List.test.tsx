import { NavigationContext, type NavigationProp, type ParamListBase } from '@react-navigation/native'
import { act, fireEvent, render, screen } from '@testing-library/react-native'
import { createRef } from 'react'
import { FlatList } from 'react-native'
import { GestureHandlerRootView } from 'react-native-gesture-handler'
import { Toast } from '@/components/dialog/Toast'
import { Text } from '@/components/text/Text'
import { RefreshContext } from '@/hooks/useLoad'
import type { PageQuery } from '@/services/endpoints/paging'
import { BusinessList, type BusinessListHandle } from './BusinessList'
import { List } from './List'
import { NewsList } from './NewsList'

interface Row {
  id: number
  checked?: boolean
}

const drawn: number[] = []
const renderItem = ({ item }: { item: Row }) => {
  drawn.push(item.id)
  return <Text>{`第 ${item.id} 行${item.checked ? ' ✓' : ''}`}</Text>
}
const keyExtractor = ({ id }: Row) => String(id)

/** Answers with the given rows, or with a failure while there are none. */
const platform = (rows: readonly Row[]) =>
  jest.fn(async ({ current = 1 }: PageQuery) => {
    if (rows.length === 0) throw '网络不给力'
    return { data: { dataList: rows.slice(current * 10 - 10, current * 10), total: rows.length } }
  })
const rowsOf = (count: number): Row[] => Array.from({ length: count }, (_, id) => ({ id }))

const root = { wrapper: GestureHandlerRootView }

// The list draws new rows a moment later.
const settle = () => act(() => jest.advanceTimersByTimeAsync(100))
beforeEach(() => {
  jest.useFakeTimers()
  drawn.splice(0)
})
afterEach(() => jest.useRealTimers())

test('a next page draws no row again; rows that were changed in place are drawn anew', async () => {
  const rows = rowsOf(12)
  const list = (onUpdate?: () => void) => (
    <List
      pagination
      getData={getData}
      keyExtractor={keyExtractor}
      renderItem={renderItem}
      initialNumToRender={rows.length}
      testID="list"
      onUpdate={onUpdate}
    />
  )
  const getData = platform(rows)
  await render(list(), root)
  await settle()
  await fireEvent(screen.getByTestId('list'), 'scrollBeginDrag')
  await fireEvent(screen.getByTestId('list'), 'endReached')
  await settle()
  expect(drawn).toEqual(rows.map(({ id }) => id))

  await screen.rerender(
    list(() => {
      for (const row of rows) row.checked = true
    }),
  )
  expect(screen.getByText('第 0 行 ✓')).toBeTruthy()
})

test('a list that could not be loaded offers to try again', async () => {
  const rows: Row[] = []
  await render(<List getData={platform(rows)} keyExtractor={keyExtractor} renderItem={renderItem} />, root)
  await settle()
  expect(screen.queryByText('暂无数据')).toBeNull()
  rows.push({ id: 7 })
  await fireEvent.press(screen.getByText('加载失败，点击重试'))
  await settle()
  expect(screen.getByText('第 7 行')).toBeTruthy()
})

test('a business list loads new conditions at once, but is updated only at rest', async () => {
  const answer = platform(rowsOf(1))
  // Slow enough to be asked again meanwhile.
  const getData = jest.fn(async (query: PageQuery) => {
    await new Promise((resolve) => setTimeout(resolve, 50))
    return answer(query)
  })
  const handle = createRef<BusinessListHandle>()
  const list = (matchValue: string) => (
    <BusinessList
      ref={handle}
      getData={getData}
      keyExtractor={keyExtractor}
      renderItem={renderItem}
      queryConditions={conditions[matchValue]}
    />
  )
  const conditions: Record<string, [{ column: string; matchType: 'Equals'; matchValue: string }]> = {
    a: [{ column: 'status', matchType: 'Equals', matchValue: 'a' }],
    b: [{ column: 'status', matchType: 'Equals', matchValue: 'b' }],
  }
  await render(list('a'), root)
  handle.current?.updateList()
  await screen.rerender(list('b'))
  await settle()
  await act(() => handle.current?.updateList())
  await settle()
  expect(getData.mock.calls.map(([query]) => query.queryConditions)).toEqual([conditions.a, conditions.b, conditions.a])
})

test('a list that loads anew shows its sign and tells its failure, but not over another screen', async () => {
  const getData = platform(rowsOf(3))
  let isFocused = true
  const hearers = new Set<() => void>()
  const navigation = {
    isFocused: () => isFocused,
    addListener(_event: string, hear: () => void) {
      hearers.add(hear)
      return () => hearers.delete(hear)
    },
  } as unknown as NavigationProp<ParamListBase>
  const turn = (next: boolean) =>
    act(() => {
      isFocused = next
      for (const hear of hearers) hear()
    })
  const list = (refreshTrigger: number) => (
    <GestureHandlerRootView>
      <NavigationContext value={navigation}>
        <List getData={getData} refreshTrigger={refreshTrigger} keyExtractor={keyExtractor} renderItem={renderItem} />
      </NavigationContext>
      <Toast />
    </GestureHandlerRootView>
  )
  const signs = () => screen.queryAllByRole('status').length
  await render(list(0))
  await settle()
  for (const endsInFront of [false, true]) {
    getData.mockImplementationOnce(async () => {
      await new Promise((resolve) => setTimeout(resolve, 2000))
      throw '系统繁忙'
    })
    await turn(false)
    await screen.rerender(list(endsInFront ? 2 : 1))
    await settle()
    expect(signs()).toBe(0)
    await turn(true)
    await settle()
    expect(signs()).toBe(1)
    await turn(endsInFront)
    await act(() => jest.advanceTimersByTimeAsync(1000))
    expect(signs()).toBe(endsInFront ? 1 : 0)
    await act(() => jest.advanceTimersByTimeAsync(1000))
    expect(signs()).toBe(0)
    expect(screen.queryAllByText('系统繁忙')).toHaveLength(endsInFront ? 1 : 0)
  }
})

test('a refresh keeps the place of the user, but not where another filter was still on its way', async () => {
  const toTop = jest.spyOn(FlatList.prototype, 'scrollToOffset').mockReturnValue()
  const getData = platform(rowsOf(35))
  const filters = [[], []] as const
  const list = (filter: 0 | 1, refreshTrigger: number, turn?: number) => (
    <RefreshContext value={{ turn, hear() {} }}>
      <List
        pagination
        getData={getData}
        queryConditions={filters[filter]}
        refreshTrigger={refreshTrigger}
        beginsAnew={turn !== undefined}
        keyExtractor={keyExtractor}
        renderItem={renderItem}
        testID="list"
      />
    </RefreshContext>
  )
  await render(list(0, 0), root)
  await settle()
  toTop.mockClear()
  await fireEvent(screen.getByTestId('list'), 'scrollBeginDrag')
  await fireEvent(screen.getByTestId('list'), 'endReached')
  await settle()
  await screen.rerender(list(0, 1))
  await settle()
  expect(getData).toHaveBeenLastCalledWith(expect.objectContaining({ current: 1, size: 20 }))
  expect(toTop).not.toHaveBeenCalled()

  getData.mockReturnValueOnce(new Promise(() => {}))
  await screen.rerender(list(1, 1))
  await screen.rerender(list(1, 2))
  await settle()
  expect(getData).toHaveBeenLastCalledWith(expect.objectContaining({ current: 1, size: 10 }))
  expect(toTop).toHaveBeenCalledTimes(1)

  // The failure of a filter leaves no rows in which there was a place to keep.
  getData.mockRejectedValueOnce('系统繁忙')
  await screen.rerender(list(0, 2))
  await settle()
  expect(toTop).toHaveBeenCalledTimes(2)

  // The screen renews itself while the list begins anew.
  await screen.rerender(list(0, 2, 0))
  await settle()
  toTop.mockClear()
  getData.mockReturnValueOnce(new Promise(() => {}))
  await screen.rerender(list(0, 3, 0))
  await screen.rerender(list(0, 3, 1))
  await settle()
  expect(toTop).toHaveBeenCalledTimes(1)
  toTop.mockRestore()
})

test('notices that come above those in sight are seen only once their user is back at the top', async () => {
  const getData = platform(rowsOf(3))
  const onSeen = jest.fn()
  const list = (refreshTrigger: number) => (
    <NewsList
      getData={getData}
      onSeen={onSeen}
      refreshTrigger={refreshTrigger}
      keyExtractor={keyExtractor}
      renderItem={renderItem}
      testID="list"
    />
  )
  const scroll = async (y: number) => {
    const nativeEvent = { contentOffset: { y }, layoutMeasurement: { height: 700 } }
    await fireEvent.scroll(screen.getByTestId('list'), { nativeEvent })
    await settle()
  }
  await render(list(0), root)
  await settle()
  expect(onSeen).toHaveBeenCalledTimes(1)
  await scroll(900)
  await screen.rerender(list(1))
  await scroll(500)
  expect(onSeen).toHaveBeenCalledTimes(1)
  // More may have come by now.
  await scroll(0)
  expect(getData).toHaveBeenCalledTimes(3)
  expect(onSeen).toHaveBeenCalledTimes(2)
})
