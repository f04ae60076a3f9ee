import { createNavigationContainerRef, NavigationContainer, StackActions } from '@react-navigation/native'
import { createNativeStackNavigator } from '@react-navigation/native-stack'
import { act, render, renderHook } from '@testing-library/react-native'
import { useState } from 'react'
import { AppState } from 'react-native'
import { Colors } from '@/theme'
import { events } from '@/utils/events'
import { profiles } from '@/workspace/profile'
import { WorkspaceContext } from '@/workspace/useWorkspace'
import { useClientLayout } from './useClientLayout'
import { useConvert } from './useConvert'
import { useDebounce } from './useDebounce'
import { useEditUnableStyle } from './useEditUnableStyle'
import { useFlush } from './useFlush'
import { useHardwareBackEffect } from './useHardwareBackEffect'
import { useLandscape } from './useLandscape'
import { useLang } from './useLang'
import { useSentMeanwhile } from './useSentMeanwhile'
import { useSetState } from './useSetState'
import { useThrottle } from './useThrottle'
import { useTrackTab } from './useTrackTab'
import { useUpdateEffect } from './useUpdateEffect'

describe('timing', () => {
  beforeEach(() => jest.useFakeTimers())
  afterEach(() => jest.useRealTimers())

  test('debounced calls run once, after a pause, with the last arguments and the latest function', async () => {
    const [first, latest] = [jest.fn(), jest.fn()]
    const { result, rerender, unmount } = await renderHook((run: jest.Mock) => useDebounce(run, 200), {
      initialProps: first,
    })
    const debounced = result.current
    debounced(1)
    jest.advanceTimersByTime(100)
    debounced(2)
    jest.advanceTimersByTime(150)
    debounced(3)
    await rerender(latest)
    expect(result.current).toBe(debounced)
    jest.advanceTimersByTime(199)
    expect(latest).not.toHaveBeenCalled()
    jest.advanceTimersByTime(1)
    expect(latest.mock.calls).toEqual([[3]])
    expect(first).not.toHaveBeenCalled()

    debounced(4)
    await unmount()
    jest.runAllTimers()
    expect(latest).toHaveBeenCalledTimes(1)
  })

  test('throttled calls inside the window are lost', async () => {
    const run = jest.fn()
    const { result } = await renderHook(() => useThrottle(run, 1000))
    result.current('at 0')
    jest.advanceTimersByTime(500)
    result.current('at 500')
    jest.advanceTimersByTime(700)
    result.current('at 1200')
    expect(run.mock.calls).toEqual([['at 0'], ['at 1200']])
  })
})

test('a patch is laid over the state; nothing changes nothing', async () => {
  const initial = { a: 0, b: 2 }
  const { result } = await renderHook(() => useSetState(initial))
  const [, merge, replace] = result.current
  for (const nothing of [undefined, null, false, 0, ''] as const) await act(() => merge(nothing))
  expect(result.current[0]).toBe(initial)
  await act(() => merge(({ a }) => ({ a: a + 1 })))
  expect(result.current[0]).toEqual({ a: 1, b: 2 })
  await act(() => merge({}))
  expect(result.current[0]).toEqual({ a: 1, b: 2 })
  await act(() => replace({ a: 5, b: 5 }))
  expect(result.current[0]).toEqual({ a: 5, b: 5 })
})

test('the layout follows measurements, and stands while the view is covered', async () => {
  const measured = jest.fn()
  const { result } = await renderHook(() => useClientLayout(measured))
  await act(() => result.current[1]({}))
  expect(result.current[0]).toEqual({ width: 0, height: 0, x: 0, y: 0 })
  expect(measured).not.toHaveBeenCalled()
  const layout = { width: 100, height: 20, x: 1, y: 2 }
  await act(() => result.current[1]({ nativeEvent: { layout } }))
  expect(result.current[0]).toEqual(layout)
  expect(measured).toHaveBeenCalledWith(layout)
  await act(() => result.current[1]({ nativeEvent: { layout: { width: 0, height: 0, x: 0, y: 0 } } }))
  expect(result.current[0]).toEqual(layout)
})

test('an update effect rests at mount', async () => {
  const effect = jest.fn()
  const { rerender } = await renderHook((key: number) => useUpdateEffect(effect, [key]), { initialProps: 1 })
  await rerender(1)
  expect(effect).not.toHaveBeenCalled()
  await rerender(2)
  expect(effect).toHaveBeenCalledTimes(1)
})

test('a field looks read-only only while it cannot be edited', async () => {
  const grey = { color: 'grey' }
  const style = async (editable?: boolean, unable?: object) =>
    (await renderHook(() => useEditUnableStyle(editable, unable))).result.current
  expect(await style(undefined, grey)).toEqual({ color: Colors.txtDark })
  expect(await style(false, grey)).toBe(grey)
  expect(await style(false)).toBeUndefined()
})

