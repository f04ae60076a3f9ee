import { useFocusEffect } from '@react-navigation/native'
import { useCallback, useState } from 'react'
import { useSend } from '@/hooks/useSend'
import { appStorage } from '@/store/appStorage'
import { SYSTEM_PUSH_ENABLED } from '@/utils/constants'
import { PushSection } from './PushSection'

const key = SYSTEM_PUSH_ENABLED

const save = (on: boolean) => (on ? appStorage.save({ key, data: true }) : appStorage.remove({ key }))

/** One choice for all alarms, kept on this phone. */
export function PhoneSwitch() {
  const [on, setOn] = useState(false)
  useFocusEffect(
    useCallback(() => {
      appStorage.load<boolean>({ key }).then(setOn, () => setOn(false))
    }, []),
  )

  const [, change] = useSend(async (value: boolean) => {
    setOn(value)
    try {
      await save(value)
    } catch (error) {
      console.warn('The choice is not stored:', error)
      setOn(!value)
      throw '设置保存失败，请重试'
    }
  })
  return <PushSection title="告警通知" value={on} onValueChange={change} />
}
