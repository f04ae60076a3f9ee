import { useState } from 'react'
import { StyleSheet, View } from 'react-native'
import { Button } from '@/components/basic/Button'
import { TitleModal } from '@/components/dialog/TitleModal'
import { SHORT } from '@/components/dialog/useToast'
import { CountedTextArea } from '@/components/form/CountedTextArea'
import { Form } from '@/components/form/Form'
import { Text } from '@/components/text/Text'
import { useSend } from '@/hooks/useSend'
import { Colors, Dimension } from '@/theme'

interface Props {
  visible: boolean
  question: string
  /** Tells which alarms go: the window may cover them. */
  subject: string
  /** What stands in the box at first; without it the user has to write something. */
  remark?: string
  onClose: () => void
  /** The dialog stays with its remark when this fails. */
  onRelieve: (remark: string) => Promise<unknown>
}

/** Asks for a remark and relieves alarms. */
export function RelieveModal({ visible, question, subject, remark: proposal, onClose, onRelieve }: Props) {
  // It stays while a notification covers the window, and while that fades. Each opening begins anew.
  const [written, write] = useState<string>()
  const remark = written ?? proposal ?? ''
  const [sending, confirm] = useSend(() => onRelieve(remark), SHORT, 'warning')
  const close = () => sending || onClose()
  const [wasVisible, setVisible] = useState(visible)
  if (visible !== wasVisible) {
    setVisible(visible)
    if (visible) write(undefined)
  }
  return (
    <TitleModal title="提示" position="center" isSafeArea visible={visible} onClose={close} modalStyle={styles.card}>
      <Form>
        <Text style={styles.question}>{question}</Text>
        <Text style={styles.subject}>{subject}</Text>
        <CountedTextArea
          placeholder="请输入备注"
          aria-label="备注"
          maxLength={100}
          value={remark}
          onChangeText={write}
          containerStyle={styles.box}
          wordsNumberStyle={styles.counter}
        />
        <View style={styles.buttons}>
          <Button
            size="base"
            bgColor="rgba(10, 117, 238, 0.1)"
            style={[styles.button, styles.cancel]}
            textStyle={styles.cancelText}
            onPress={close}
          >
            取消
          </Button>
          <Button
            type="primary"
            size="base"
            style={styles.button}
            disabled={proposal === undefined && remark === ''}
            loading={sending}
            onPress={confirm}
          >
            确定
          </Button>
        </View>
      </Form>
    </TitleModal>
  )
}

const styles = StyleSheet.create({
  card: { width: Dimension.deviceW - 64, borderRadius: 8 },
  question: { fontSize: 14, lineHeight: 20, color: Colors.txtLight, textAlign: 'center' },
  subject: {
    marginTop: 4,
    marginHorizontal: 24,
    fontSize: 14,
    lineHeight: 20,
    color: Colors.txtDark,
    textAlign: 'center',
  },
  box: {
    marginHorizontal: 24,
    marginVertical: 20,
    padding: 12,
    borderWidth: 1,
    borderColor: 'rgba(151, 151, 151, 0.32)',
    backgroundColor: Colors.white,
  },
  counter: { color: 'rgba(208, 208, 208, 1)' },
  buttons: { flexDirection: 'row', gap: 8, marginHorizontal: 24, marginBottom: 24 },
  button: { flex: 1, marginBottom: 0 },
  cancel: { borderWidth: 0 },
  cancelText: { color: Colors.blue },
})
