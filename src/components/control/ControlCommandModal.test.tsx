import { fireEvent, render, screen } from '@testing-library/react-native'
import { clients } from '@/services/clients'
import { profiles } from '@/workspace/profile'
import type { Workspace } from '@/workspace/types'
import { WorkspaceContext } from '@/workspace/useWorkspace'
import { ControlCommandModal } from './ControlCommandModal'

const mockNavigate = jest.fn()
jest.mock('@react-navigation/native', () => ({
  ...jest.requireActual('@react-navigation/native'),
  useNavigation: () => ({ dispatch: mockNavigate, isFocused: () => true }),
}))

const list = [
  { code: 'XL2', deviceName: '2#逆变器' },
  { code: 'XL1', deviceName: '1#逆变器' },
]
const close = jest.fn()
const hear = jest.fn()

/** Opens the window, types the password, confirms, and answers what was sent. */
async function command(workspace: Workspace, password: string, answer: Promise<unknown>, station = {}) {
  const send = jest.spyOn(clients[workspace], 'send').mockReturnValue(answer as never)
  await render(
    <WorkspaceContext value={profiles[workspace]}>
      <ControlCommandModal order="close" list={list} closeModal={close} handleMessage={hear} {...station} />
    </WorkspaceContext>,
  )
  await fireEvent.changeText(screen.getByPlaceholderText('请输入密码'), password)
  await fireEvent.press(screen.getByText('确认'))
  return send.mock.calls.map(([, params]) => params)
}

beforeEach(() => jest.clearAllMocks())

const done = Promise.resolve({ code: '00000', errorMsg: '' })
const success = { type: 'success', message: '【关机】指令下发成功，请您一分钟后刷新页面查看设备状态' }
const failure = { type: 'error', message: '【关机】指令下发失败' }
const unknown = {
  type: 'unknown',
  message: '【关机】未收到平台答复，指令可能已下发，请一分钟后刷新页面查看设备状态',
}

test('the password travels as one step of the path, the devices in their order', async () => {
  expect(await command('3.0', " 1/0%41' ", done)).toEqual([
    { password: "1%2F0%2541'", command: 'off', thingCodes: ['XL2', 'XL1'] },
  ])
  expect(hear).toHaveBeenCalledWith(success)
  expect(close).toHaveBeenCalledTimes(1)
})

test('blanks are no password', async () => {
  expect(await command('3.0', '  ', done)).toEqual([])
})

test.each([
  ['a wrong password', '密码校验失败'],
  ['what becomes of a command once another user has logged in', 'canceled'],
])('%s is no result', async (_, reason) => {
  await command('3.0', '1', Promise.reject(reason))
  expect(hear).not.toHaveBeenCalled()
  expect(close).toHaveBeenCalledTimes(1)
})

const inStation = { isStation: true, stationId: 7 }
const devices = (orderInfo: object) => ['DeviceList', { stationId: 7, tab: 'Inverter', orderInfo }]

test.each<[Workspace, string, unknown]>([
  ['3.0', '', ['StationDetail', { stationId: 7, activeTab: 'run' }]],
  ['2.0', '', devices(success)],
  ['3.0', '系统繁忙', devices(failure)],
  ['2.0', '系统繁忙', devices(failure)],
  ['3.0', '请求超时，请稍后重试', devices(unknown)],
  ['2.0', '网络不给力，请稍后重试…', devices(unknown)],
])('in "%s" a command for a station that ends with "%s" leads on to %j', async (workspace, reason, target) => {
  await command(workspace, '8866', reason ? Promise.reject(reason) : done, inStation)
  const [name, params] = target as [string, object]
  expect(mockNavigate.mock.calls.map(([{ payload }]) => payload)).toEqual([expect.objectContaining({ name, params })])
})
