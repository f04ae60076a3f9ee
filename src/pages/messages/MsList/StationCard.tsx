import { StyleSheet } from 'react-native'
import kind from '@/assets/img/message/ms-fast-run.png'
import online from '@/assets/img/message/ms-online.png'
import time from '@/assets/img/message/ms-time.png'
import icon from '@/assets/img/message/notification-icon.png'
import type { MessageRecord } from '@/services/endpoints/messages.records'
import { exceptionTypeMap } from '@/utils/codes/trouble'
import { NoticeCard, RED } from '../NoticeCard'
import { elapsedSince } from '../times'

interface Props {
  message: MessageRecord
  onPress: () => void
}

/** What is wrong at a station, and since when. */
export function StationCard({ message, onPress }: Props) {
  const { messageTitle, exceptionType, occurTime, occurTimeStr } = message
  const facts = [
    { source: kind, title: '异常类型：', content: exceptionTypeMap[exceptionType ?? ''] },
    { source: time, title: '故障持续：', content: elapsedSince(occurTime) },
    { source: online, title: '发生时间：', content: occurTimeStr },
  ]
  return (
    <NoticeCard
      icon={icon}
      title={messageTitle}
      facts={facts.map((fact) => ({ ...fact, iconStyle: styles.icon, contentStyle: styles.value }))}
      onPress={onPress}
    />
  )
}

const styles = StyleSheet.create({
  icon: { width: 12, height: 12 },
  value: { color: RED },
})
