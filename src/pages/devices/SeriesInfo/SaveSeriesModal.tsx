import { Image, StyleSheet, View } from 'react-native'
import warning from '@/assets/img/series-info/icon-warning.png'
import { Button } from '@/components/basic/Button'
import { Text } from '@/components/text/Text'
import { Colors, Dimension } from '@/theme'
import { DialogCard } from './DialogCard'

interface Props {
  visible: boolean
  /** It is being saved. */
  loading: boolean
  hide: () => void
  onConfirm: () => void
}

export const SaveSeriesModal = ({ visible, loading, hide, onConfirm }: Props) => (
  <DialogCard visible={visible} title="是否保存" onClose={hide}>
    <Image source={warning} fadeDuration={0} style={styles.picture} />
    <Text style={styles.text}>请确认是否保存为该逆变器的组串数据， 后续会基于当前配置进行掉串等场景判断</Text>
    <View style={styles.buttons}>
      <Button
        size="base"
        bgColor="#0A75EE19"
        disabled={loading}
        style={[styles.button, styles.cancel]}
        textStyle={styles.cancelText}
        onPress={hide}
      >
        取消
      </Button>
      <Button type="primary" size="base" disabled={loading} loading={loading} style={styles.button} onPress={onConfirm}>
        确定
      </Button>
    </View>
  </DialogCard>
)

const styles = StyleSheet.create({
  picture: { width: 40, height: 40, marginVertical: 12 },
  text: { fontSize: 14, lineHeight: 20, color: Colors.txtLight, textAlign: 'center' },
  buttons: { width: Dimension.deviceW - 96, flexDirection: 'row', gap: 8, marginTop: 20 },
  button: { flex: 1, height: 40, marginBottom: 0, borderRadius: 4 },
  cancel: { borderWidth: 0 },
  cancelText: { color: Colors.blue },
})
