import { fireEvent, render, screen } from '@testing-library/react-native'
import { clients } from '@/services/clients'
import { updatePermissionList } from '@/store/actions'
import { appStorage } from '@/store/appStorage'
import { StoreProvider } from '@/store/StoreProvider'
import { stores } from '@/store/stores'
import { SurveyInviteModal } from './SurveyInviteModal'

const mockNavigate = jest.fn()
jest.mock('@/hooks/useNavigate', () => ({ useNavigate: () => mockNavigate }))
const send = jest.spyOn(clients['3.0'], 'send').mockRejectedValue('no platform')
jest.spyOn(console, 'log').mockImplementation()

const flag = { key: '7loginClick' }
const invited = () => screen.queryByText('满意度调查') !== null

async function openHome() {
  await render(<SurveyInviteModal />, { wrapper: StoreProvider })
}

beforeEach(async () => {
  await appStorage.save({ key: 'userInfo', data: { id: '7' } })
  stores['3.0'].dispatch(updatePermissionList([{ componentId: 'ShowQuestionnaire', enable: true }]))
})

test.each([
  ['after a login', true, true, true],
  ['after a login without the permission', true, false, false],
  ['later', false, true, false],
  ['when no login left a flag', undefined, false, true],
])('%s the first home invites or not, the next one never', async (_, due, enable, expected) => {
  await (due === undefined ? appStorage.remove(flag) : appStorage.save({ ...flag, data: due }))
  stores['3.0'].dispatch(updatePermissionList([{ componentId: 'ShowQuestionnaire', enable }]))
  await openHome()
  expect(invited()).toBe(expected)
  expect(await appStorage.load(flag)).toBe(false)
  await screen.unmount()
  await openHome()
  expect(invited()).toBe(false)
})

test('only the button opens the questionnaire and tells the platform', async () => {
  await appStorage.save({ ...flag, data: true })
  await openHome()
  await fireEvent.press(screen.getByLabelText('关闭'))
  expect(invited()).toBe(false)
  expect(send).not.toHaveBeenCalled()

  await appStorage.save({ ...flag, data: true })
  await screen.unmount()
  await openHome()
  await fireEvent.press(screen.getByText('去填写'))
  expect(invited()).toBe(false)
  expect(mockNavigate.mock.calls).toEqual([['Questionnaire']])
  expect(send).toHaveBeenCalledTimes(1)
})
