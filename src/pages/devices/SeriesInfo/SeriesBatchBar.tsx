import { StyleSheet, View } from 'react-native'
import { Button } from '@/components/basic/Button'

interface Props {
  onPressOpenAll: () => void
  onPressCloseAll: () => void
  onPressSmartConfig: () => void
}

/** Changes all strings at once. */
export const SeriesBatchBar = ({ onPressOpenAll, onPressCloseAll, onPressSmartConfig }: Props) => (
  <View style={styles.bar}>
    <Button size="middle" style={styles.button} textStyle={styles.text} onPress={onPressOpenAll}>
      全部打开
    </Button>
    <Button size="middle" style={styles.button} textStyle={styles.text} onPress={onPressCloseAll}>
      全部关闭
    </Button>
    <Button type="primary" size="middle" style={styles.button} textStyle={styles.text} onPress={onPressSmartConfig}>
      智能配置
    </Button>
  </View>
)

const styles = StyleSheet.create({
  bar: { flexDirection: 'row', justifyContent: 'flex-end', gap: 8, paddingTop: 12, paddingHorizontal: 16 },
  button: { width: 76, height: 32, marginBottom: 0, borderRadius: 4 },
  text: { fontSize: 12 },
})
