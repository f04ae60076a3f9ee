import { useState } from 'react'
import { StyleSheet, View } from 'react-native'
import { Button } from '@/components/basic/Button'
import { Text } from '@/components/text/Text'
import { Colors } from '@/theme/index'
import { ConfirmModel } from './ConfirmModel'
import { Modal } from './Modal'

interface Question {
  title: string
  message: string
  onConfirm: () => void
  onCancel?: () => void
}

function Confirmation({ title, message, onConfirm, onCancel }: Question) {
  const [visible, setVisible] = useState(true)

  const cancel = () => {
    setVisible(false)
    onCancel?.()
  }
  const confirm = () => {
    onConfirm()
    setVisible(false)
  }
  const buttons = (
    <View style={styles.buttons}>
      <Button
        type="primary"
        size="base"
        bgColor="#0A75EE19"
        textStyle={styles.cancel}
        style={styles.button}
        onPress={cancel}
      >
        取消
      </Button>
      <Button type="primary" size="base" style={styles.button} onPress={confirm}>
        确定
      </Button>
    </View>
  )
  return (
    <Modal visible={visible} aria-label={title}>
      <ConfirmModel title={title} message={<Text style={styles.message}>{message}</Text>} footer={buttons} />
    </Modal>
  )
}

export const ModalHelper = {
  /** A question that is already open: its owner keeps the element, draws it, and drops it in both callbacks. */
  createModal: (question: Question) => <Confirmation {...question} />,
}

const styles = StyleSheet.create({
  message: {
    marginTop: 16,
    marginHorizontal: 24,
    fontSize: 14,
    lineHeight: 20,
    color: Colors.txtDesc,
    textAlign: 'center',
  },
  buttons: {
    alignSelf: 'stretch',
    flexDirection: 'row',
    gap: 12,
    marginTop: 4,
    marginBottom: 6,
    paddingHorizontal: 16,
  },
  button: { flex: 1 },
  cancel: { color: Colors.blue },
})
