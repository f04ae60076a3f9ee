import { Image, Pressable, StyleSheet, View } from 'react-native'
import { Text } from '@/components/text/Text'
import { configAssets } from '@/config/brand'
import type { MilestoneItem } from '@/services/endpoints/projects.records'
import { Colors } from '@/theme'

interface Props {
  matter: MilestoneItem
  /** Stands left of the line. */
  isLeft: boolean
  isLast: boolean
  onPress: () => void
}

/** A matter of a project with the day on which it was done. What the platform supervises bears its badge. */
export function MatterBox({ matter, isLeft, isLast, onPress }: Props) {
  const { name, subMatterTime: time, isRegulated, subMatterPictureUrl: picture } = matter
  const content = (
    <>
      <Text style={[styles.name, !time && styles.openName]}>{name}</Text>
      {picture ? <Image source={{ uri: picture }} resizeMethod="resize" style={styles.picture} /> : null}
    </>
  )
  return (
    <>
      <Pressable role="link" onPress={onPress}>
        {time ? (
          <Text style={[styles.date, isRegulated && styles.regulatedDate, isLeft && styles.leftDate]}>{time}</Text>
        ) : null}
        {isRegulated ? (
          <View style={[styles.regulated, time ? styles.regulatedDone : null]}>
            <Image source={time ? configAssets.stoneBg : configAssets.stoneGreyBg} style={styles.badge} />
            <View style={styles.inner}>{content}</View>
          </View>
        ) : (
          <View style={styles.box}>{content}</View>
        )}
      </Pressable>
      {isLast && <View style={styles.room} />}
    </>
  )
}

const styles = StyleSheet.create({
  date: { marginBottom: 4, fontSize: 12, lineHeight: 16, color: Colors.txtDesc },
  regulatedDate: { color: Colors.txtDark },
  leftDate: { textAlign: 'right' },
  box: { gap: 8, padding: 10, borderRadius: 6, backgroundColor: Colors.progress.detailBgc },
  regulated: { padding: 4, paddingTop: 0, borderRadius: 6, backgroundColor: Colors.progress.detailBgc },
  regulatedDone: { backgroundColor: '#F9EEF2' },
  badge: { width: 76, height: 18 },
  inner: { gap: 8, padding: 8, borderRadius: 4, backgroundColor: Colors.white },
  name: { fontSize: 13, lineHeight: 18, fontWeight: 'bold', color: Colors.txtDark },
  openName: { color: '#999999' },
  picture: { width: 50, height: 50, borderWidth: 1, borderStyle: 'dashed', borderColor: '#C3C3C3' },
  room: { width: 120, height: 80 },
})
