import { Image, StyleSheet, TouchableOpacity, View } from 'react-native'
import { Text } from '@/components/text/Text'
import { Colors } from '@/theme/index'
import { categories, type MessageType } from './categories'

interface Props {
  type: MessageType
  content: string
  time: string
  unreadFlag: boolean
  onClick: () => void
}

/** One category of notices with a line of its newest one. */
export function MessageItem({ type, content, time, unreadFlag, onClick }: Props) {
  const { title, icon } = categories[type]
  return (
    <TouchableOpacity role="button" onPress={onClick} style={styles.row}>
      <View>
        <Image source={icon} fadeDuration={0} style={styles.icon} />
        {unreadFlag && <View aria-label="未读" style={styles.dot} />}
      </View>
      <View style={styles.texts}>
        <View style={styles.heading}>
          <Text numberOfLines={1} style={styles.title}>
            {title}
          </Text>
          <Text style={styles.time}>{time}</Text>
        </View>
        <Text numberOfLines={1} style={styles.content}>
          {content}
        </Text>
      </View>
    </TouchableOpacity>
  )
}

const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    height: 80,
    paddingHorizontal: 16,
    borderBottomWidth: 1,
    borderBottomColor: Colors.borderLight,
  },
  icon: { width: 48, height: 48 },
  dot: {
    position: 'absolute',
    top: 0,
    right: 0,
    width: 8,
    height: 8,
    borderRadius: 4,
    backgroundColor: Colors.red,
  },
  texts: { flex: 1, marginLeft: 12, rowGap: 6 },
  heading: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between' },
  title: { flexShrink: 1, fontSize: 16, lineHeight: 22, fontWeight: 'bold', color: Colors.txtDark },
  time: { marginLeft: 8, fontSize: 12, lineHeight: 16, color: Colors.txtHint },
  content: { fontSize: 14, lineHeight: 20, color: Colors.txtDesc },
})
