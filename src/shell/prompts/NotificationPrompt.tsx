import { useEffect, useState } from 'react'
import { ConfirmModel } from '@/components/dialog/ConfirmModel'
import { Modal } from '@/components/dialog/Modal'
import { useTurn } from '@/hooks/useTurn'
import { appState } from '@/platform/appState'
import { device } from '@/platform/deviceInfo'
import { notificationSettings } from '@/platform/notificationSettings'
import { appStorage } from '@/store/appStorage'
import { NOTIFICATIONS_OFFERED } from '@/utils/constants'

/** Whoever gets no notifications is asked once whether he wants them. */
async function isDue(): Promise<boolean> {
  const offered = await appStorage.load<boolean>({ key: NOTIFICATIONS_OFFERED }).catch(() => false)
  return !offered && !(await notificationSettings.check()) && appState.current() === 'active'
}

export function NotificationPrompt() {
  const [due, setDue] = useState(false)

  useEffect(() => {
    isDue().then(setDue, (error) => console.log('Nobody knows whether notifications are shown:', error))
    // The phone may ask the same by itself: then this waits for another start.
    return appState.onChange(() => setDue(false))
  }, [])

  const inTurn = useTurn(due)
  const close = () => {
    setDue(false)
    appStorage
      .save({ key: NOTIFICATIONS_OFFERED, data: true })
      .catch((error) => console.warn('The next start offers notifications again:', error))
  }
  const allow = () => {
    close()
    notificationSettings.open().catch((error) => console.warn('The settings do not open:', error))
  }
  return (
    // The question of the phone may come while this fades in: iOS leaves a window there that is gone before it stands.
    <Modal visible={inTurn} aria-label="通知" onRequestClose={close}>
      <ConfirmModel
        title={`“${device().appName}”想给您发送通知`}
        message="“通知”可能包括提醒、声音和图标标记。这些可在“设置”中配置。请问您是否允许？"
        cancelText="不允许"
        goBack={close}
        continueText="允许"
        onContinue={allow}
      />
    </Modal>
  )
}
