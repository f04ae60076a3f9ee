import { environments } from '@/config/environment'
import { type DeviceRecord, readDeviceRecord } from '@/platform/deviceInfo'
import { createMqttClient, type MqttClient } from '@/platform/mqtt'
import { storage } from '@/platform/storage'
import { redact } from '@/services/redact'
import { stores } from '@/store/stores'
import { USER_INFO } from '@/utils/constants'
import { events } from '@/utils/events'
import type { Workspace } from '@/workspace/types'
import { componentIdOf } from './pages'

export const TOPIC = 'vexa/platform/user-operation-log'
const CLIENTID = 'tavio-app'
const APPLICATION_CODE = 'Ovik'
/** Of the records that wait for a connection, the oldest give way. */
const LONGEST_QUEUE = 1000

interface TrackedUser {
  id?: string | number
  clientIp?: string
  [field: string]: unknown
}

/** The stored user as the storage wrote it. */
async function readUser(): Promise<TrackedUser> {
  const { rawData } = JSON.parse((await storage.getItem(USER_INFO)) ?? '{}')
  return { ...rawData }
}

/** Tells the platform which page or tab the user looks at. Nothing that fails here reaches a screen. */
export function createTracker(workspace: Workspace) {
  let client: MqttClient | undefined
  let creating = false
  let device: DeviceRecord | undefined
  let user: TrackedUser = {}
  let queue: string[] = []

  const forgetUser = () => {
    user = {}
  }
  events.on('reLanuch', forgetUser)
  events.on('loginSuccess', forgetUser)

  async function currentUser(): Promise<TrackedUser> {
    // A login inside the workspace tells nobody.
    const { id } = stores[workspace].getState().user
    if (id && id !== user.id) forgetUser()
    if (!user.id || !user.clientIp) user = await readUser()
    return user
  }

  async function create() {
    creating = true
    try {
      const created = await createMqttClient({
        uri: environments[workspace].mqttUri,
        clientId: `${CLIENTID}${Date.now()}`,
      })
      console.log('--mqtt client init success')
      created.on('connect', () => {
        console.log('--mqtt connected success')
        const waiting = queue
        queue = []
        for (const record of waiting) send(record)
      })
      client = created
      if (queue.length > 0) created.connect()
    } catch (error) {
      console.log('--mqtt connnect failed:', error)
    } finally {
      creating = false
    }
  }

  function connect(): void {
    if (client) client.connect()
    else if (!creating) void create()
  }

  const wait = (record: string) => {
    queue = [...queue, record].slice(-LONGEST_QUEUE)
  }

  function send(record: string): void {
    const own = client
    if (!own) {
      // Until the workspace connects.
      wait(record)
      return
    }
    own
      .isConnected()
      .then((connected) => {
        if (connected) return own.publish(TOPIC, record, 0, false)
        wait(record)
        connect()
      })
      .catch((error) => console.log('mqtt send message failed, error:', error))
  }

  async function trackScreen(name: string, param: object = {}, gatherDevice = true): Promise<void> {
    try {
      const view = {
        switchOperatorUserId: '',
        operationType: 'page-view',
        applicationCode: APPLICATION_CODE,
        tp: String(Date.now()),
        componentId: componentIdOf(name),
        param: redact(param),
      }
      if (gatherDevice) device ??= await readDeviceRecord()
      if (!device) throw new Error('Nothing is known of the device yet.')
      const viewer = await currentUser()
      send(
        JSON.stringify({
          ...view,
          userId: viewer.id,
          extInfo: { device, user: redact(viewer) },
          clientIp: viewer.clientIp,
          accessDevice: device.deviceName,
          deviceModel: device.version,
        }),
      )
    } catch (error) {
      console.log('mqtt send message failed, error:', error)
    }
  }

  return { connect, trackScreen, send }
}
