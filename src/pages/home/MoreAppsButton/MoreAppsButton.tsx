import { useNavigation } from '@react-navigation/native'
import { Image, type StyleProp, StyleSheet, type ViewStyle } from 'react-native'
import arrowRight from '@/assets/img/common/arrow_right.png'
import { Button } from '@/components/Button'
import { checkPermission } from '@/store/checkPermission'
import { Colors } from '@/theme'

/** Leads to the grid of all apps. */
export function MoreAppsButton({ style }: { style?: StyleProp<ViewStyle> }) {
  const navigation = useNavigation()
  if (!checkPermission('Home_App_List')) return null
  return (
    <Button style={[styles.button, style]} textStyle={styles.text} onPress={() => navigation.navigate('MoreAppPage')}>
      更多应用
      <Image source={arrowRight} style={styles.arrow} />
    </Button>
  )
}

const styles = StyleSheet.create({
  button: { height: 44, marginBottom: 0, borderWidth: 0, borderRadius: 12 },
  text: { fontSize: 12, color: Colors.txtLight },
  arrow: { width: 12, height: 12 },
})
