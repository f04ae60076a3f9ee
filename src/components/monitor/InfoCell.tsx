import { type ReactNode, useState } from 'react'
import { Image, type ImageSourcePropType, StyleSheet, TouchableOpacity, View } from 'react-native'
import question from '@/assets/img/common/question.png'
import { TipModal } from '@/components/dialog/TipModal'
import { Text } from '@/components/text/Text'
import { TextNumber } from '@/components/text/TextNumber'
import { Colors, touchRoom } from '@/theme'
import { MISSING } from '@/utils/number'

interface Props {
  img?: ImageSourcePropType
  label?: string
  count?: number | string
  unit?: string
  /** Explains the figure. */
  help?: ReactNode
}

/** One figure in a line. */
export function InfoCell({ img, label, count, unit, help }: Props) {
  const [open, setOpen] = useState(false)
  return (
    <View style={styles.row}>
      {img && <Image source={img} fadeDuration={0} style={styles.picture} />}
      {label && <Text style={styles.label}>{label}:</Text>}
      <TextNumber style={styles.count}>{count || MISSING}</TextNumber>
      {unit && <Text style={styles.unit}>{unit}</Text>}
      {help && (
        <View style={styles.help}>
          <TouchableOpacity role="button" aria-label="说明" style={touchRoom(12)} onPress={() => setOpen(true)}>
            <Image source={question} fadeDuration={0} style={styles.mark} />
          </TouchableOpacity>
          <TipModal visible={open} desc={help} onCancel={() => setOpen(false)} />
        </View>
      )}
    </View>
  )
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', height: 24 },
  picture: { width: 18, height: 18, marginRight: 4 },
  label: { marginRight: 4, fontSize: 12, color: Colors.txtLight },
  count: { fontSize: 20, color: Colors.txtDark },
  unit: { marginLeft: 2, fontSize: 10, color: Colors.txtLight },
  help: { marginLeft: 'auto' },
  mark: { width: 14, height: 14 },
})
