import { updateAccessToken } from '@/store/actions'
import type { Workspace } from '@/workspace/types'
import { type Simulator, startSimulator } from '../../simulator/server'
import { groups } from './endpoints/groups'

// Against the simulated platform, through a browser's own kind of requests.
let simulator: Simulator
let clients: typeof import('./clients').clients
let stores: typeof import('@/store/stores').stores
let environments: typeof import('@/config/environment').environments

jest.mock('@/platform/deviceInfo', () => ({
  device: () => ({
    appVersion: '3.6.0',
    appName: 'Tavio',
    uniqueId: 'u1',
    modelId: 'M2',
    brand: 'Brand',
    deviceName: '小明 5%',
    systemName: 'Android',
    systemVersion: '15',
  }),
}))
const log = jest.spyOn(console, 'log').mockImplementation()
const relaunched = jest.fn()

beforeAll(async () => {
  simulator = await startSimulator({ port: 0 })
  const { JSDOM, VirtualConsole } = require('jsdom')
  const page = new JSDOM('', { url: 'http://localhost', virtualConsole: new VirtualConsole() })
  globalThis.XMLHttpRequest = page.window.XMLHttpRequest
  // The clients note the host of the build as soon as they are loaded.
  process.env.EXPO_PUBLIC_API_HOST = simulator.url
  ;({ environments } = require('@/config/environment'))
  ;({ stores } = require('@/store/stores'))
  ;({ clients } = require('./clients'))
  require('@/utils/events').events.on('reLanuch', relaunched)
})

afterAll(() => simulator.stop())

beforeEach(() => {
  simulator.faults.clear()
  relaunched.mockClear()
})

const { user } = groups['3.0']
const workspaces: Workspace[] = ['3.0', '2.0']

async function login(workspace: Workspace, account = workspace === '3.0' ? '13800000001' : '13800000011') {
  const { data } = await clients[workspace].send(user.passwordLogin, { account, pwd: 'tavio2026' })
  stores[workspace].dispatch(updateAccessToken(data.token))
  return data.token
}

const lastRequest = () => simulator.requests.at(-1)

test('a request tells the platform who sends it, from where', async () => {
  const token = await login('3.0')
  stores['3.0'].dispatch({ type: 'setRef', data: { getCurrentRoute: () => ({ name: 'TabHome' }) } })
  await clients['3.0'].send(user.current, undefined, { headers: { 'x-own': 'kept' } })
  expect(lastRequest()?.headers).toMatchObject({
    'x-own': 'kept',
    traceid: expect.stringMatching(/^[\da-f]{8}-[\da-f]{4}-4/),
    appversion: '3.6.0',
    appname: 'Tavio',
    uuid: 'u1',
    deviceid: 'M2',
    devicename: 'Brand %E5%B0%8F%E6%98%8E 5%',
    os: 'Android-15',
    'tavio-location': 'TabHome',
    'page-key': 'TabHome',
    'access-token': token,
    'project-name': 'TavioApp',
    'app-application-code': 'Tavio-Kestle-Care',
  })

  await login('2.0')
  await clients['2.0'].send(user.current)
  expect(lastRequest()?.headers).toMatchObject({ 'page-key': 'none' })
  expect(lastRequest()?.headers).not.toHaveProperty('app-application-code')
})

test('"3.0" follows the host of its user, "2.0" stays on that of the build', async () => {
  for (const workspace of workspaces) await login(workspace)
  const hosts = async () => {
    const seen = []
    for (const workspace of workspaces) {
      await clients[workspace].send(user.current)
      seen.push(`http://${lastRequest()?.headers.host}`)
    }
    return seen
  }
  environments['3.0'].host = simulator.userHostUrl
  expect(await hosts()).toEqual([simulator.userHostUrl, simulator.url])
  environments['3.0'].host = environments['2.0'].host
  expect(await hosts()).toEqual([simulator.url, simulator.url])
})

describe.each(workspaces)('in "%s"', (workspace) => {
  const run = () => clients[workspace].send(user.current)

  test.each([
    ['a refusal', { code: 'A0400', errorMsg: '无权限' }, '无权限'],
    ['a code that only looks like success', { code: '000000', errorMsg: '失败' }, '失败'],
    ['a refusal without a reason', { code: 'B0001', errorMsg: '' }, '操作失败，请稍后重试'],
    ['an HTTP error', { status: 500 }, '服务异常，请稍后重试'],
    ['a service that knows no such user', { status: 401 }, '登录信息已失效或已在其他设备登录，请重新登录'],
    ['a broken connection', { cut: true }, '网络不给力，请稍后重试…'],
    ['no answer in time', { delay: 200 }, '请求超时，请稍后重试'],
  ])('%s rejects with a text for the user', async (_case, fault, text) => {
    await login(workspace)
    const { defaults } = clients[workspace].httpInstance
    expect(defaults.timeout).toBe(10_000)
    // Only where the answer is late: on a busy machine any answer can take that long.
    if ('delay' in fault) defaults.timeout = 100
    simulator.faults.add(fault)
    await expect(run()).rejects.toBe(text)
    defaults.timeout = 10_000
    expect(relaunched).not.toHaveBeenCalled()
  })

  test('an answer that Android no longer waits for is late, too', async () => {
    const { defaults } = clients[workspace].httpInstance
    const { adapter } = defaults
    defaults.adapter = async () => {
      throw Object.assign(new Error('Network Error'), { request: { responseText: 'timeout' } })
    }
    await expect(run()).rejects.toBe('请求超时，请稍后重试')
    defaults.adapter = adapter
  })

  test.each(['A0220', 'Z0100', 'A0200'])('code %s ends the session', async (code) => {
    const token = await login(workspace)
    simulator.faults.add({ code, errorMsg: '请重新登录' })
    await expect(run()).rejects.toBe('请重新登录')
    expect(relaunched).toHaveBeenCalledTimes(1)
    expect(stores[workspace].getState().accessToken).toBe(workspace === '3.0' ? '' : token)
  })

  test('a late answer to the former user leaves the next session alone', async () => {
    await login(workspace)
    simulator.faults.add({ code: 'A0220', errorMsg: '请重新登录', delay: 50, path: '/user/current' })
    const late = run()
    const next = await login(workspace)
    await expect(late).rejects.toBe('请重新登录')
    expect(relaunched).not.toHaveBeenCalled()
    expect(stores[workspace].getState().accessToken).toBe(next)
  })

  test('no credential is logged', async () => {
    log.mockClear()
    const token = await login(workspace)
    await clients[workspace].send(user.current)
    const logged = JSON.stringify(log.mock.calls)
    expect(logged).toContain('Response Data: ')
    expect(logged).not.toContain(token)
    expect(logged).not.toContain('tavio2026')
  })
})
