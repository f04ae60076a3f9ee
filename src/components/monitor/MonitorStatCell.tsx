import { Image, type ImageSourcePropType, type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native'
import { AdjustText } from '@/components/text/AdjustText'
import { Text } from '@/components/text/Text'
import type { MetricValue } from '@/services/endpoints/metric'
import { Atomic, Colors } from '@/theme'
import { fixed } from '@/utils'

interface Props {
  img: ImageSourcePropType
  value?: Partial<MetricValue> | null
  unit: string
  desc: string
  style?: StyleProp<ViewStyle>
}

/** One figure of a system that is watched, with its picture. */
export function MonitorStatCell({ img, value, unit, desc, style }: Props) {
  return (
    <View style={[styles.cell, style]}>
      <Image source={img} fadeDuration={0} resizeMode="contain" style={styles.picture} />
      <View style={styles.texts}>
        <View style={styles.figure}>
          <AdjustText style={styles.value}>{fixed(value?.value)}</AdjustText>
          <Text style={styles.unit}>{unit}</Text>
        </View>
        <Text numberOfLines={1} style={styles.desc}>
          {desc}
        </Text>
      </View>
    </View>
  )
}

const styles = StyleSheet.create({
  cell: {
    flex: 1,
    flexDirection: 'row',
    alignItems: 'center',
    height: 66,
    paddingHorizontal: 8,
    borderRadius: 8,
    backgroundColor: Colors.bgLight,
  },
  picture: { width: 26, height: 24, marginRight: 6 },
  texts: { flex: 1 },
  figure: { flexDirection: 'row', alignItems: 'baseline' },
  value: { ...Atomic.fontFamilyDIN, flexShrink: 1, lineHeight: 26, color: Colors.txtDark },
  unit: { marginLeft: 3, fontSize: 12, color: Colors.txtLight },
  desc: { fontSize: 12, lineHeight: 17, color: Colors.txtLight },
})
