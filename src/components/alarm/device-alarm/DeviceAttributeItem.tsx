import { type ColorValue, type ImageSourcePropType, StyleSheet } from 'react-native'
import { IconInfoRow } from '@/components/basic/IconInfoRow'
import { scaleFont } from '@/theme/index'
import { MISSING } from '@/utils/number'

export interface DeviceAttribute {
  label: string
  value?: {
    label?: string
    color?: ColorValue
    /** Before the attribute's name. */
    icon?: ImageSourcePropType
  }
}

/** What a device is or how it does, in a line of its own. */
export function DeviceAttributeItem({ label, value }: DeviceAttribute) {
  return (
    <IconInfoRow
      source={value?.icon}
      title={`${label}：`}
      content={value?.label ?? MISSING}
      numberOfLines={3}
      contentStyle={[styles.line, value?.color != null && { color: value.color }]}
      titleStyle={styles.line}
      iconStyle={styles.icon}
      style={styles.row}
    />
  )
}

const styles = StyleSheet.create({
  row: { alignItems: 'flex-start', paddingLeft: 8, paddingBottom: 8 },
  icon: { width: scaleFont(14), height: scaleFont(14), marginRight: scaleFont(8) },
  line: { lineHeight: 17 },
})
