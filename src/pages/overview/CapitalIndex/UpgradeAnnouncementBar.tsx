import { Image, StyleSheet, TouchableOpacity, View } from 'react-native'
import cross from '@/assets/img/capital-index/close.png'
import speaker from '@/assets/img/capital-index/speaker.png'
import { Marquee } from '@/components/text/Marquee'
import { Text } from '@/components/text/Text'
import { Colors } from '@/theme'
import { useAnnouncement } from './useAnnouncement'

/** Tells of the next upgrade of the platform, until the user puts it away. */
export function UpgradeAnnouncementBar() {
  const { text, putAway, close } = useAnnouncement()
  if (!text) return null
  return (
    <View style={styles.bar}>
      <Image source={speaker} style={styles.speaker} />
      <Marquee style={styles.text}>{text}</Marquee>
      <TouchableOpacity role="button" onPress={putAway} style={styles.putAway}>
        <Text style={styles.putAwayText}>不再提示</Text>
      </TouchableOpacity>
      <TouchableOpacity role="button" aria-label="关闭公告" onPress={close} style={styles.close}>
        <Image source={cross} style={styles.cross} />
      </TouchableOpacity>
    </View>
  )
}

const styles = StyleSheet.create({
  bar: {
    flexDirection: 'row',
    alignItems: 'center',
    height: 36,
    marginBottom: -6,
    paddingLeft: 10,
    borderRadius: 4,
    backgroundColor: 'rgba(0, 0, 0, 0.5)',
  },
  speaker: { width: 12, height: 12, marginRight: 6 },
  text: { fontSize: 12, lineHeight: 14, color: Colors.white },
  putAway: {
    justifyContent: 'center',
    height: 20,
    marginLeft: 10,
    paddingHorizontal: 6,
    borderRadius: 3,
    backgroundColor: 'rgba(255, 255, 255, 0.2)',
  },
  putAwayText: { fontSize: 12, lineHeight: 16, color: Colors.white },
  close: { alignItems: 'center', justifyContent: 'center', width: 36, height: 36 },
  cross: { width: 9, height: 9 },
})
