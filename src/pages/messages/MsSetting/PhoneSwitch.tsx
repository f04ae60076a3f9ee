import { useFocusEffect } from '@react-navigation/native'
import { useCallback, useState } from 'react'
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

  const change = (value: boolean) => {
    setOn(value)
    save(value).catch((error) => console.warn('The choice is not stored:', error))
  }
  return <PushSection title="告警通知" value={on} onValueChange={change} />
}
