import { StyleSheet, View } from 'react-native'
import warning from '@/assets/img/state-item/warning.png'
import { delay, picturesIn } from '@/components/alarm/alarmFacts'
import { IconInfoRow } from '@/components/basic/IconInfoRow'
import { ImageViewer } from '@/components/media/ImageViewer'
import { Text } from '@/components/text/Text'
import { Colors } from '@/theme'
import { getMoment } from '@/utils/dates'

export const RED = 'rgba(255, 72, 72, 1)'

interface Props {
  /** When it began. */
  time?: string
  /** What the alarm brought with it. */
  payload?: string | null
}

/** Since when something is wrong, and how it looks. */
export function FaultFacts({ time, payload }: Props) {
  const pictures = picturesIn(payload)
  return (
    <>
      <IconInfoRow
        source={warning}
        title="发生时间："
        content={getMoment(time, 'YYYY.MM.DD HH:mm')}
        style={styles.row}
      />
      <IconInfoRow
        source={warning}
        title="持续时间："
        content={delay(time)}
        contentStyle={{ color: RED }}
        style={styles.row}
      />
      {pictures.length > 0 && (
        <View style={styles.pictures}>
          <Text style={styles.label}>告警图片：</Text>
          <ImageViewer images={pictures} />
        </View>
      )}
    </>
  )
}

const styles = StyleSheet.create({
  row: { marginTop: 10 },
  pictures: { flexDirection: 'row', marginTop: 10 },
  label: { fontSize: 14, lineHeight: 20, color: Colors.txtLight },
})
