import { useState } from 'react'
import { Image, Pressable, StyleSheet, View } from 'react-native'
import edit from '@/assets/img/pickers/edit.png'
import { InputModal } from '@/components/dialog/InputModal'
import { Text } from '@/components/text/Text'
import { Colors, Dimension, FIGURE_FONT } from '@/theme'
import { shiftPoint, splitValueByReg3 } from '@/utils/number'
import { isAmount } from './isAmount'

interface Props {
  /** 元, as typed; empty at first. */
  amount: string
  /** While the quota is on its way to the platform. */
  disabled: boolean
  onChange: (amount: string) => void
}

/** The quota, to be typed in a window of its own. */
export function AmountCard({ amount, disabled, onChange }: Props) {
  const [typing, setTyping] = useState(false)
  const [openings, setOpenings] = useState(0)
  const open = () => {
    setOpenings(openings + 1)
    setTyping(true)
  }
  const close = () => setTyping(false)
  const isWrong = amount !== '' && !isAmount(amount)
  return (
    <View style={styles.card}>
      <Text style={styles.prompt}>请输入贷款批复额度</Text>
      <Pressable role="button" aria-label="请输入金额" disabled={disabled} style={styles.field} onPress={open}>
        <Text style={styles.sign}>¥</Text>
        {amount ? (
          <>
            <Text numberOfLines={1} adjustsFontSizeToFit style={styles.amount}>
              {isWrong ? amount : splitValueByReg3(amount)}
            </Text>
            <Image source={edit} fadeDuration={0} style={styles.edit} />
          </>
        ) : (
          <Text style={styles.placeholder}>请输入金额</Text>
        )}
      </Pressable>
      <View style={styles.line}>
        <Text style={styles.label}>批复额度</Text>
        {isWrong ? (
          <Text style={[styles.label, styles.wrong]}>请输入正确的金额</Text>
        ) : (
          <Text style={styles.label}>{`${amount && shiftPoint(amount, -4)} 万元`}</Text>
        )}
      </View>
      <InputModal
        // Begins with the amount each time, whatever was typed and given up before.
        key={openings}
        visible={typing}
        title="请输入金额"
        textInputPorps={{ value: amount, keyboardType: 'numeric' }}
        onClose={close}
        onRequestClose={close}
        onContinue={(text) => {
          onChange(text.trim())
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
  wrong: { color: Colors.abnormalStatus },
})
