import type { MqttClient } from '@/platform/mqtt'
import { storage } from '@/platform/storage'
import { updateUserInfo } from '@/store/actions'
import { stores } from '@/store/stores'
import { events } from '@/utils/events'
import { componentIdOf } from './pages'
import { createTracker, TOPIC } from './tracker'

const mockCreate = jest.fn()
jest.mock('@/platform/mqtt', () => ({ createMqttClient: (address: object) => mockCreate(address) }))

/** A broker's side of the connection, as the test wants it. */
function fakeClient() {
  const sent: Record<string, unknown>[] = []
  let online = false
  let established = () => {}
  const client: MqttClient = {
    connect: jest.fn(),
    disconnect: () => {},
    isConnected: async () => online,
    subscribe: jest.fn(),
    publish: (topic, text, qos, retained) => sent.push({ topic, qos, retained, record: JSON.parse(text) }),
    on: (event, listener) => {
      if (event === 'connect') established = listener as () => void
    },
  }
  const setOnline = async (now: boolean) => {
    online = now
    if (now) established()
    await settle()
  }
  return { client, sent, setOnline, records: () => sent.map(({ record }) => record as Record<string, unknown>) }
}

const settle = () => new Promise((resolve) => setTimeout(resolve))
const storeUser = (user: object) => storage.setItem('userInfo', JSON.stringify({ rawData: user }))

async function connectedTracker() {
  const broker = fakeClient()
  mockCreate.mockResolvedValue(broker.client)
  const tracker = createTracker('3.0')
  tracker.connect()
  await settle()
  return { tracker, ...broker }
}

beforeEach(async () => {
  jest.spyOn(console, 'log').mockImplementation()
  await storage.removeItem('userInfo')
  stores['3.0'].dispatch(updateUserInfo({} as never))
})
afterEach(() => jest.restoreAllMocks())

test.each([
  ['DeviceList', 'DeviceList'],
  ['DeviceList-Tab-Collector', 'DeviceList_tab_Collector'],
  ['StationList', 'StationList_page'],
  ['StationList-Tab-Quick', 'StationList_tab_Quick'],
  ['AlarmPage-Tab-History', 'AlarmPagePage_tab_History'],
  ['Services', 'TabApplication'],
  ['StationList-Tab-Nothing', ''],
  ['Nowhere', ''],
  ['', ''],
])('the server knows page "%s" as "%s"', (name, id) => expect(componentIdOf(name)).toBe(id))

test('a page view tells who looked at what on which device, and no credential', async () => {
  const { tracker, client, sent, setOnline } = await connectedTracker()
  await setOnline(true)
  await storeUser({ id: 7, clientIp: '10.0.0.7', name: '小明', accessToken: 'secret' })
  const url = 'https://support/app?puserid=7&ptoken=secret'
  await tracker.trackScreen('SupportWebView', { url, title: '运维' })
  await settle()

  expect(sent).toEqual([{ topic: TOPIC, qos: 0, retained: false, record: expect.anything() }])
  const record = sent[0]?.record as Record<string, unknown>
  expect(Object.keys(record)).toEqual([
    'switchOperatorUserId',
    'operationType',
    'applicationCode',
    'tp',
    'componentId',
    'param',
    'userId',
    'extInfo',
    'clientIp',
    'accessDevice',
    'deviceModel',
  ])
  expect(record).toMatchObject({
    operationType: 'page-view',
    applicationCode: 'Ovik',
    tp: expect.stringMatching(/^\d{13}$/),
    componentId: 'SupportWebView',
    param: { title: '运维' },
    userId: 7,
    clientIp: '10.0.0.7',
    extInfo: { user: { name: '小明' }, device: { version: 'unknown' } },
    deviceModel: 'unknown',
  })
  expect(JSON.stringify(record)).not.toContain('secret')
  // Whoever listens gets the page views of all phones.
  expect(client.subscribe).not.toHaveBeenCalled()
})

test('page views wait for the connection, in their order, the newest thousand of them', async () => {
  const { tracker, client, setOnline, records } = await connectedTracker()
  for (const name of ['TabHome', 'Monitor', 'AboutUs']) await tracker.trackScreen(name)
  await settle()
  expect(client.connect).toHaveBeenCalled()
  await setOnline(true)
  expect(records().map(({ componentId }) => componentId)).toEqual(['TabHome_page', 'Monitor', 'AboutUs'])
  await setOnline(true)
  expect(records()).toHaveLength(3)

  await setOnline(false)
  for (let number = 1; number <= 1002; number++) tracker.send(JSON.stringify({ number }))
  await settle()
  await setOnline(true)
  expect(records().slice(3)).toHaveLength(1000)
  expect(records()[3]).toEqual({ number: 3 })
})

test('a page view counts for the user of its own session', async () => {
  const { tracker, setOnline, records } = await connectedTracker()
  await setOnline(true)
  const viewer = async () => {
    await tracker.trackScreen('TabHome')
    await settle()
    return records().at(-1)?.userId
  }
  expect(await viewer()).toBeUndefined()
  await storeUser({ id: 7, clientIp: '10.0.0.7' })
  expect(await viewer()).toBe(7)

  const read = jest.spyOn(storage, 'getItem')
  expect(await viewer()).toBe(7)
  expect(read).not.toHaveBeenCalled()

  await storeUser({ id: 8, clientIp: '10.0.0.8' })
  events.emit('loginSuccess')
  expect(await viewer()).toBe(8)
  await storeUser({ id: 9, clientIp: '10.0.0.9' })
  stores['3.0'].dispatch(updateUserInfo({ id: 9 } as never))
  expect(await viewer()).toBe(9)
})

test('what fails stays inside the tracker', async () => {
  mockCreate.mockRejectedValueOnce(new Error('no broker'))
  const tracker = createTracker('2.0')
  tracker.connect()
  await settle()
  await tracker.trackScreen('TabHome')

  const { client, sent, setOnline } = fakeClient()
  mockCreate.mockResolvedValue(client)
  tracker.connect()
  await settle()
  await setOnline(true)
  // Only what was seen before there was a broker.
  expect(sent).toHaveLength(1)
  const loop: Record<string, unknown> = {}
  loop.loop = loop
  await tracker.trackScreen('TabHome', loop)
  await storage.setItem('userInfo', 'no JSON')
  await tracker.trackScreen('TabHome')
  await settle()
  expect(sent).toHaveLength(1)
})
