import { NavigationContainer } from '@react-navigation/native'
import { createNativeStackNavigator } from '@react-navigation/native-stack'
import { act, render, screen } from '@testing-library/react-native'
import { useEffect } from 'react'
import { Text } from 'react-native'
import type { PushEvents } from '@/platform/push'
import { updateUserInfo } from '@/store/actions'
import { stores } from '@/store/stores'
import { taskTarget } from '../taskTarget'
import { deletePushAlias, setPushAlias } from './alias'
import { JpushProvider, useJpush } from './JpushProvider'
import { targetOf } from './targetOf'

const mockListeners = new Map<string, Set<(data: unknown) => void>>()
const mockPush = {
  setLoggerEnable: jest.fn(),
  init: jest.fn(),
  getRegistrationID: jest.fn(),
  setAlias: jest.fn(),
  deleteAlias: jest.fn(),
  on(event: string, listener: (data: unknown) => void) {
    const own = mockListeners.get(event) ?? new Set()
    mockListeners.set(event, own.add(listener))
    return () => own.delete(listener)
  },
}
jest.mock('@/platform/push', () => ({
  get push() {
    return mockPush
  },
}))

const tell = <Event extends keyof PushEvents>(event: Event, data: PushEvents[Event]) =>
  act(async () => {
    for (const listener of mockListeners.get(event) ?? []) listener(data)
  })

const listenerCount = () => [...mockListeners.values()].reduce((sum, own) => sum + own.size, 0)

const Stack = createNativeStackNavigator()

function TabFrame() {
  const { initJpush } = useJpush()
  useEffect(initJpush, [initJpush])
  return <Text>tabs</Text>
}

const Warning = ({ route }: { route: { params?: object } }) => <Text>{JSON.stringify(route.params)}</Text>

const openApp = () =>
  render(
    <NavigationContainer>
      <JpushProvider onFailure={console.warn} showSign={() => () => {}}>
        <Stack.Navigator>
          <Stack.Screen name="TabsNavigationCenter" component={TabFrame} />
          <Stack.Screen name="EarlyWarningDetail" component={Warning} />
        </Stack.Navigator>
      </JpushProvider>
    </NavigationContainer>,
  )

beforeEach(() => {
  jest.useFakeTimers()
  jest.clearAllMocks()
  stores['3.0'].dispatch(updateUserInfo({ id: 7 } as never))
  mockPush.getRegistrationID.mockImplementation((answer) => answer({ registerID: 'phone' }))
})
afterEach(() => {
  jest.useRealTimers()
  jest.restoreAllMocks()
})

test('a tapped notification names its screen', () => {
  const alarm = { id: 88, messageTarget: 2, occurTime: Date.parse('2024-03-01T01:00+08:00'), stationId: 5 }
  const target = (pageKey: string, params: object) => targetOf({ pageKey, params: JSON.stringify(params) })

  expect(target('ewMessage', { id: 4 })).toEqual({ route: 'EarlyWarningDetail', params: { alarmId: 4 } })
  expect(target('versionMessage', { id: 3 })).toEqual({ route: 'SystemMessageList', params: { id: 3 } })
  expect(target('todoMessage', { id: 9 })).toEqual({ taskId: 9 })
  expect(target('statusMessage', alarm)).toEqual({
    route: 'AlarmNotification',
    params: { activeTab: 'alarm', alarmId: '88-202403', stationId: 5 },
  })
  expect(target('warningMessage', { ...alarm, messageTarget: 1, occurTime: String(alarm.occurTime) })).toMatchObject({
    params: { activeTab: 'deviceAlarm', alarmId: '88-202403' },
  })
  for (const occurTime of [undefined, null, '昨天'])
    expect(target('statusMessage', { ...alarm, occurTime })).toEqual({
      route: 'AlarmNotification',
      params: { activeTab: 'alarm', stationId: 5 },
    })
  expect(target('ewMessage', {})).toBeUndefined()
  expect(target('somethingNew', { id: 1 })).toBeUndefined()

  jest.spyOn(console, 'warn').mockImplementation()
  for (const params of ['{broken', 'null', undefined])
    expect(targetOf({ pageKey: 'ewMessage', params })).toBeUndefined()
})

