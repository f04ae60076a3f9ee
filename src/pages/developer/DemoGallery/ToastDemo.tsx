import { useState } from 'react'
import { ScrollView, StyleSheet, View } from 'react-native'
import { Button } from '@/components/basic/Button'
import { Modal } from '@/components/dialog/Modal'
import { useLoading } from '@/components/dialog/useLoading'
import { LONG, SHORT, useToast } from '@/components/dialog/useToast'
import { Colors } from '@/theme'
import { ToastDemoModalContent } from './ToastDemoModalContent'
import { useTestLogin } from './useTestLogin'

const hintTypes = ['success', 'warning', 'error'] as const

export default function ToastDemo() {
  const toast = useToast()
  const [, closeLoading] = useLoading()
  const testLogin = useTestLogin()
  const [open, setOpen] = useState(false)
  const close = () => setOpen(false)

  const several = () => {
    for (const text of ['多个toast', '自动执行01', '自动执行02']) toast(text, SHORT)
  }

  async function login() {
    if (await testLogin()) return
    toast('hello', SHORT)
    closeLoading()
  }

  return (
    <ScrollView>
      <View style={styles.block}>
        <Button type="primary" onPress={() => toast('测试一下', LONG)}>
          long toast
        </Button>
        <Button type="primary" onPress={() => toast('测试一下', SHORT)}>
          short toast
        </Button>
        <Button type="primary" onPress={() => toast('', SHORT)}>
          empty toast
        </Button>
        <Button type="primary" onPress={() => toast('abc'.repeat(31), SHORT)}>
          abc toast
        </Button>
        <Button onPress={several}>多个toast</Button>
        <Button type="primary" onPress={login}>
          test close loading
        </Button>
        {hintTypes.map((hintType) => (
          <Button key={hintType} type="primary" onPress={() => toast('测试', SHORT, hintType)}>
            {`${hintType} toast`}
          </Button>
        ))}
      </View>
      <Button onPress={() => setOpen(true)}>Open Modal</Button>
      <Modal visible={open} onRequestClose={close} style={styles.atBottom}>
        <ToastDemoModalContent onClose={close} />
      </Modal>
    </ScrollView>
  )
}

const styles = StyleSheet.create({
  block: { marginBottom: 16, padding: 16, backgroundColor: Colors.white },
  atBottom: { justifyContent: 'flex-end' },
})
