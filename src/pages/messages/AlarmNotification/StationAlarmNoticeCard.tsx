import device from '@/assets/img/alarm/device.png'
import duration from '@/assets/img/alarm/duration.png'
import influence from '@/assets/img/alarm/influence.png'
import time from '@/assets/img/alarm/time.png'
import warning from '@/assets/img/alarm/warning.png'
import icon from '@/assets/img/message/notification-icon.png'
import { useNavigate } from '@/hooks/useNavigate'
import type { NotificationRecord, StationAlarmPayload } from '@/services/endpoints/messages.records'
import { exceptionTypeMap } from '@/utils/codes/trouble'
import { briefDuration } from '@/utils/convert'
import { getMoment } from '@/utils/dates'
import { entriesOf } from '@/utils/entriesOf'
import { MISSING } from '@/utils/number'
import { NoticeCard, RED } from '../NoticeCard'

/** A station in trouble, with all its devices that suffer. */
export function StationAlarmNoticeCard({ notificationId, payload }: NotificationRecord) {
  const navigate = useNavigate()
  const { projectId, projectAliasName } = payload?.alarm ?? {}
  const open = () => {
    if (!projectId || !notificationId) return
    navigate('MsStationDetail', { stationId: String(projectId), notificationId: String(notificationId) })
  }
  return (
    <NoticeCard
      icon={icon}
      title={`${projectAliasName ?? ''}发生异常，请及时关注`}
      facts={factsOf(payload?.alarm ?? {})}
      onPress={open}
    />
  )
}

const striking = { color: RED, fontWeight: 'bold' } as const

export function factsOf({ systemAlarmList, occurTime, durationTp }: StationAlarmPayload) {
  const alarms = entriesOf(systemAlarmList).flatMap(({ deviceAlarmList }) => entriesOf(deviceAlarmList))
  const influences = new Set(alarms.flatMap(({ exceptionType = '' }) => exceptionTypeMap[exceptionType] ?? []))
  const devices = alarms.flatMap(({ deviceName }) => deviceName || [])
  const facts = [
    { source: warning, title: '告警内容：', content: alarms[0]?.notifyName },
    { source: influence, title: '影响范围：', content: [...influences].join(), isStriking: true },
    { source: device, title: '设备名称：', content: devices.join() },
    { source: time, title: '发生时间：', content: getMoment(Number(occurTime), 'YYYY.MM.DD HH:mm:ss') },
    { source: duration, title: '持续时长：', content: briefDuration(durationTp), isStriking: true },
  ]
  return facts.map(({ content, isStriking, ...fact }) => ({
    ...fact,
    content: content || MISSING,
    contentStyle: isStriking && (content ? striking : { color: RED }),
  }))
}
