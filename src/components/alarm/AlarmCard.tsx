import { Image, Pressable, StyleSheet, View } from 'react-native'
import alarmIcon from '@/assets/img/common/alarm-icon.png'
import { PressArea } from '@/components/basic/PressArea'
import { Text } from '@/components/text/Text'
import { Colors, scaleFont } from '@/theme/index'

/** All kinds of alarm cards look alike. */
export enum AlarmType {
  Error = 'error',
}

export interface AlarmCardMessage {
  time: string
  content: string
}

export interface AlarmCardProps {
  message?: string | readonly AlarmCardMessage[]
  onClick?: () => void
  type?: AlarmType
  /** A longer message is cut. */
  numberOfLines?: number
}

/** What is wrong with a device now. */
export function AlarmCard({ message, onClick, numberOfLines = 1 }: AlarmCardProps) {
  // Without a handler, too, a press never reaches what lies under the card.
  const Area = onClick ? Pressable : PressArea
  return (
    <Area role={onClick && 'button'} onPress={onClick} style={styles.card}>
      <View style={styles.titleRow}>
        <Image source={alarmIcon} fadeDuration={0} style={styles.icon} />
        <Text style={styles.title}>实时告警</Text>
      </View>
      <View style={styles.messages}>
        {typeof message === 'object' ? (
          message.map(({ time, content }, index) => (
            // biome-ignore lint/suspicious/noArrayIndexKey: alarms of one moment may say the same
            <View key={index}>
              <Text style={styles.time}>{time}</Text>
              <Line text={content} numberOfLines={numberOfLines} />
            </View>
          ))
        ) : (
          <Line text={message} numberOfLines={numberOfLines} />
        )}
      </View>
    </Area>
  )
}

function Line({ text, numberOfLines }: { text?: string; numberOfLines: number }) {
  return (
    <Text numberOfLines={numberOfLines} style={styles.line}>
      {text}
    </Text>
  )
}

const RED = '#FF4848'

const styles = StyleSheet.create({
  card: {
    minHeight: 68,
    marginTop: 16,
    paddingHorizontal: 16,
    paddingVertical: 12,
    borderRadius: 4,
    backgroundColor: '#FFF1F1',
  },
  titleRow: { flexDirection: 'row', alignItems: 'center' },
  icon: { width: scaleFont(14), height: scaleFont(14), marginRight: scaleFont(6) },
  title: { fontSize: 14, lineHeight: 20, fontWeight: '500', color: RED },
  messages: { marginTop: 6 },
  time: { marginTop: 6, marginBottom: 4, fontSize: 14, lineHeight: 19, color: RED },
  line: { fontSize: 13, lineHeight: 19, color: Colors.txtDark },
})
