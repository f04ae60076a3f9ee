import AsyncStorage from '@react-native-async-storage/async-storage'
import { act, configure, fireEvent, render, screen, waitFor } from '@testing-library/react-native'
import { getVersion } from 'react-native-device-info'
import { type Simulator, startSimulator } from '../../simulator/server'

// The app's frame against the simulated platform.
let simulator: Simulator
let AppRoot: typeof import('./AppRoot').AppRoot
let environments: typeof import('@/config/environment').environments
let stores: typeof import('@/store/stores').stores
let appStorage: typeof import('@/store/appStorage').appStorage
let events: typeof import('@/utils/events').events

const mockPush = {
  setLoggerEnable: jest.fn(),
  init: jest.fn(),
  getRegistrationID: jest.fn(),
  on: () => () => {},
  setAlias: jest.fn(),
  deleteAlias: jest.fn(),
  setBadge: jest.fn(),
  clearAllNotifications: jest.fn(),
}
jest.mock('@/platform/push', () => ({ push: mockPush }))
jest.mock('@/platform/notificationSettings', () => ({ notificationSettings: { check: async () => true } }))
jest.mock('@/platform/mqtt', () => ({ createMqttClient: () => Promise.reject('no broker') }))
// The features' own tabs are no matter here, and take seconds to load.
jest.mock('./routes/screens', () => {
  const actual = jest.requireActual<typeof import('./routes/screens')>('./routes/screens')
  const empty = { load: async () => ({ default: () => null }) }
  Object.assign(actual.screens, { TabHome: empty, Services: empty, Messages: empty, StationsPage: empty })
  return actual
})
jest.mocked(getVersion).mockReturnValue('3.6.0')
jest.spyOn(console, 'log').mockImplementation()
// The first test that shows a page also compiles it.
jest.setTimeout(180_000)
configure({ asyncUtilTimeout: 60_000 })

const OWNER = '13800000001'
const BANK = '13800000011'
const PARTNER = '13800000012'

beforeAll(async () => {
  // The app works by itself between the steps of a test.
  Object.assign(globalThis, { IS_REACT_ACT_ENVIRONMENT: false })
  simulator = await startSimulator({ port: 0 })
  const { JSDOM, VirtualConsole } = require('jsdom')
  globalThis.XMLHttpRequest = new JSDOM('', {
    url: 'http://localhost',
    virtualConsole: new VirtualConsole(),
  }).window.XMLHttpRequest
  process.env.EXPO_PUBLIC_API_HOST = simulator.url
  ;({ environments } = require('@/config/environment'))
  ;({ stores } = require('@/store/stores'))
  ;({ appStorage } = require('@/store/appStorage'))
  ;({ events } = require('@/utils/events'))
  ;({ AppRoot } = require('./AppRoot'))
}, 180_000)
afterAll(async () => {
  await simulator.stop()
  await later(100)
})

beforeEach(async () => {
  simulator.faults.clear()
  Object.assign(simulator.world.prompts, { update: 'none', upgrade: 'none', newFeatures: false, survey: false })
  for (const key of await AsyncStorage.getAllKeys()) await appStorage.remove({ key })
})

const later = (ms: number) => act(() => new Promise<void>((resolve) => setTimeout(resolve, ms)))
/** Somebody has used this phone before. */
async function agree() {
  await appStorage.save({ key: 'agreePrivacyPolicy', data: 'agreePrivacyPolicy' })
  await AsyncStorage.setItem('introduced', 'true')
}
const stored = async (key: string) => JSON.parse((await AsyncStorage.getItem(key)) ?? '{}').rawData
const press = (text: string) => fireEvent.press(screen.getByText(text))

/** Fills in the login page. */
async function enter(phone: string, password?: string) {
  const field = await screen.findByPlaceholderText('请输入手机号码')
  if (password) await fireEvent.press(screen.getByTestId('com.lumora.tavioapp:id/loginByCodeText'))
  await fireEvent.changeText(field, phone)
  if (password) await fireEvent.changeText(screen.getByPlaceholderText('请输入密码'), password)
  await fireEvent.press(screen.getByTestId('checkbox'))
  await press(password ? '登录' : '获取验证码')
}

async function login(phone: string) {
  await enter(phone, 'tavio2026')
  await screen.findByTestId('com.lumora.tavioapp:id/TabMine')
}

