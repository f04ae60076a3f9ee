import { StyleSheet, View } from 'react-native'
import { Button } from '@/components/basic/Button'
import { Dimension } from '@/theme/index'

interface Props {
  onReset: () => void
  onConfirm: () => void
}

export const FilterButtons = ({ onReset, onConfirm }: Props) => (
  <View style={styles.buttons}>
    <Button size="base" style={styles.button} onPress={onReset}>
      重置
    </Button>
    <Button type="primary" size="base" style={styles.button} onPress={onConfirm}>
      确定
    </Button>
  </View>
)

const styles = StyleSheet.create({
  buttons: { flexDirection: 'row', justifyContent: 'space-between', paddingHorizontal: 16, paddingVertical: 5 },
  button: { width: Dimension.deviceW / 2 - 22, marginBottom: 0, borderRadius: 20 },
})
