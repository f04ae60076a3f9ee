import { useFocusEffect, useNavigation } from '@react-navigation/native'
import { useCallback, useRef, useState } from 'react'
import { Modal } from '@/components/dialog/Modal'
import { PageContainer } from '@/components/page/PageContainer'
import { Waiting } from '@/components/page/Waiting'
import { useLeaving } from '@/hooks/useLeaving'
import { useOnReturnToApp } from '@/hooks/useOnReturnToApp'
import { exitApp } from '@/platform/exitApp'
import { splash } from '@/platform/splash'
import { system } from '@/platform/system'
import { appStorage } from '@/store/appStorage'
import { AGREE_PRIVACY_POLICY } from '@/utils/constants'
import { events } from '@/utils/events'
import { useWorkspace } from '@/workspace/useWorkspace'
import { type AgreementType, ConsentCard } from '../consent/ConsentCard'
import { saveConsent } from '../consent/saveConsent'
import { checkSession } from './checkSession'
import { NoVerdict } from './NoVerdict'
import { takeCheck } from './sessionAhead'

const hideSplashSoon = () => setTimeout(splash.hide, 500)

/**
 * The first screen of a workspace, empty but for the question for the user's consent: it checks the stored session
 * and gives way to the tabs.
 */
export default function HHome() {
  const { id } = useWorkspace()
  const navigation = useNavigation()
  const [asking, setAsking] = useState(false)
  const [failure, setFailure] = useState('')
  const leaving = useLeaving()
  const started = useRef(false)

  const start = useCallback(async () => {
    if (started.current) return
    started.current = true
    setFailure('')
    const target = await (takeCheck() ?? checkSession(id, leaving))
    hideSplashSoon()
    if (leaving.aborted) return
    if (typeof target === 'object') return navigation.reset({ routes: [target] })
    started.current = false
    setFailure(target)
  }, [id, leaving, navigation])
  useOnReturnToApp(() => {
    if (failure) void start()
  })

  // Also when the user comes back from reading an agreement.
  useFocusEffect(
    useCallback(() => {
      if (system() === 'ios') {
        void start()
        return
      }
      appStorage.load({ key: AGREE_PRIVACY_POLICY }).then(start, () => {
        setAsking(true)
        hideSplashSoon()
      })
    }, [start]),
  )

  const read = (type: AgreementType) => {
    setAsking(false)
    navigation.navigate('PlatformAgreement', { type })
  }
  const refuse = () => {
    setAsking(false)
    exitApp()
  }
  const agree = async () => {
    events.emit('clearBadge')
    setAsking(false)
    await saveConsent().catch((error) => console.warn('The consent is not stored:', error))
    void start()
  }

  return (
    <PageContainer headerShown={false} barStyle="dark-content">
      {failure && <NoVerdict reason={failure} onRetry={start} onLogin={() => events.emit('reLanuch')} />}
      {!asking && !failure && <Waiting />}
      <Modal visible={asking}>
        <ConsentCard onOpen={read} onRefuse={refuse} onAgree={agree} />
      </Modal>
    </PageContainer>
  )
}
