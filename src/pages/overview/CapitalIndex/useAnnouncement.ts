import dayjs from 'dayjs'
import { useCallback, useEffect, useState } from 'react'
import { useSelector } from 'react-redux'
import { environments } from '@/config/environment'
import { useSend } from '@/hooks/useSend'
import { createMqttClient, type MqttClient } from '@/platform/mqtt'
import type { UpgradeAnnouncement } from '@/services/endpoints/home.records'
import { useApi } from '@/services/useApi'
import { useRequest } from '@/services/useRequest'
import type { StoreState } from '@/store/stores'
import { stationTime } from '@/utils/dates'
import { events } from '@/utils/events'
import { useWorkspace } from '@/workspace/useWorkspace'

const ACKNOWLEDGED = 1
const UNPUBLISHED = '0'

/** What there is to tell at this moment, in one line. */
export function textOf({ content, status, publishStatus, startTime, endTime }: UpgradeAnnouncement): string {
  const isOver = endTime && stationTime(endTime).isBefore(dayjs())
  const isAhead = startTime && stationTime(startTime).isAfter(dayjs())
  if (status === ACKNOWLEDGED || publishStatus === UNPUBLISHED || isOver || isAhead) return ''
  return typeof content === 'string' ? content.replace(/[\r\n]/g, '') : ''
}

/** The platform's latest announcement to the user: asked for, and pushed as long as the screen is there. */
export function useAnnouncement() {
  const { mqttUri } = environments[useWorkspace().id]
  const userId = useSelector(({ user }: StoreState) => user.id)
  const { appVersion } = useApi()
  const [, request] = useRequest(appVersion.upgradeAnnouncement)
  const [, report] = useRequest(appVersion.addUserOrWatchAnnouncement)
  const [announcement, setAnnouncement] = useState<UpgradeAnnouncement>()

  const refresh = useCallback(async () => {
    try {
      setAnnouncement((await request()).data ?? undefined)
    } catch (error) {
      console.log('No announcement:', error)
    }
  }, [request])
  useEffect(() => {
    void refresh()
    return events.on('fetchUpgradeTips', refresh)
  }, [refresh])
  useEffect(() => (userId ? listen(mqttUri, userId, setAnnouncement) : undefined), [mqttUri, userId])

  const [, putAway] = useSend(async () => {
    const commonId = announcement?.id
    if (!commonId) return
    try {
      await report({ publishType: 'APP', releaseType: 'upgrade', commonId })
    } catch (error) {
      console.log('The announcement stays:', error)
    }
    await refresh()
  })
  return { text: announcement ? textOf(announcement) : '', putAway, close: () => setAnnouncement(undefined) }
}

/** Hears what is announced to a user, until the function that it returns is called. */
function listen(uri: string, userId: string, hear: (announcement: UpgradeAnnouncement) => void) {
  let client: MqttClient | undefined
  let over = false

  const connect = async () => {
    const created = await createMqttClient({ uri, clientId: `tavio-app${Date.now()}` })
    if (over) return
    client = created
    created.on('connect', () => created.subscribe(`vexa/upgrade_announcement/user/${userId}`, 0))
    created.on('message', ({ data }) => {
      try {
        const announcement: UpgradeAnnouncement = JSON.parse(data)
        if (announcement.content) hear(announcement)
      } catch (error) {
        console.log('Announcement not read:', error)
      }
    })
    created.on('error', (error) => console.log('mqtt.event.error', error))
    created.connect()
  }
  connect().catch((error) => console.log('--mqtt connnect failed:', error))

  return () => {
    over = true
    client?.disconnect()
  }
}
