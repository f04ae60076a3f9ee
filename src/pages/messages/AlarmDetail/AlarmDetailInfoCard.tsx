import { useState } from 'react'
import { Image, StyleSheet, TouchableOpacity, View } from 'react-native'
import picture from '@/assets/img/alarm/picture.png'
import inverter from '@/assets/img/device/icon-inverter.png'
import { AlarmLevelTag } from '@/components/alarm/AlarmLevelTag'
import { IconInfoRow } from '@/components/basic/IconInfoRow'
import { Text } from '@/components/text/Text'
import { useNavigate } from '@/hooks/useNavigate'
import { Colors } from '@/theme'
import { useWorkspace } from '@/workspace/useWorkspace'
import { alarmRules } from '../AlarmPage/alarmRules'
import type { AlarmView } from './alarmView'

/** Where it happened, what it is and how long it lasted. */
export function AlarmDetailInfoCard({ alarm }: { alarm: AlarmView }) {
  const navigate = useNavigate()
  const { hasIcon } = alarmRules[useWorkspace().id]
  const { stationName, level, facts, pictures } = alarm
  return (
    <View style={styles.card}>
      <View style={styles.head}>
        {hasIcon && <Image source={inverter} fadeDuration={0} style={styles.icon} />}
        <Text style={styles.heading}>{`${stationName ?? ''}电站状态发生异常，请及时关注`}</Text>
        <AlarmLevelTag level={level} />
      </View>
      {facts.map(({ icon, title, content, isRed, link }) => (
        <IconInfoRow
          key={title}
          source={icon}
          title={title}
          content={content}
          numberOfLines={10}
          contentStyle={[isRed && styles.red, link && styles.link]}
          onPress={link && (() => navigate(link.route, link.params))}
          style={styles.row}
        />
      ))}
      {pictures.length > 0 && <Pictures key={pictures.join()} addresses={pictures} />}
    </View>
  )
}

/** Takes no room until one of the pictures has come. */
function Pictures({ addresses }: { addresses: readonly string[] }) {
  const navigate = useNavigate()
  const [loaded, setLoaded] = useState(false)
  const preview = (current: number) =>
    navigate('ImagePreviewPage', { current, images: [...addresses], deletable: false, selectable: false })
  return (
    <View style={loaded ? styles.pictureRow : styles.closed}>
      <IconInfoRow source={picture} title="告警图片：" />
      <View style={styles.pictures}>
        {addresses.map((uri, index) => (
          <TouchableOpacity key={uri} role="button" aria-label={`查看图片${index + 1}`} onPress={() => preview(index)}>
            <Image source={{ uri }} resizeMethod="resize" onLoad={() => setLoaded(true)} style={styles.picture} />
          </TouchableOpacity>
        ))}
      </View>
    </View>
  )
}

const styles = StyleSheet.create({
  card: { marginBottom: 16, padding: 16, borderRadius: 8, backgroundColor: Colors.white },
  head: { flexDirection: 'row', alignItems: 'flex-start', gap: 8, marginBottom: 4 },
  icon: { width: 20, height: 20 },
  heading: { flex: 1, fontSize: 14, lineHeight: 20, fontWeight: 'bold', color: Colors.txtDark },
  row: { marginTop: 12 },
  red: { color: Colors.red },
  link: { color: Colors.blue },
  closed: { height: 0, overflow: 'hidden' },
  pictureRow: { marginTop: 12 },
  pictures: { flexDirection: 'row', flexWrap: 'wrap', gap: 12, maxWidth: 308, marginTop: 12 },
  picture: { width: 68, height: 68, borderRadius: 4 },
})
