import device from '@/assets/img/alarm/device.png'
import duration from '@/assets/img/alarm/duration.png'
import time from '@/assets/img/alarm/time.png'
import type from '@/assets/img/alarm/type.png'
import warning from '@/assets/img/alarm/warning.png'
import icon from '@/assets/img/message/device-warning.png'
import { delay } from '@/components/alarm/alarmFacts'
import { taskOfAlarm } from '@/components/task/editorParams'
import { useNavigate } from '@/hooks/useNavigate'
import type { AlarmRecord } from '@/services/endpoints/messages.records'
import { NoticeCard, RED } from '../NoticeCard'
import { AlarmTransferRow } from './AlarmTransferRow'

/** A device in trouble. */
export function DeviceAlarmNoticeCard({ alarm }: { alarm: AlarmRecord }) {
  const navigate = useNavigate()
  const { alarmId, stationId, stationName, alarmLevel, occurTime } = alarm
  return (
    <NoticeCard
      icon={icon}
      title={`${stationName ?? ''}电站状态发生异常，请及时关注`}
      level={alarmLevel}
      facts={[
        { source: type, title: '设备类型：', content: alarm.deviceTemplateCodeDescription },
        { source: device, title: '设备名称：', content: alarm.deviceName },
        { source: warning, title: '故障名称：', content: alarm.title, contentStyle: red },
        { source: duration, title: '故障持续：', content: delay(occurTime, alarm.recoveryTime), contentStyle: red },
        { source: time, title: '发生时间：', content: occurTime },
      ]}
      onPress={() => navigate('AlarmDetail', { alarmId })}
    >
      <AlarmTransferRow
        isTask={alarm.toDoFlag}
        task={taskOfAlarm({ isStation: false, stationId, stationName, alarmId, level: alarmLevel })}
      />
    </NoticeCard>
  )
}

const red = { color: RED }
