import type { ReactNode } from 'react'
import { type StyleProp, StyleSheet, type TextStyle, View } from 'react-native'
import { Spacer } from '@/components/basic/Spacer'
import type { MetricValue } from '@/services/endpoints/metric'
import { Colors } from '@/theme'
import type { UnitValue } from '@/utils/convert/ladder'
import { MISSING } from '@/utils/number'
import { isText } from './isText'
import { Text } from './Text'
import { TextNumber } from './TextNumber'

interface Props extends Partial<MetricValue> {
  /** Stands in for a value that is not there at all. */
  children?: ReactNode
  /** Without one, the value is printed as it is and has no unit. */
  convert?: (value: number) => UnitValue | undefined
  showUnit?: boolean
  /** Between value and unit. */
  unitGap?: number
  /** Replaces the converter's unit. */
  customUnit?: string | null
  emptyPlace?: string
  style?: StyleProp<TextStyle>
  unitStyle?: StyleProp<TextStyle>
}

/** A figure of the platform. */
export function UnifiedIndicatorsValue({
  value,
  tag,
  children,
  convert,
  showUnit = false,
  unitGap = 0,
  customUnit,
  emptyPlace = MISSING,
  style,
  unitStyle,
}: Props) {
  if (value === undefined && children) return children
  if (!isText(value)) {
    return (
      <Text testID={tag} style={style}>
        {emptyPlace}
      </Text>
    )
  }
  if (!convert) {
    return (
      <TextNumber testID={tag} style={style}>
        {value}
      </TextNumber>
    )
  }
  const converted = convert(typeof value === 'number' ? value : Number.parseFloat(value))
  return (
    <View testID={tag} style={styles.line}>
      <TextNumber style={style}>{converted?.value}</TextNumber>
      <Spacer size={unitGap} />
      {showUnit && <Text style={[styles.unit, unitStyle]}>{customUnit ?? converted?.unit}</Text>}
    </View>
  )
}

const styles = StyleSheet.create({
  line: { flexDirection: 'row', alignItems: 'baseline' },
  unit: { fontSize: 12, color: Colors.txtLight },
})