test('texts and converters are those of the workspace', async () => {
  const read = () => [useLang()['electrovalence/template/title'], useConvert().carbonEmissionConvert(1)[1]]
  const wrapper = ({ children }: React.PropsWithChildren) => (
    <WorkspaceContext value={profiles['2.0']}>{children}</WorkspaceContext>
  )
  expect((await renderHook(read)).result.current).toEqual(['电价说明', '吨'])
  expect((await renderHook(read, { wrapper })).result.current).toEqual(['电价模板', 'tCO2e'])
})

const mockBackKey = new Set<() => boolean>()
jest.mock('@/platform/backKey', () => ({
  onBackKey(listener: () => boolean) {
    mockBackKey.add(listener)
    return () => mockBackKey.delete(listener)
  },
}))

const mockViews: string[] = []
jest.mock('@/services/tracking/AppTracker', () => {
  const tracker = { trackScreen: async (name: string) => mockViews.push(name) }
  return { useAppTracker: () => tracker }
})

const navigation = createNavigationContainerRef()
const Stack = createNativeStackNavigator()
const flushes: number[] = []
const renewals: unknown[] = []
const leave = jest.fn()

function First() {
  flushes.push(useFlush())
  renewals.push(useSentMeanwhile().turn)
  useHardwareBackEffect(leave)
  return null
}

const mockTurns: string[] = []
jest.mock('@/platform/orientation', () => ({
  lockLandscape: () => mockTurns.push('landscape'),
  lockPortrait: () => mockTurns.push('portrait'),
}))
beforeEach(() => {
  mockTurns.length = 0
})

function Second() {
  useLandscape()
  return null
}

test('a screen notices each time that it comes to the front, and another day, and hears "back" only there', async () => {
  const { mock } = jest.spyOn(AppState, 'addEventListener')
  await render(
    <NavigationContainer ref={navigation}>
      <Stack.Navigator>
        <Stack.Screen name="First" component={First} />
        <Stack.Screen name="Second" component={Second} />
      </Stack.Navigator>
    </NavigationContainer>,
  )
  const press = () => [...mockBackKey].map((listener) => listener())
  expect(press()).toEqual([false])
  leave.mockReturnValue(true)
  expect(press()).toEqual([true])

  for (let visits = 0; visits < 2; visits++) {
    await act(() => navigation.dispatch(StackActions.push('Second')))
    expect(press()).toEqual([])
    expect(mockTurns.splice(0)).toEqual(['landscape'])
    await act(() => navigation.dispatch(StackActions.pop()))
    expect(press()).toEqual([true])
    expect(mockTurns.splice(0)).toEqual(['portrait'])
  }
  expect(flushes.filter((flush, index) => flush !== flushes[index - 1])).toEqual([0, 1, 2])

  expect(renewals.at(-1)).toBe(0)
  await act(() => navigation.dispatch(StackActions.push('Second')))
  const day = jest.spyOn(Date.prototype, 'toDateString').mockReturnValue('the next day')
  await act(() => navigation.dispatch(StackActions.pop()))
  expect(renewals.at(-1)).toBe(1)

  // A window over the screen keeps what is written in it.
  await act(() => events.emit('windowOpened'))
  day.mockReturnValue('the day after')
  await act(() => {
    for (const state of ['background', 'active'] as const) for (const [, hear] of mock.calls) hear(state)
  })
  expect(renewals.at(-1)).toBe(1)
  await act(() => events.emit('windowClosed'))
  expect(renewals.at(-1)).toBe(2)

  // Only a return asks again.
  day.mockReturnValue('one more day')
  await act(() => events.emit('windowOpened'))
  await act(() => events.emit('windowClosed'))
  expect(renewals.at(-1)).toBe(2)
  day.mockRestore()
})

let show: (history: boolean) => void
function Tabs() {
  const [history, setHistory] = useState(false)
  show = setHistory
  useTrackTab(history ? 'AlarmPage-Tab-History' : 'AlarmPage-Tab-Current')
  return null
}

test('the tab in front is reported at each focus, and at each change while in front', async () => {
  await render(
    <NavigationContainer ref={navigation}>
      <Stack.Navigator>
        <Stack.Screen name="Tabs" component={Tabs} />
        <Stack.Screen name="Second" component={Second} />
      </Stack.Navigator>
    </NavigationContainer>,
  )
  await act(() => show(true))
  await act(() => navigation.dispatch(StackActions.push('Second')))
  await act(() => show(false))
  expect(mockViews).toEqual(['AlarmPage-Tab-Current', 'AlarmPage-Tab-History'])
  await act(() => navigation.dispatch(StackActions.pop()))
  expect(mockViews.slice(2)).toEqual(['AlarmPage-Tab-Current'])
})
