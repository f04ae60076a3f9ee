import 'react-native-gesture-handler/jestSetup'
import { fireEvent, render, screen, waitFor } from '@testing-library/react-native'
import { type Simulator, startSimulator } from '../../simulator/server'

jest.mock('@/platform/push', () => ({
  push: {
    setLoggerEnable: jest.fn(),
    init: jest.fn(),
    getRegistrationID: jest.fn(),
    on: () => () => {},
    setAlias: jest.fn(),
    deleteAlias: jest.fn(),
    setBadge: jest.fn(),
    clearAllNotifications: jest.fn(),
  },
}))
jest.mock('@/platform/mqtt', () => ({ createMqttClient: () => Promise.reject('no broker') }))

let simulator: Simulator
let AppRoot: typeof import('./AppRoot').AppRoot

beforeAll(async () => {
  simulator = await startSimulator({ port: 0 })
  const { JSDOM, VirtualConsole } = require('jsdom')
  const page = new JSDOM('', { url: 'http://localhost', virtualConsole: new VirtualConsole() })
  globalThis.XMLHttpRequest = page.window.XMLHttpRequest
  process.env.EXPO_PUBLIC_API_HOST = simulator.url
  ;({ AppRoot } = require('./AppRoot'))
})
afterAll(() => simulator.stop())

test('first', async () => {
  render(<AppRoot />)
  fireEvent.press(await screen.findByText('同意'))
  fireEvent.press(await screen.findByTestId('com.lumora.tavioapp:id/loginByCodeText'))
  fireEvent.changeText(screen.getByPlaceholderText('请输入手机号码'), '13800000001')
  fireEvent.changeText(screen.getByPlaceholderText('请输入密码'), 'tavio2026')
  fireEvent.press(screen.getByTestId('checkbox'))
  fireEvent.press(screen.getByText('登录'))
  await waitFor(() => screen.getByText('我的'), { timeout: 4000 })
})
