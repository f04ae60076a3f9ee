import { NavigationContainer } from '@react-navigation/native'
import { act, fireEvent, render, screen } from '@testing-library/react-native'
import { Text } from 'react-native'
import { Provider } from 'react-redux'
import { emptySession, stores } from '@/store/stores'
import { previewOf, type ShownCategory, shownCategories } from './Messages/categories'
import { highlighted } from './MsDetail/highlighted'
import { statesOf } from './MsDetail/states'
import { sources } from './MsList/sources'
import { NotificationBanner } from './NotificationBanner'
import { noticePage } from './SystemMessageList/noticePage'
import { elapsedSince, getMessageTime } from './times'

const mockSettings = { check: jest.fn(), open: jest.fn(async () => {}) }
jest.mock('@/platform/notificationSettings', () => ({
  get notificationSettings() {
    return mockSettings
  },
}))

const entry = (category: string, appNotificationPayload = {}) => ({ category, appNotificationPayload }) as ShownCategory

test('each workspace arranges the categories in its own way', () => {
  const sent = ['system', 'todo', 'other', 'warning', 'allAlarm'].map((category) => entry(category))
  const names = (workspace: '3.0' | '2.0', mayReadTasks: boolean) =>
    shownCategories(workspace, sent, () => mayReadTasks).map(({ category }) => category)
  expect(names('3.0', true)).toEqual(['allAlarm', 'todo', 'system'])
  expect(names('2.0', true)).toEqual(['system', 'todo', 'warning', 'allAlarm'])
  expect(names('2.0', false)).toEqual(['system', 'warning', 'allAlarm'])
})

test.each([
  ['3.0', 'allAlarm', { alarm: { projectAliasName: '东港' } }, '东港'],
  ['3.0', 'allAlarm', { alarm: { projectAliasName: 'undefined' } }, '--'],
  ['3.0', 'allAlarm', { alarm: null }, '暂无告警通知'],
  ['2.0', 'allAlarm', { alarm: { alarmLevel: 0, stationName: '东港' } }, '【紧急】东港'],
  ['2.0', 'allAlarm', { alarm: { alarmLevel: 3 } }, '【一般】--'],
  ['2.0', 'allAlarm', { alarm: { alarmLevel: 4, stationName: '东港' } }, '暂无告警通知'],
  ['3.0', 'todo', { todo: { importanceLevel: 40 } }, '【紧急】您有一条新的任务通知'],
  ['3.0', 'todo', { todo: { importanceLevel: '40' } }, '暂无任务通知'],
  ['2.0', 'warning', { warning: { warningTypeName: '低效' } }, '【低效】--'],
  ['3.0', 'system', { system: { title: '升级|曲线' } }, '【升级】'],
  ['3.0', 'system', { system: { title: '|曲线' } }, '【--】'],
  ['3.0', 'system', {}, '暂无系统通知'],
] as const)('in "%s" the newest notice of "%s" %j reads %s', (workspace, category, payload, text) => {
  expect(previewOf(entry(category, payload), workspace)).toBe(text)
})

test('older messages tell times in their own way', () => {
  jest.useFakeTimers({ now: new Date(2026, 5, 16, 11) })
  const ago = (minutes: number) => elapsedSince(String(Date.now() - minutes * 60_000))
  expect([ago(0.5), ago(120), ago((40 * 24 + 3) * 60 + 5)]).toEqual(['1分钟', '2小时1分钟', '40天3小时5分钟'])
  const at = (month: number, day: number) => getMessageTime(new Date(2026, month, day, 9, 5).getTime())
  expect([at(5, 16), at(2, 7), getMessageTime(0), getMessageTime('')]).toEqual(['09:05', '03-07', '--:--', '--:--'])
  jest.useRealTimers()
})

test('the latest state of an alarm stands first', () => {
  const words = (status?: number, recovered?: boolean) => statesOf({ status, recovered }).map(({ word }) => word)
  expect(words()).toEqual(['发生'])
  expect(words(0, false)).toEqual(['已恢复'])
  expect(words(1, false)).toEqual(['发生'])
  expect(words(1, true)).toEqual(['已恢复', '发生'])
  expect(words(2, true)).toEqual([])
})

test('a suggestion keeps its whole text', async () => {
  const text = '先尝试重启机器，再尝试重启机器；仍告警请联系售后服务'
  await render(<Text testID="text">{highlighted(text)}</Text>)
  expect(screen.getByTestId('text')).toHaveTextContent(text)
  expect(screen.getAllByText('尝试重启机器')).toHaveLength(2)
})

test('a notice of a station becomes a message that leads to its page', () => {
  const alarm = {
    projectId: 7,
    projectAliasName: '东港',
    occurTime: String(new Date(2026, 5, 16, 9, 5).getTime()),
    systemAlarmList: [{}, { deviceAlarmList: [{ exceptionType: 4 }] }],
  }
  expect(sources['3.0'].read({ notificationId: 88, payload: { alarm } })).toMatchObject({
    messageTarget: 2,
    messageTitle: '东港',
    stationId: 7,
    notificationId: '88',
    exceptionType: 4,
    occurTimeStr: '2026-06-16 09:05:00',
  })
  expect(sources['3.0'].read({ notificationId: 88, payload: null }).occurTimeStr).toBe('--')
})

test('an announcement is a text with a title, and only the script of its page runs', () => {
  const page = noticePage('A < B & "C"', '<p>正文</p></template><script nonce="key">steal()</script>', 'key')
  expect(page).toContain('A &lt; B &amp; &quot;C&quot;')
  expect(page).toContain("script-src 'nonce-key'")
  expect(page.match(/<script/g)).toHaveLength(1)
})

test('whoever lets no notifications through is asked until he closes the line', async () => {
  const show = () =>
    render(
      <Provider store={stores['3.0']}>
        <NavigationContainer>
          <NotificationBanner />
        </NavigationContainer>
      </Provider>,
    )
  const line = () => screen.queryByText('为避免错过重要通知，请开启系统通知')

  mockSettings.check.mockResolvedValue(true)
  await show()
  await screen.unmount()
  mockSettings.check.mockResolvedValue(false)
  await show()
  await fireEvent.press(screen.getByText('去开启'))
  expect(mockSettings.open).toHaveBeenCalledTimes(1)
  await fireEvent.press(screen.getByLabelText('关闭'))
  expect(line()).toBeNull()
  await screen.unmount()
  await show()
  expect(line()).toBeNull()
  await act(emptySession)
  expect(line()).not.toBeNull()
})
