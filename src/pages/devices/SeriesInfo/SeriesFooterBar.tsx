import { StyleSheet, View } from 'react-native'
import { Button } from '@/components/basic/Button'
import { Colors } from '@/theme'

interface Props {
  isEdit: boolean
  onPressEdit: () => void
  onPressCancel: () => void
  onPressSave: () => void
}

export const SeriesFooterBar = ({ isEdit, onPressEdit, onPressCancel, onPressSave }: Props) => (
  <View style={styles.bar}>
    {isEdit ? (
      <>
        <Button size="base" style={styles.button} onPress={onPressCancel}>
          取消
        </Button>
        <Button type="primary" size="base" style={styles.button} onPress={onPressSave}>
          保存
        </Button>
      </>
    ) : (
      <Button type="primary" size="base" style={styles.button} onPress={onPressEdit}>
        配置
      </Button>
    )}
  </View>
)

const styles = StyleSheet.create({
  bar: { flexDirection: 'row', gap: 16, padding: 16, backgroundColor: Colors.white },
  button: { flex: 1, marginBottom: 0, borderRadius: 4 },
})