async function logout() {
  await press('我的')
  await fireEvent.press(await screen.findByText('设置'))
  await fireEvent.press(await screen.findByText('退出当前账号'))
  await fireEvent.press(await screen.findByText('确定'))
}

test.each([
  ['nothing', {}, '用户协议与隐私保护'],
  ['a session, but no consent', { accesstoken: 'old' }, '用户协议与隐私保护'],
  ['the consent', { agreePrivacyPolicy: 'agreePrivacyPolicy' }, '短信登录'],
  ['an empty session', { agreePrivacyPolicy: 'agreePrivacyPolicy', accesstoken: '' }, '短信登录'],
])('a start with %s stored shows the right page', async (_stored, records, text) => {
  for (const [key, data] of Object.entries(records)) await appStorage.save({ key, data })
  await render(<AppRoot />)
  await screen.findByText(text)
})

test('after the consent a user logs in, and is still there at the next start', async () => {
  await render(<AppRoot />)
  await fireEvent.press(await screen.findByText('同意'))
  await login(OWNER)
  for (const tab of ['场站', '消息', '我的']) screen.getByText(tab)
  expect(environments['3.0'].host).toBe(simulator.userHostUrl)
  expect(await stored('currentUserVersion')).toBe('3.0')
  expect(await stored('currentApiHost')).toBe(simulator.userHostUrl)
  expect(await stored('1001loginClick')).toBe(true)
  await waitFor(async () => expect(await stored('userInfo')).toHaveProperty('clientIp'))

  await screen.unmount()
  environments['3.0'].host = simulator.url
  await render(<AppRoot />)
  await screen.findByText('场站')
  expect(environments['3.0'].host).toBe(simulator.userHostUrl)
})

test('the consent to a new installation ends the session that an earlier one left', async () => {
  await appStorage.save({ key: 'accesstoken', data: 'old' })
  await render(<AppRoot />)
  await fireEvent.press(await screen.findByText('同意'))
  await screen.findByText('短信登录')
  await waitFor(async () => expect(await stored('accesstoken')).toBeUndefined())
  expect(await stored('agreePrivacyPolicy')).toBe('agreePrivacyPolicy')
})

test('a refused code neither ends the attempt nor changes the workspace', async () => {
  await agree()
  await render(<AppRoot />)
  await enter(OWNER)
  const field = await screen.findByLabelText('验证码')
  simulator.faults.add({ path: 'sms-legal-login', times: 1, code: 'A0200', errorMsg: '验证码错误' })
  await fireEvent.changeText(field, '111111')
  await screen.findByText('验证码错误')
  await waitFor(() => expect(environments['3.0'].host).toBe(simulator.url))
  await later(1000)
  await fireEvent.changeText(field, '246 810')
  await screen.findByText('场站')
  expect(await stored('currentUserVersion')).toBe('3.0')
  expect(environments['3.0'].host).toBe(simulator.userHostUrl)
})

test('however many requests find the session ended, the next user finds nothing of it', async () => {
  await agree()
  await render(<AppRoot />)
  await login(OWNER)
  mockPush.deleteAlias.mockClear()

  simulator.sessions.endAll()
  await fireEvent.press(screen.getByText('我的'))
  await act(() => {
    for (const _ of 'abc') events.emit('reLanuch')
  })
  await screen.findByText('短信登录')
  expect([...(await AsyncStorage.getAllKeys())].sort()).toEqual([
    '1001loginClick',
    'FIRSTUPDATE',
    'agreePrivacyPolicy',
    'currentSupportHost',
    'introduced',
    'tenantProductList',
  ])
  expect(await AsyncStorage.getItem('introduced')).toBe('true')
  expect(environments['3.0'].host).toBe(simulator.url)
  expect(mockPush.deleteAlias).toHaveBeenCalled()

  simulator.faults.add({ path: 'user_tenant/permissions', errorMsg: '权限查询失败' })
  await login(PARTNER)
  expect(screen.queryByText('应用')).toBeNull()
  expect(stores['2.0'].getState()).toMatchObject({ user: { id: '1012' }, permission: [] })
  expect(stores['3.0'].getState()).toMatchObject({ user: {}, permission: [], bankInfo: { logoUrl: '' } })
})

