import { act, fireEvent, render, screen } from '@testing-library/react-native'
import { AppState, type AppStateStatus } from 'react-native'
import { appStorage } from '@/store/appStorage'
import { NOTIFICATIONS_OFFERED } from '@/utils/constants'
import { NotificationPrompt } from './NotificationPrompt'

const mockSettings = { check: jest.fn(async () => false), open: jest.fn(async () => {}) }
jest.mock('@/platform/notificationSettings', () => ({
  get notificationSettings() {
    return mockSettings
  },
}))

let changeState: (state: AppStateStatus) => void
jest.spyOn(AppState, 'addEventListener').mockImplementation((_, listener) => {
  changeState = listener
  return { remove: () => {} }
})

/** Whether the window is there after a start of the app. */
async function start() {
  AppState.currentState = 'active'
  await render(<NotificationPrompt />)
  return isOpen()
}
const isOpen = () => screen.queryByText(/想给您发送通知/) !== null

beforeEach(() => appStorage.remove({ key: NOTIFICATIONS_OFFERED }))

test.each([
  ['允许', 1],
  ['不允许', 0],
])('who answers "%s" is not asked again', async (answer, opened) => {
  mockSettings.open.mockClear()
  expect(await start()).toBe(true)
  await fireEvent.press(screen.getByText(answer))
  expect(isOpen()).toBe(false)
  expect(mockSettings.open).toHaveBeenCalledTimes(opened)
  await screen.unmount()
  expect(await start()).toBe(false)
})

test('who gets notifications is not asked', async () => {
  mockSettings.check.mockResolvedValueOnce(true)
  expect(await start()).toBe(false)
})

test('the window gives way to the question of the phone, and comes with another start', async () => {
  expect(await start()).toBe(true)
  await act(() => changeState('inactive'))
  expect(isOpen()).toBe(false)
  await screen.unmount()
  expect(await start()).toBe(true)
})
