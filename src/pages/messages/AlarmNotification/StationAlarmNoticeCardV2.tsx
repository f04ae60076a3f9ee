import duration from '@/assets/img/alarm/duration.png'
import influence from '@/assets/img/alarm/influence.png'
import time from '@/assets/img/alarm/time.png'
import icon from '@/assets/img/message/notification-icon.png'
import { delay } from '@/components/alarm/alarmFacts'
import { taskOfAlarm } from '@/components/task/editorParams'
import { useNavigate } from '@/hooks/useNavigate'
import type { StationAlarmPayload } from '@/services/endpoints/messages.records'
import { exceptionTypeMap } from '@/utils/codes/trouble'
import { NoticeCard, RED } from '../NoticeCard'
import { AlarmTransferRow } from './AlarmTransferRow'

/** A station in trouble, as "2.0" tells it. */
export function StationAlarmNoticeCardV2({ alarm }: { alarm: StationAlarmPayload }) {
  const navigate = useNavigate()
  const { stationId, stationName, alarmIdWithSuffix, alarmLevel, exceptionType, occurTime, todoConverted } = alarm
  const open = () => {
    if (stationId) navigate('MsStationDetail', { stationId: String(stationId) })
  }
  return (
    <NoticeCard
      icon={icon}
      title={`${stationName ?? ''}电站状态发生异常，请及时关注`}
      facts={[
        { source: influence, title: '异常类型：', content: exceptionTypeMap[exceptionType ?? ''], contentStyle: red },
        { source: duration, title: '故障持续：', content: delay(occurTime), contentStyle: red },
        { source: time, title: '发生时间：', content: occurTime },
      ]}
      onPress={open}
    >
      <AlarmTransferRow
        isTask={todoConverted}
        task={taskOfAlarm({
          isStation: true,
          stationId,
          stationName,
          alarmId: alarmIdWithSuffix,
          level: alarmLevel,
        })}
      />
    </NoticeCard>
  )
}

const red = { color: RED }