test('what is answered to the former user does not reach the next one', async () => {
  await agree()
  await render(<AppRoot />)
  simulator.faults.add({ path: 'user/current', times: 1, delay: 800 })
  simulator.faults.add({ path: 'auth/logout', times: 1, delay: 800 })
  await login(OWNER)
  await logout()
  await act(() => events.emit('reLanuch'))
  await login(PARTNER)
  await later(800)
  expect(await stored('userInfo')).toMatchObject({ id: '1012' })
  screen.getByText('我的')
})

test('who leaves the page of the code is not logged in by it any more', async () => {
  await agree()
  await render(<AppRoot />)
  await enter(OWNER)
  simulator.faults.add({ path: 'sms-legal-login', delay: 300 })
  await fireEvent.changeText(await screen.findByLabelText('验证码'), '246810')
  await fireEvent.press(screen.getByLabelText('返回'))
  await later(600)
  screen.getByText('短信登录')
  expect(await stored('accesstoken')).toBeUndefined()
})

test('a session that cannot be stored whole is none', async () => {
  await agree()
  await render(<AppRoot />)
  const { save } = appStorage
  const full = jest.spyOn(appStorage, 'save').mockImplementation(async (record) => {
    if (record.key === 'tenantIdentityList') throw new Error('No space left')
    await save(record)
  })
  jest.spyOn(console, 'warn').mockImplementationOnce(() => {})
  await enter(OWNER, 'tavio2026')
  await screen.findByText('登录信息保存失败，请重试')
  expect(await stored('accesstoken')).toBeUndefined()

  full.mockRestore()
  await press('登录')
  await screen.findByText('场站')
})

test('after a logout in "2.0" the login page is the one that stays', async () => {
  await agree()
  await render(<AppRoot />)
  await login(PARTNER)
  await logout()
  await screen.findByText(/平台JSEnv|JSEnv/)
  await login(OWNER)
})

test.each([
  ['by its code', () => simulator.sessions.endAll()],
  ['by HTTP alone', () => simulator.faults.add({ path: 'login-status', status: 401 })],
])('a start without a verdict keeps the session, and one that is refused %s says so', async (_how, refuse) => {
  await agree()
  await render(<AppRoot />)
  await login(OWNER)
  await screen.unmount()
  const repair = simulator.faults.add({ path: 'login-status', status: 503 })
  await render(<AppRoot />)
  await screen.findByText('暂时无法连接平台')
  repair()
  simulator.faults.add({ path: 'login-status', times: 1, errorMsg: '系统繁忙' })
  await press('重试')
  await screen.findByText('系统繁忙')
  expect(await stored('accesstoken')).toBeTruthy()

  simulator.faults.add({ path: 'user_tenant/permissions', times: 1, status: 503 })
  await press('重试')
  await screen.findByText('场站')
  await screen.unmount()
  refuse()
  await render(<AppRoot />)
  await screen.findByText('登录信息已失效或已在其他设备登录，请重新登录')
  expect(await stored('accesstoken')).toBeUndefined()
})

test('the prompts at the start come one after the other, each as long as it is due', async () => {
  Object.assign(simulator.world.prompts, { newFeatures: true, upgrade: 'offered', survey: true })
  await agree()
  await render(<AppRoot />)
  await login(OWNER)
  await screen.findByText('我知道了')
  expect(screen.queryByText('去更新')).toBeNull()
  await press('我知道了')
  await screen.findByText('去更新')
  expect(screen.queryByText('点击参与')).toBeNull()
  await fireEvent.press(screen.getByLabelText('关闭'))
  await screen.findByText('点击参与')

  await act(() => events.emit('reLanuch'))
  await login(OWNER)
  await screen.findByText('点击参与')
  expect(screen.queryByText('我知道了')).toBeNull()

  await act(() => events.emit('reLanuch'))
  await login(BANK)
  await later(300)
  expect(screen.queryByText('点击参与')).toBeNull()
})

test('in "2.0" the prompts wait for the feature introduction, which comes once', async () => {
  Object.assign(simulator.world.prompts, { survey: true })
  await agree()
  await AsyncStorage.removeItem('introduced')
  await render(<AppRoot />)
  await enter(PARTNER, 'tavio2026')
  await waitFor(async () => expect(await AsyncStorage.getItem('introduced')).toBe('true'))
  await later(300)
  // The introduction covers the tabs.
  const covered = { includeHiddenElements: true }
  expect(screen.queryByText('点击参与', covered)).toBeNull()
  await fireEvent.press(screen.getByLabelText('关闭'))
  await screen.findByText('点击参与', covered)
})
