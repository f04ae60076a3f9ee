import { useState } from 'react'
import { Image, Pressable, StyleSheet, View } from 'react-native'
import edit from '@/assets/img/pickers/edit.png'
import { InputModal } from '@/components/dialog/InputModal'
import { Text } from '@/components/text/Text'
import { Colors, Dimension, FIGURE_FONT } from '@/theme'
import { isNumber, shiftPoint, splitValueByReg3 } from '@/utils/number'

interface Props {
  /** 元, as typed; empty at first. */
  amount: string
  onChange: (amount: string) => void
}

/** The quota, to be typed in a window of its own. */
export function AmountCard({ amount, onChange }: Props) {
  const [typing, setTyping] = useState(false)
  const close = () => setTyping(false)
  return (
    <View style={styles.card}>
      <Text style={styles.prompt}>请输入贷款批复额度</Text>
      <Pressable role="button" aria-label="请输入金额" style={styles.field} onPress={() => setTyping(true)}>
        <Text style={styles.sign}>¥</Text>
        {amount ? (
          <>
            <Text numberOfLines={1} adjustsFontSizeToFit style={styles.amount}>
              {isNumber(amount) ? splitValueByReg3(amount) : amount}
            </Text>
            <Image source={edit} fadeDuration={0} style={styles.edit} />
          </>
        ) : (
          <Text style={styles.placeholder}>请输入金额</Text>
        )}
      </Pressable>
      <View style={styles.line}>
        <Text style={styles.label}>批复额度</Text>
        <Text style={styles.label}>{`${amount && shiftPoint(amount, -4)} 万元`}</Text>
      </View>
      <InputModal
        visible={typing}
        title="请输入金额"
        textInputPorps={{ value: amount, keyboardType: 'numeric' }}
        onClose={close}
        onRequestClose={close}
        onContinue={(text) => {
          onChange(text)
          close()
        }}
      />
    </View>
  )
}

const styles = StyleSheet.create({
  card: { gap: 16, padding: 16, borderRadius: Dimension.radiusBase, backgroundColor: Colors.white },
  prompt: { fontSize: 16, lineHeight: 22, fontWeight: 'bold', color: Colors.txtDark, textAlign: 'center' },
  field: {
    flexDirection: 'row',
    alignItems: 'center',
    minHeight: 56,
    borderBottomWidth: StyleSheet.hairlineWidth,
    borderBottomColor: '#D5D5D5',
  },
  sign: { width: 24, fontSize: 20, color: Colors.blue },
  amount: { flex: 1, fontFamily: FIGURE_FONT, fontSize: 30, color: Colors.blue, textAlign: 'center' },
  placeholder: { flex: 1, marginRight: 24, fontSize: 18, color: Colors.txtHint, textAlign: 'center' },
  edit: { width: 16, height: 16, marginLeft: 8 },
  line: { flexDirection: 'row', justifyContent: 'space-between', gap: 12 },
  label: { flexShrink: 1, fontSize: 14, lineHeight: 20, color: '#666666' },
})
