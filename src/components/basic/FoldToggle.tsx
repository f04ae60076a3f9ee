import { Image, type StyleProp, StyleSheet, TouchableOpacity, type ViewStyle } from 'react-native'
import arrowDown from '@/assets/img/components/icon-arrow-bottom.png'
import arrowUp from '@/assets/img/components/icon-arrow-up.png'
import { Text } from '@/components/text/Text'
import { Colors } from '@/theme/index'

interface Props {
  /** What it shows and hides. */
  subject?: string
  expanded: boolean
  onPress: () => void
  style?: StyleProp<ViewStyle>
}

/** Under a list that shows its beginning alone until it is expanded. */
export function FoldToggle({ subject = '', expanded, onPress, style }: Props) {
  return (
    <TouchableOpacity role="button" aria-expanded={expanded} onPress={onPress} style={[styles.toggle, style]}>
      <Text style={styles.text}>{`${expanded ? '收起' : '展开'}${subject}`}</Text>
      <Image source={expanded ? arrowUp : arrowDown} style={styles.arrow} />
    </TouchableOpacity>
  )
}

const styles = StyleSheet.create({
  toggle: { flexDirection: 'row', alignItems: 'center', justifyContent: 'center', paddingTop: 12 },
  text: { fontSize: 12, lineHeight: 18, color: Colors.txtDesc },
  arrow: { width: 12, height: 12, marginLeft: 4 },
})
