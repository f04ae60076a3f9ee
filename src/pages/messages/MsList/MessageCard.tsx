import { Image, StyleSheet, TouchableOpacity, View } from 'react-native'
import deviceWarning from '@/assets/img/message/device-warning.png'
import stateUnusual from '@/assets/img/message/state-unusual.png'
import { Text } from '@/components/text/Text'
import type { MessageRecord } from '@/services/endpoints/messages.records'
import { Colors } from '@/theme/index'
import { cardStyles } from '../cardStyles'
import { getMessageTime } from '../times'

/** An alarm of something else than a device has none. */
function headingOf({ messageTarget, messageType }: MessageRecord) {
  if (messageType !== 1) return { icon: stateUnusual, text: '电站状态异常' }
  return messageTarget === 1 ? { icon: deviceWarning, text: '设备告警' } : undefined
}

interface Props {
  message: MessageRecord
  onPress: () => void
}

export function MessageCard({ message, onPress }: Props) {
  const heading = headingOf(message)
  return (
    <TouchableOpacity role="button" onPress={onPress} style={cardStyles.card}>
      <View style={cardStyles.heading}>
        {heading && <Image source={heading.icon} fadeDuration={0} style={cardStyles.icon} />}
        <Text style={cardStyles.title}>{heading?.text}</Text>
        <Text style={styles.time}>{getMessageTime(message.occurTime)}</Text>
      </View>
      <Text style={styles.title}>{message.title}</Text>
      <Text style={styles.station}>{message.stationName}</Text>
    </TouchableOpacity>
  )
}

const styles = StyleSheet.create({
  time: { fontSize: 12, lineHeight: 24, color: Colors.txtHint },
  title: { marginTop: 10, fontSize: 14, lineHeight: 20, color: Colors.txtDark },
  station: { marginTop: 4, fontSize: 14, lineHeight: 20, color: Colors.txtLight },
})
