import duration from '@/assets/img/alarm/duration.png'
import influence from '@/assets/img/alarm/influence.png'
import time from '@/assets/img/alarm/time.png'
import icon from '@/assets/img/message/early-warning.png'
import { delay } from '@/components/alarm/alarmFacts'
import { taskOfWarning } from '@/components/task/editorParams'
import { useNavigate } from '@/hooks/useNavigate'
import type { NotificationRecord } from '@/services/endpoints/messages.records'
import { useApi } from '@/services/useApi'
import { useRequest } from '@/services/useRequest'
import { healthOfWarning } from '@/utils/codes/health'
import { MISSING } from '@/utils/number'
import { NoticeCard, RED, TransferRow } from '../NoticeCard'

/** A notice counts as read once somebody has followed it, to its warning or to a task. */
export function EarlyWarningNoticeCard({ notice }: { notice: NotificationRecord }) {
  const navigate = useNavigate()
  const [, markRead] = useRequest(useApi().notification.unReadById)
  const warning = notice.payload?.warning ?? {}
  const { warningId, stationName, warningTypeName, occurTime, stopTime, status } = warning

  const follow = (open: () => void) => () => {
    open()
    markRead({ id: notice.notificationId }).catch((error) => console.log('The notice stays unread:', error))
  }

  return (
    <NoticeCard
      icon={icon}
      title={`${stationName ?? ''}电站状态发生异常，请及时关注`}
      facts={[
        { source: influence, title: '预警类型：', content: warningTypeName || MISSING, contentStyle: red },
        { source: duration, title: '预警持续：', content: delay(occurTime, stopTime), contentStyle: red },
        { source: time, title: '发生时间：', content: occurTime || MISSING },
      ]}
      onPress={follow(() => navigate('EarlyWarningDetail', { alarmId: warningId }))}
    >
      <TransferRow
        isTask={healthOfWarning(status) !== 'inefficient'}
        onPress={follow(() => navigate('TodoEditor', taskOfWarning(warning)))}
      />
    </NoticeCard>
  )
}

const red = { color: RED }
