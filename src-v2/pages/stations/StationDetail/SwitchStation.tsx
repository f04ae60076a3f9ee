import { Image, Pressable, type StyleProp, StyleSheet, type ViewStyle } from 'react-native'
import icon from '@/assets/img/station-detail/switch-station.png'
import { Text } from '@/components/text/Text'
import { useNavigate } from '@/hooks/useNavigate'

interface Props {
  color: string
  style?: StyleProp<ViewStyle>
}

export function SwitchStation({ color, style }: Props) {
  const navigate = useNavigate()
  return (
    <Pressable role="button" style={[styles.button, style]} onPress={() => navigate('StationList')}>
      <Image source={icon} tintColor={color} style={styles.icon} />
      <Text style={[styles.text, { color }]}>切换电站</Text>
    </Pressable>
  )
}

const styles = StyleSheet.create({
  button: { height: 40, flexDirection: 'row', alignItems: 'center', gap: 4 },
  icon: { width: 14, height: 14 },
  text: { fontSize: 14, lineHeight: 20 },
})
