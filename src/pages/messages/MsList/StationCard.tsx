import { Image, StyleSheet, TouchableOpacity, View } from 'react-native'
import kind from '@/assets/img/message/ms-fast-run.png'
import online from '@/assets/img/message/ms-online.png'
import time from '@/assets/img/message/ms-time.png'
import icon from '@/assets/img/message/notification-icon.png'
import { IconInfoRow } from '@/components/basic/IconInfoRow'
import { Text } from '@/components/text/Text'
import type { MessageRecord } from '@/services/endpoints/messages.records'
import { exceptionTypeMap } from '@/utils/codes/trouble'
import { elapsedSince } from '../times'
import { cardStyles } from './cardStyles'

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
    <TouchableOpacity role="button" onPress={onPress} style={cardStyles.card}>
      <View style={cardStyles.heading}>
        <Image source={icon} fadeDuration={0} style={cardStyles.icon} />
        <Text numberOfLines={2} style={cardStyles.title}>
          {messageTitle}
        </Text>
      </View>
      {facts.map((fact) => (
        <IconInfoRow
          key={fact.title}
          {...fact}
          iconStyle={styles.icon}
          contentStyle={styles.value}
          style={styles.fact}
        />
      ))}
    </TouchableOpacity>
  )
}

const styles = StyleSheet.create({
  fact: { marginTop: 10, paddingLeft: 32 },
  icon: { width: 12, height: 12 },
  value: { color: '#FF4848' },
})
