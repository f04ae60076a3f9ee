import { StyleSheet, View } from 'react-native'
import { Button } from '@/components/basic/Button'
import { TitleModal } from '@/components/dialog/TitleModal'
import { Text } from '@/components/text/Text'
import { Colors, Dimension, FIGURE_FONT } from '@/theme'
import { shiftPoint } from '@/utils/number'

interface Props {
  visible: boolean
  /** 元 */
  amount: string
  sending: boolean
  onClose: () => void
  onConfirm: () => void
}

/** Shows the quota once more before it is granted. */
export const ConfirmationSheet = ({ visible, amount, sending, onClose, onConfirm }: Props) => (
  <TitleModal visible={visible} title="批复额度确认" isSafeArea onClose={onClose}>
    <View style={styles.content}>
      <Text style={styles.lead}>您批复的额度为：</Text>
      <View style={styles.box}>
        <Text numberOfLines={1} adjustsFontSizeToFit style={styles.quota}>
          {shiftPoint(amount, -4)}
          <Text style={styles.unit}> 万元</Text>
        </Text>
      </View>
      <Button type="primary" loading={sending} style={styles.button} onPress={onConfirm}>
        确定
      </Button>
    </View>
  </TitleModal>
)

const styles = StyleSheet.create({
  content: { gap: 16, paddingHorizontal: 16 },
  lead: { fontSize: 16, lineHeight: 22, fontWeight: 'bold', color: Colors.txtDark },
  box: {
    height: 109,
    alignItems: 'center',
    justifyContent: 'center',
    paddingHorizontal: 16,
    borderRadius: Dimension.radiusBase,
    backgroundColor: '#F7FBFE',
  },
  quota: { fontFamily: FIGURE_FONT, fontSize: 32, color: Colors.txtDark },
  unit: { fontSize: 16, fontWeight: 'bold' },
  button: { borderRadius: Dimension.radiusBase },
})
