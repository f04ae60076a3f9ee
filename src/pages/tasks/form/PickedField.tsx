import {
  Image,
  type ImageSourcePropType,
  Pressable,
  type StyleProp,
  StyleSheet,
  View,
  type ViewStyle,
} from 'react-native'
import rightArrow from '@/assets/img/components/icon-right-arrow.png'
import { Text } from '@/components/text/Text'
import { Colors } from '@/theme'

interface Props {
  /** For screen readers. */
  label: string
  value?: string
  placeholder: string
  icon?: ImageSourcePropType
  style?: StyleProp<ViewStyle>
  /** Cannot be changed. */
  locked?: boolean
  /** Without it something around the field opens the choice. */
  onPress?: () => void
}

/** A field whose value is chosen elsewhere. */
export function PickedField({ label, value, placeholder, icon = rightArrow, style, locked = false, onPress }: Props) {
  const face = (
    <View style={[styles.field, style]}>
      <Text numberOfLines={2} style={[styles.text, locked && styles.locked, !value && styles.hint]}>
        {value || placeholder}
      </Text>
      {locked && value ? null : <Image source={icon} fadeDuration={0} style={styles.icon} />}
    </View>
  )
  if (locked || !onPress) return face
  return (
    <Pressable role="button" aria-label={`${label} ${value || placeholder}`} onPress={onPress}>
      {face}
    </Pressable>
  )
}

const styles = StyleSheet.create({
  field: { minHeight: 50, flexDirection: 'row', alignItems: 'center', gap: 8 },
  text: { flex: 1, fontSize: 14, lineHeight: 20, color: Colors.txtDark },
  hint: { color: Colors.txtHint },
  locked: { color: Colors.txtDesc },
  icon: { width: 16, height: 16 },
})
