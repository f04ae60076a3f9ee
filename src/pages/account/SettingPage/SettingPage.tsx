import { useState } from 'react'
import { Pressable, StyleSheet, View } from 'react-native'
import { Cell } from '@/components/basic/Cell'
import { CellGroup } from '@/components/basic/CellGroup'
import { ConfirmModel } from '@/components/dialog/ConfirmModel'
import { Modal } from '@/components/dialog/Modal'
import { PageContainer } from '@/components/page/PageContainer'
import { Text } from '@/components/text/Text'
import { useParams } from '@/hooks/useParams'
import { Colors, Dimension } from '@/theme'
import { useLogout } from './useLogout'

export interface SettingPageParams {
  /** The mobile number that the user logs in with. */
  phone?: string
}

const maskedAccount = (phone?: string) => (phone ? `+86 ${phone.slice(0, 3)}****${phone.slice(7, 11)}` : '')

export default function SettingPage() {
  const { phone } = useParams<'SettingPage'>()
  const [account] = useState(() => maskedAccount(phone))
  const [action, setAction] = useState<'注销' | '退出'>('退出')
  const [asking, setAsking] = useState(false)
  const logout = useLogout()

  const ask = (next: typeof action) => () => {
    setAction(next)
    setAsking(true)
  }
  const close = () => setAsking(false)

  return (
    <PageContainer title="设置" barStyle="dark-content" safeAreaShown>
      <CellGroup style={styles.cells}>
        <Cell title="登录账号" value={account} />
      </CellGroup>
      <View style={styles.actions}>
        <Pressable accessibilityRole="button" style={styles.button} onPress={ask('注销')}>
          <Text style={styles.buttonText}>注销当前账号</Text>
        </Pressable>
        <Pressable accessibilityRole="button" style={styles.button} onPress={ask('退出')}>
          <Text style={styles.buttonText}>退出当前账号</Text>
        </Pressable>
      </View>
      <Modal visible={asking} onRequestClose={close}>
        <ConfirmModel
          title="提示"
          message={`确定${action}当前账号吗?`}
          cancelText="取消"
          goBack={close}
          continueText="确定"
          onContinue={() => {
            close()
            void logout()
          }}
        />
      </Modal>
    </PageContainer>
  )
}

const styles = StyleSheet.create({
  cells: { margin: 16, borderRadius: Dimension.radiusBase },
  actions: { marginTop: 'auto', marginBottom: 24, gap: 12, alignItems: 'center' },
  button: {
    width: Dimension.deviceW - 32,
    height: 50,
    borderRadius: Dimension.radiusBase,
    backgroundColor: Colors.white,
    alignItems: 'center',
    justifyContent: 'center',
  },
  buttonText: { fontSize: 16, color: Colors.txtDark },
})
