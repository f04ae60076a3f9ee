import { type ColorValue, Image, type ImageSourcePropType, StyleSheet, View } from 'react-native'
import { Text } from '@/components/text/Text'
import { TextToast } from '@/components/text/TextToast'
import { Colors, scaleFont } from '@/theme/index'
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
    <View style={styles.row}>
      {value?.icon ? <Image source={value.icon} fadeDuration={0} style={styles.icon} /> : null}
      <Text style={styles.label}>{label}：</Text>
      <TextToast numberOfLines={3} style={[styles.value, { color: value?.color }]}>
        {value?.label ?? MISSING}
      </TextToast>
    </View>
  )
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'flex-start', width: '100%', paddingLeft: 8, paddingBottom: 8 },
  icon: { width: scaleFont(14), height: scaleFont(14), marginRight: scaleFont(8) },
  label: { fontSize: 14, lineHeight: 17, color: Colors.txtLight },
  value: { flex: 1, lineHeight: 17 },
})
