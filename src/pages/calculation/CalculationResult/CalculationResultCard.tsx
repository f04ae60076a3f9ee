import type { ReactNode } from 'react'
import { Image, type ImageSourcePropType, StyleSheet, View } from 'react-native'
import { Text } from '@/components/text/Text'
import { TextNumberToast } from '@/components/text/TextNumberToast'
import { Colors } from '@/theme'
import type { ResultFigure } from './resultFigures'

interface Props {
  title: string
  subTitle?: string
  /** Lies behind the title. */
  titleBg: ImageSourcePropType
  resultData: readonly ResultFigure[]
  /** Follows the figures. */
  children?: ReactNode
}

/** Figures of a calculation, one below the other. */
export const CalculationResultCard = ({ title, subTitle, titleBg, resultData, children }: Props) => (
  <View style={styles.card}>
    <View style={styles.heading}>
      <View style={StyleSheet.absoluteFill}>
        <Image source={titleBg} fadeDuration={0} resizeMode="stretch" style={styles.ground} />
      </View>
      <Text role="heading" style={styles.title}>
        {title}
      </Text>
      {subTitle && <Text style={styles.subTitle}>{subTitle}</Text>}
    </View>
    <View style={styles.rows}>
      {resultData.map(({ name, value, unit }) => (
        <View key={name} style={styles.row}>
          <Text style={styles.name}>{name}</Text>
          <TextNumberToast style={styles.value}>{value}</TextNumberToast>
          <Text style={styles.unit}>{unit}</Text>
        </View>
      ))}
    </View>
    {children}
  </View>
)

const styles = StyleSheet.create({
  card: { borderRadius: 8, overflow: 'hidden', backgroundColor: Colors.white },
  heading: { height: 48, flexDirection: 'row', alignItems: 'center', gap: 8, paddingHorizontal: 16 },
  // Of a padded box, a phone would take the whole to be what lies within the padding.
  ground: { width: '100%', height: '100%' },
  title: { fontSize: 16, lineHeight: 22, fontWeight: 'bold', color: Colors.txtDark },
  subTitle: { fontSize: 12, lineHeight: 18, color: Colors.txtDesc },
  rows: { paddingVertical: 8, paddingHorizontal: 16 },
  row: { flexDirection: 'row', alignItems: 'baseline', gap: 4, paddingVertical: 8 },
  name: { flex: 1, minWidth: 0, fontSize: 14, lineHeight: 20, color: Colors.txtLight },
  value: { fontSize: 18, lineHeight: 22, color: Colors.txtDark },
  unit: { fontSize: 12, lineHeight: 18, color: Colors.txtDesc },
})
