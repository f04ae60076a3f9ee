import { Image, type ImageSourcePropType, Pressable, StyleSheet, View } from 'react-native'
import rightArrow from '@/assets/img/components/icon-right-arrow.png'
import { Text } from '@/components/text/Text'
import { Colors } from '@/theme'

interface Props {
  /** For screen readers. */
  label: string
  value?: string
  placeholder: string
  icon?: ImageSourcePropType
  /** Cannot be changed. */
  locked?: boolean
  /** Without it something around the field opens the choice. */
  onPress?: () => void
}

/** A field whose value is chosen elsewhere. */
export function PickedField({ label, value, placeholder, icon = rightArrow, locked = false, onPress }: Props) {
  const face = (
    <View style={styles.field}>
      <Text numberOfLines={2} style={[styles.text, !value && styles.hint, locked && styles.locked]}>
        {value || placeholder}
      </Text>
      <Image source={icon} fadeDuration={0} style={styles.icon} />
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
  field: { minHeight: 50, flexDirection: 'row', alignItems: 'center', gap: 8, paddingLeft: 16 },
  text: { flex: 1, fontSize: 14, lineHeight: 20, color: Colors.txtDark },
  hint: { color: Colors.txtHint },
  locked: { color: Colors.txtDesc },
  icon: { width: 16, height: 16 },
})
