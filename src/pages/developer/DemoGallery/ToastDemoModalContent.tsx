import { StyleSheet, View } from 'react-native'
import { Button } from '@/components/basic/Button'
import { SHORT, useToast } from '@/components/dialog/useToast'
import { Colors } from '@/theme'
import { useTestLogin } from './useTestLogin'

export function ToastDemoModalContent({ onClose }: { onClose: () => void }) {
  const toast = useToast()
  const testLogin = useTestLogin()

  const login = async () => {
    if (!(await testLogin())) console.log('close modal loading')
  }

  return (
    <View style={styles.panel}>
      <Button onPress={onClose}>Hide Modal</Button>
      <Button type="primary" onPress={() => toast('hello', SHORT)}>
        Hello Toast
      </Button>
      <Button type="primary" onPress={login}>
        test close loading
      </Button>
    </View>
  )
}

const styles = StyleSheet.create({ panel: { width: '100%', height: 400, padding: 16, backgroundColor: Colors.white } })
