import { NavigationContainer } from '@react-navigation/native'
import { act, fireEvent, render, screen } from '@testing-library/react-native'
import { GestureHandlerRootView } from 'react-native-gesture-handler'
import { Toast } from '@/components/dialog/Toast'
import { StackScreen } from '@/components/page/StackScreen'
import { Text } from '@/components/text/Text'
import { events } from '@/utils/events'
import { profiles } from '@/workspace/profile'
import type { Workspace } from '@/workspace/types'
import { WorkspaceContext } from '@/workspace/useWorkspace'
import AutoCompletePage from '../AutoCompletePage/AutoCompletePage'
import LocalSearchList from '../LocalSearchList/LocalSearchList'
import SearchList from '../SearchList/SearchList'
import SimpleSearchList from '../SimpleSearchList/SimpleSearchList'

interface Row {
  id: number
  name?: unknown
  isSearchList?: true
}

const renderItem = ({ item: { name, isSearchList } }: { item: Row }) => (
  <Text>{`${isSearchList ? '找到' : '行'} ${name}`}</Text>
)

beforeEach(() => {
  jest.useFakeTimers()
  // Params that are functions.
  jest.spyOn(console, 'warn').mockImplementation()
})
afterEach(() => jest.useRealTimers())

const wait = (ms: number) => act(() => jest.advanceTimersByTimeAsync(ms))

async function open(Page: () => React.ReactNode, params: object, workspace: Workspace = '3.0') {
  await render(
    <WorkspaceContext value={profiles[workspace]}>
      <NavigationContainer initialState={{ routes: [{ name: 'SearchList', params }] }}>
        <StackScreen routes={[{ name: 'SearchList', component: Page }]} />
      </NavigationContainer>
      <Toast />
    </WorkspaceContext>,
    { wrapper: GestureHandlerRootView },
  )
  await wait(0)
}
const type = (text: string) => fireEvent.changeText(screen.getByPlaceholderText('搜索'), text)
const found = () => screen.queryAllByText(/^(找到|行) /).map(({ props }) => props.children)

test('a search sends the condition before those of the opener, and its rows take new values', async () => {
  const getData = jest.fn(async (_query: object) => ({ data: { dataList: [{ id: 1, name: '甲' }], total: 1 } }))
  await open(SearchList, {
    getData,
    renderItem,
    placeholder: '搜索',
    defaultSearchValue: '离线',
    queryCondition: { column: 'name', matchType: 'Like' },
    extraQueryConditions: [{ column: 'type', matchType: 'Equals', matchValue: 'warning' }],
    extraQueryParams: { resolvedFlag: false },
  })
  await wait(999)
  expect(getData).not.toHaveBeenCalled()
  await wait(1)
  expect(getData.mock.calls).toEqual([
    [
      {
        pageSize: 10,
        size: 10,
        current: 1,
        total: 100,
        resolvedFlag: false,
        queryConditions: [
          { column: 'name', matchType: 'Like', matchValue: '离线' },
          { column: 'type', matchType: 'Equals', matchValue: 'warning' },
        ],
      },
    ],
  ])
  await act(() => events.emit('setRefreshItemsData', [{ idKey: 'id', id: 1, name: '乙' }]))
  expect(found()).toEqual(['找到 乙'])
  expect(getData).toHaveBeenCalledTimes(1)
})

test.each<[Workspace, number]>([
  ['3.0', 1],
  ['2.0', 0],
])(
  'in %s the opener’s words for "nothing found" are shown %d times; an emptied box shows no list',
  async (workspace, times) => {
    const getData = async () => ({ data: { dataList: [], total: 0 } })
    await open(
      SearchList,
      { getData, renderItem, placeholder: '搜索', queryCondition: { column: 'name' }, emptyMessage: '没有这个电站' },
      workspace,
    )
    await type('x')
    await wait(1000)
    expect(screen.queryAllByText('没有这个电站')).toHaveLength(times)
    expect(screen.getByText('暂无数据')).toBeTruthy()
    await fireEvent.press(screen.getByRole('button', { name: '清空' }))
    await wait(1000)
    expect(screen.queryByText('暂无数据')).toBeNull()
  },
)

