import { useNavigation } from '@react-navigation/native'
import { Image, type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native'
import arrowRight from '@/assets/img/common/arrow_right.png'
import { Button } from '@/components/basic/Button'
import { Text } from '@/components/text/Text'
import { checkPermission } from '@/store/checkPermission'
import { Colors } from '@/theme'

/** Leads to the grid of all apps. */
export function MoreAppsButton({ style }: { style?: StyleProp<ViewStyle> }) {
  const navigation = useNavigation()
  if (!checkPermission('Home_App_List')) return null
  return (
    <Button style={[styles.button, style]} onPress={() => navigation.navigate('MoreAppPage')}>
      <View style={styles.content}>
        <Text style={styles.text}>更多应用</Text>
        <Image source={arrowRight} style={styles.arrow} />
      </View>
    </Button>
  )
}

const styles = StyleSheet.create({
  button: { height: 44, marginBottom: 0, borderWidth: 0, borderRadius: 12 },
  content: { flexDirection: 'row', alignItems: 'center' },
  text: { fontSize: 12, lineHeight: 16, color: Colors.txtLight },
  arrow: { width: 14, height: 14 },
})
