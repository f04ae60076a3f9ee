import { useNavigation } from '@react-navigation/native'
import { useEffect, useState } from 'react'
import { TipModal } from '@/components/dialog/TipModal'
import { PageContainer } from '@/components/page/PageContainer'
import { lockPortrait } from '@/platform/orientation'
import { useJpush } from '@/services/push/JpushProvider'
import { leaveSession } from '@/services/session'
import { Colors } from '@/theme'
import { SESSION_OVER } from '@/utils/failures'
import { useWorkspace } from '@/workspace/useWorkspace'

/** Tells over any screen that the session is no longer valid, and leads to the workspace's login page. */
export default function LoginModal() {
  const { id } = useWorkspace()
  const { deleteAlias } = useJpush()
  const navigation = useNavigation()
  const [shown, setShown] = useState(false)

  // biome-ignore lint/correctness/useExhaustiveDependencies: once, when the session has turned out to be over
  useEffect(() => {
    console.log('[ReloginModal] deleteAlias')
    deleteAlias()
    void leaveSession(id)
    const timer = setTimeout(() => setShown(true), 300)
    return () => clearTimeout(timer)
  }, [])

  const login = () => {
    lockPortrait()
    // The login page is drawn once the screen has turned.
    setTimeout(() => navigation.reset({ routes: [{ name: 'Login' }] }), 100)
  }

  return (
    <PageContainer headerShown={false} barStyle="light-content" backgroundColor={Colors.transparent}>
      <TipModal visible={shown} title="账号提示" desc={SESSION_OVER} buttonTitle="重新登录" onCancel={login} />
    </PageContainer>
  )
}
