import { useState } from 'react'
import { StyleSheet, View } from 'react-native'
import { Button } from '@/components/basic/Button'
import { Modal } from '@/components/dialog/Modal'
import { LONG, useToast } from '@/components/dialog/useToast'

export default function ModalDemo() {
  const toast = useToast()
  const [open, setOpen] = useState(false)
  const close = () => setOpen(false)
  return (
    <View style={styles.page}>
      <Button type="primary" onPress={() => setOpen(true)}>
        打开modal
      </Button>
      <Modal visible={open} onRequestClose={close}>
        <Button type="primary" onPress={close}>
          关闭modal
        </Button>
        <Button type="primary" onPress={() => toast('test', LONG, 'warning')}>
          toast
        </Button>
      </Modal>
    </View>
  )
}

const styles = StyleSheet.create({ page: { flex: 1, justifyContent: 'center' } })
