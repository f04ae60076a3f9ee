import { request } from 'node:http'
import { text } from 'node:stream/consumers'
import { addressOf } from '@/services/endpoints/address'
import { groups } from '@/services/endpoints/groups'
import type { AssetsManageDetail } from '@/services/endpoints/home.records'
import type { ProfitOverview } from '@/services/endpoints/profit.records'
import type { EndpointGroup } from '@/services/endpoints/types'
import { serve } from './http/routes'
import { type Simulator, startSimulator } from './server'
import { PASSWORD, SMS_CODE } from './world/people'

const api = groups['3.0']
const owner = '13800000001'

let simulator: Simulator
beforeAll(async () => {
  simulator = await startSimulator({ port: 0 })
})
afterAll(() => simulator.stop())
afterEach(() => simulator.faults.clear())

interface Options {
  host?: string
  token?: string
  headers?: Record<string, string>
}

/** Sends parameters as the app does: in the query of a GET, otherwise as JSON. */
function send(
  method: string,
  path: string,
  params: object | string = {},
  { host = simulator.url, token = '', headers }: Options = {},
) {
  const url = new URL(path, host)
  const isGet = method === 'get'
  if (isGet) for (const [name, value] of Object.entries(params)) url.searchParams.set(name, String(value))
  return new Promise<{ status?: number; code: string; errorMsg: string; data: never }>((resolve, reject) => {
    const sent = request(url, {
      method,
      // A connection that was kept may be closed by the server just as it is used again.
      agent: false,
      headers: { 'access-token': token, 'content-type': 'application/json', ...headers },
    })
    sent.on('response', async (answer) => {
      const body = await text(answer)
      resolve({ status: answer.statusCode, ...JSON.parse(body || '{}') })
    })
    sent.on('error', reject)
    sent.end(isGet ? undefined : typeof params === 'string' ? params : JSON.stringify(params))
  })
}

function call(group: EndpointGroup, name: string, params?: object | string, options?: Options) {
  const endpoint = group[name]
  if (typeof endpoint !== 'object') throw new Error(`${name} is no endpoint`)
  const { method, path } = addressOf(endpoint, group)
  return send(method, path, params, options)
}

async function login(phone = owner) {
  const { data } = await call(api.user, 'passwordLogin', { account: phone, pwd: PASSWORD })
  return (data as { token: string }).token
}

test('an account finds its host, logs in there and reads its home', async () => {
  const version = await call(api.user, 'version', { account: owner })
  expect(version.data).toMatchObject({ version: '3.0', domain: simulator.userHostUrl })
  const host = simulator.userHostUrl
  const { data: session } = await call(api.user, 'passwordLogin', { account: owner, pwd: PASSWORD }, { host })
  const { token } = session as { token: string }
  expect(await call(api.auth, 'loginStatus', { token }, { host, token })).toMatchObject({ code: '00000' })
  expect(await call(api.home, 'detail', {}, { host, token })).toMatchObject({ data: { stationCountHold: 40 } })
  expect(simulator.requests.at(-1)).toMatchObject({ method: 'GET', headers: { 'access-token': token }, code: '00000' })
})

test('a number that logs in by SMS code for the first time becomes a user', async () => {
  const phone = '13912345678'
  expect((await call(api.auth, 'legal', { phone, code: '000000' })).code).not.toBe('00000')
  const { data } = await call(api.auth, 'legal', { phone, code: SMS_CODE })
  expect(data).toMatchObject({ userInfo: { phone }, tenantProductList: [] })
})

test('without a session nothing is told, and a session ends by logout or when the platform says so', async () => {
  const refused = { status: 200, code: 'A0220' }
  expect(await call(api.home, 'detail')).toMatchObject(refused)
  const [one, other] = [await login(), await login()]
  await call(api.auth, 'logout', {}, { token: one })
  expect(await call(api.home, 'detail', {}, { token: one })).toMatchObject(refused)
  expect(await call(api.home, 'detail', {}, { token: other })).toMatchObject({ code: '00000' })
  simulator.sessions.endAll()
  expect(await call(api.home, 'detail', {}, { token: other })).toMatchObject(refused)
  expect(await call(api.home, 'detail', {}, { token: await login() })).toMatchObject({ code: '00000' })
})

test('faults meet the calls for which they are meant, as often as they are meant', async () => {
  const token = await login()
  const detail = () => call(api.home, 'detail', {}, { token })
  simulator.faults.add({ path: 'assets_manage', code: 'B1', errorMsg: '忙', times: 1 })
  expect(await call(api.home, 'maintainBaseInfo', {}, { token })).toMatchObject({ code: '00000' })
  expect(await detail()).toMatchObject({ status: 200, code: 'B1', errorMsg: '忙' })
  expect(await detail()).toMatchObject({ code: '00000' })

  const heal = simulator.faults.add({ status: 502 })
  expect(await detail()).toEqual({ status: 502 })
  heal()
  simulator.faults.add({ cut: true, times: 1 })
  await expect(detail()).rejects.toThrow('socket hang up')
  simulator.faults.add({ delay: 50, endSession: true, times: 1 })
  expect(await detail()).toMatchObject({ code: 'A0220' })
})

test('an endpoint without a handler is refused and remembered', async () => {
  const warned = jest.spyOn(console, 'warn').mockImplementation()
  const token = await login()
  expect(await send('get', '/api/nowhere', {}, { token })).toMatchObject({ code: 'A0404' })
  expect([...simulator.unanswered]).toEqual(['GET /api/nowhere'])
  expect(warned).toHaveBeenCalledTimes(1)
})

test('an address has one handler, whose answer holds only what its record declares', () => {
  const answerAgain = () =>
    // @ts-expect-error: points of a curve have no such field.
    serve(api.assetsList.relation, () => ({ targetCurveInfos: [{ historyValueInfos: [{ amount: 1, value: 1 }] }] }))
  expect(answerAgain).toThrow('another handler')
})

test('feedback arrives with the keys of its pictures, which tasks can send, too', async () => {
  const token = await login()
  const form = [
    '--x',
    'content-disposition: form-data; name="file"; filename="0.jpg"',
    '',
    'picture',
    '--x--',
    '',
  ].join('\r\n')
  const headers = { 'content-type': 'multipart/form-data; boundary=x' }
  const { data: key } = await call(api.suggestion, 'uploadImage', form, { token, headers })
  expect(simulator.world.uploads.get(key)).toMatchObject({ name: '0.jpg', content: Buffer.from('picture') })
  const { data: ofTask } = await call(api.general, 'upload', form, { token, headers })
  expect(simulator.world.uploads.get(ofTask)).toMatchObject({ name: '0.jpg' })
  await call(api.suggestion, 'feedback', { type: 3, content: '很好', imageFileKeys: [key] }, { token })
  expect(simulator.world.feedback).toEqual([{ from: '1001', type: 3, content: '很好', imageFileKeys: [key] }])
})

test('what stations earn adds up to what their owner reads at home', async () => {
  const token = await login()
  const { data: home } = await call(api.home, 'detail', {}, { token })
  const { prefix } = api.profitOverview
  const overviews = await Promise.all(
    simulator.world.stations.map(({ id }) => send('get', `${prefix}/station/profit/v1/${id}/overview`, {}, { token })),
  )
  const earned = overviews.reduce((sum, { data }) => sum + Number((data as ProfitOverview).totalProfit?.value), 0)
  // The sun goes on between the calls.
  expect(earned / Number((home as AssetsManageDetail).profitTotalTenant?.value)).toBeCloseTo(1, 6)
})