test.each([
  ['its processor', { taskStatus: 20, loginUserId: 1, initiateUserId: 2, processUserId: 1 }, 'TodoEditor'],
  ['its initiator', { taskStatus: 20, loginUserId: 2, initiateUserId: 2, processUserId: 1 }, 'TodoEditor'],
  ['anybody else', { taskStatus: 20, loginUserId: 3, initiateUserId: 2, processUserId: 1 }, 'OmTaskDetail'],
  [
    'its processor when completed',
    { taskStatus: 50, loginUserId: 1, initiateUserId: 2, processUserId: 1 },
    'OmTaskDetail',
  ],
])('a task opens for %s', (_who, task, route) => {
  expect(taskTarget(6, task)).toMatchObject({ route, params: { taskId: 6, editType: 'edit' } })
})

test('the alias is set again as the result asks for it', async () => {
  await openApp()
  expect(mockPush.setAlias.mock.calls).toEqual([[{ alias: '7', sequence: 0 }]])

  await tell('alias', { code: 6002, sequence: 0 })
  expect(mockPush.setAlias).toHaveBeenCalledTimes(2)
  mockPush.setAlias.mockClear()
  for (const [tries, code] of [6020, 6022, 6024].entries()) {
    await tell('alias', { code, sequence: 0 })
    await act(() => jest.advanceTimersByTimeAsync(9999))
    expect(mockPush.setAlias).toHaveBeenCalledTimes(tries)
    await act(() => jest.advanceTimersByTimeAsync(1))
    expect(mockPush.setAlias).toHaveBeenCalledTimes(tries + 1)
  }

  await tell('alias', { code: 6011, sequence: 0 })
  await tell('alias', { code: 0, sequence: 0, alias: '7' })
  await tell('alias', { code: 6002, sequence: 0 })
  expect(mockPush.setAlias).toHaveBeenCalledTimes(3)

  await tell('connection', { connectEnable: false })
  expect(mockPush.init).toHaveBeenCalledTimes(2)
  await tell('connection', { connectEnable: true })
  expect(mockPush.setAlias).toHaveBeenCalledTimes(4)
})

test('only a tap opens a screen', async () => {
  await openApp()
  const extras = { pageKey: 'ewMessage', params: '{"id":4}' }
  await tell('notification', { notificationEventType: 'notificationArrived', extras })
  expect(screen.getByText('tabs')).toBeVisible()
  await tell('notification', { notificationEventType: 'notificationOpened', extras })
  expect(screen.getByText('{"alarmId":4}')).toBeVisible()
})

test('screens that go leave the alias to the phone, and hear nothing more', async () => {
  let register = (_answer: { registerID: string }) => {}
  const { unmount } = await openApp()
  mockPush.getRegistrationID.mockImplementation((answer) => {
    register = answer
  })
  await tell('alias', { code: 0, sequence: 0, alias: '7' })
  await unmount()
  const second = await openApp()
  await second.unmount()
  register({ registerID: 'late' })
  expect(listenerCount()).toBe(0)
  expect(mockPush.setAlias).toHaveBeenCalledTimes(1)
  expect(mockPush.deleteAlias).not.toHaveBeenCalled()
})

test('the alias is deleted for certain, and set for the next user', async () => {
  await openApp()
  deletePushAlias()
  // What was under way before.
  await tell('alias', { code: 0, sequence: 0, alias: '7' })
  for (const [tries, code] of [6022, 6002].entries()) {
    await tell('alias', { code, sequence: 0 })
    expect(mockPush.deleteAlias).toHaveBeenCalledTimes(tries + 1)
    await act(() => jest.advanceTimersByTimeAsync(10_000))
    expect(mockPush.deleteAlias).toHaveBeenCalledTimes(tries + 2)
  }

  await tell('alias', { code: 6022, sequence: 0 })
  setPushAlias(8)
  await tell('alias', { code: 0, sequence: 0, alias: '' })
  await tell('alias', { code: 6022, sequence: 0 })
  await act(() => jest.advanceTimersByTimeAsync(10_000))
  expect(mockPush.deleteAlias).toHaveBeenCalledTimes(3)
  expect(mockPush.setAlias.mock.calls.slice(1)).toEqual(Array(2).fill([{ alias: '8', sequence: 0 }]))
})