test('a list on the phone is searched in one field, also by a text that was there before the rows', async () => {
  const rows = [{ id: 1, name: 'Alpha' }, { id: 2, name: 'alpha' }, { id: 3, name: 5 }, { id: 4 }]
  const getData = () => new Promise((resolve) => setTimeout(resolve, 3000, { data: { dataList: rows } }))
  await open(LocalSearchList, { getData, renderItem, placeholder: '搜索' })
  await type('lph')
  await wait(3000)
  expect(found()).toEqual(['找到 Alpha', '找到 alpha'])
  await type('A')
  await wait(1000)
  expect(found()).toEqual(['找到 Alpha'])
})

test.each([
  [LocalSearchList, '系统繁忙', ['系统繁忙']],
  [LocalSearchList, 'canceled', []],
  [SimpleSearchList, new Error('x'), ['刷新失败请稍后再试']],
])('a list that does not load says why', async (Page, reason, messages) => {
  await open(Page, { getData: () => Promise.reject(reason), renderItem, placeholder: '搜索', initShowList: true })
  await wait(0)
  expect(screen.queryAllByText(/系统繁忙|刷新失败|canceled/).map(({ props }) => props.children)).toEqual(messages)
  expect(screen.queryByText('暂无数据')).toBeNull()
})

test.each([LocalSearchList, SimpleSearchList])('a list that did not load can be asked for again', async (Page) => {
  const getData = jest.fn().mockRejectedValue('系统繁忙')
  const list = { getDataPath: ({ dataList }: { dataList: Row[] }) => dataList, filterFn: () => true }
  await open(Page, { getData, ...list, renderItem, placeholder: '搜索' })
  await type('甲')
  await wait(1000)
  expect(screen.queryByText('暂无数据')).toBeNull()
  getData.mockResolvedValue({ data: { dataList: [{ id: 1, name: '甲' }] } })
  await fireEvent.press(screen.getByText('加载失败，点击重试'))
  await wait(0)
  expect(found()).toHaveLength(1)
})

test.each<[Workspace, string[]]>([
  ['3.0', ['行 甲', '行 乙']],
  ['2.0', []],
])('in %s a list may show %j before a text is typed', async (workspace, shown) => {
  const params = {
    getData: async () => ({ data: { stations: [{ name: '甲' }, { name: '乙' }] } }),
    getDataPath: ({ stations }: { stations: Row[] }) => stations,
    filterFn: ({ name }: Row, text: string) => name === text,
    renderItem,
    placeholder: '搜索',
    initShowList: true,
  }
  await open(SimpleSearchList, params, workspace)
  expect(found()).toEqual(shown)
  await type('乙')
  await wait(1000)
  expect(found()).toEqual(['行 乙'])
  await type('丙')
  await wait(1000)
  expect(found()).toEqual([])
})

test('a type-ahead shows what belongs to the latest text, however late an earlier answer comes', async () => {
  const delays: Record<string, number> = { '': 0, 慢: 3000, 快: 100 }
  const fetch = jest.fn(
    ({ key }: { key: string }) =>
      new Promise((resolve) =>
        setTimeout(resolve, delays[key], { data: { dataList: [{ value: { id: key, name: `公司${key}` } }] } }),
      ),
  )
  const transform = { search: (text: string) => ({ key: text }) }
  await open(AutoCompletePage, { title: '公司', componentName: 'field-1', props: { fetch, transform } })
  await wait(200)
  expect(screen.getByText('公司')).toBeTruthy()
  const box = screen.getByPlaceholderText('请输入公司')
  for (const text of ['慢', '快']) {
    await fireEvent.changeText(box, text)
    await wait(200)
  }
  await wait(3000)
  expect(screen.getByText('公司快')).toBeTruthy()
  expect(screen.queryByText('公司慢')).toBeNull()
  expect(fetch.mock.calls).toEqual([[{ key: '' }], [{ key: '慢' }], [{ key: '快' }]])
})

test('a type-ahead whose first search fails can be asked again', async () => {
  const fetch = jest.fn().mockRejectedValueOnce('系统繁忙')
  fetch.mockResolvedValue({ data: { dataList: [{ id: 1, name: '公司甲' }] } })
  jest.spyOn(console, 'log').mockImplementation()
  await open(AutoCompletePage, { title: '公司', componentName: 'field-1', props: { fetch } })
  await wait(200)
  await fireEvent.press(screen.getByText('加载失败，点击重试'))
  await wait(200)
  expect(screen.getByText('公司甲')).toBeTruthy()
})
