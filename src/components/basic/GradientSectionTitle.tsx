import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native'
import { Text } from '@/components/text/Text'
import { Colors } from '@/theme'
import { TitleMark } from './TitleMark'

/** The heading of a section that has no card of its own. */
export function GradientSectionTitle({ label, customStyle }: { label: string; customStyle?: StyleProp<ViewStyle> }) {
  return (
    <View style={[styles.row, customStyle]}>
      <TitleMark />
      <Text role="heading" style={styles.label}>
        {label}
      </Text>
    </View>
  )
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center' },
  label: { flexShrink: 1, fontSize: 14, lineHeight: 20, fontWeight: 'bold', color: Colors.txtDark },
})
