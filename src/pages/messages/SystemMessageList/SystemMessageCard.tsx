/*
 * Draws one announcement as a card with icon, title, time of sending and text. All it shows comes
 * from the record handed in; it handles no press itself and leaves that to whoever renders it.
 */
import { Image, StyleSheet, View } from 'react-native'
import icon from '@/assets/img/message/announcement.png'
import { Text } from '@/components/text/Text'
import type { NotificationRecord } from '@/services/endpoints/messages.records'
import { Colors, Dimension } from '@/theme/index'
import { getMoment } from '@/utils/dates'

/** An announcement of the platform; it fades once it has been read. */
export function SystemMessageCard({ data }: { data: NotificationRecord }) {
  // A record without this payload still gives a card, with the title and the text left blank.
  const { title, content, sendTime } = data.payload?.ovikUpgrade ?? {}
  // A missing unreadFlag counts as read, just as false does.
  return (
    <View style={[styles.card, !data.unreadFlag && styles.read]}>
      <View style={styles.heading}>
        <Image source={icon} fadeDuration={0} style={styles.icon} />
        <Text style={styles.title}>{title}</Text>
        <Text style={styles.time}>{getMoment(sendTime, 'YYYY.MM.DD HH:mm')}</Text>
      </View>
      <Text style={styles.content}>{content}</Text>
    </View>
  )
}

/**
 * The text is indented by 32, the icon's 24 plus its margin of 8, and so starts below the title.
 * The time shares the title's line height of 24, which puts it level with the title's first line.
 */
const styles = StyleSheet.create({
  card: {
    minHeight: 52,
    marginBottom: Dimension.marginMedium,
    padding: Dimension.paddingMedium,
    borderRadius: 12,
    backgroundColor: Colors.white,
    boxShadow: '0 2px 6px rgba(96, 164, 255, 0.05)',
  },
  read: { opacity: 0.4 },
  heading: { flexDirection: 'row', alignItems: 'flex-start' },
  icon: { width: 24, height: 24, marginRight: 8 },
  title: { flex: 1, fontSize: 16, lineHeight: 24, fontWeight: 'bold', color: Colors.txtDark },
  time: { marginLeft: 8, fontSize: 12, lineHeight: 24, color: Colors.txtDesc },
  content: { marginTop: 8, marginLeft: 32, fontSize: 14, lineHeight: 20, color: Colors.txtLight },
})
