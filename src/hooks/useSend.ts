import { useNavigation } from '@react-navigation/native'
import { useRef, useState } from 'react'
import { SHORT, useToast } from '@/components/dialog/useToast'
import { reasonOf } from '@/utils/failures'
import { useEvent } from './useEvent'

/**
 * For whatever a press sends to the platform: a second press is refused until the first has settled, and while the
 * screen is giving way to another. A failure is told in its own words, and nothing is sent again by itself.
 *
 *     const [sending, confirm] = useSend(async () => {
 *       await approve({ id })
 *       toast('已确认', SHORT, 'success')
 *       goBack()
 *     })
 *     <Button loading={sending} onPress={confirm}>确认</Button>
 */
export function useSend<Input extends unknown[]>(send: (...input: Input) => Promise<unknown>, duration = SHORT) {
  const navigation = useNavigation()
  const toast = useToast()
  const underWay = useRef(false)
  const [sending, setSending] = useState(false)

  const release = () => {
    underWay.current = false
    setSending(false)
  }

  const press = useEvent(async (...input: Input) => {
    if (underWay.current) return
    underWay.current = true
    setSending(true)
    const wasInFront = navigation.isFocused()
    try {
      await send(...input)
    } catch (error) {
      toast(reasonOf(error), duration)
    }
    if (!wasInFront || navigation.isFocused()) return release()
    // The user may come back to a screen that he has left by this press.
    const unsubscribe = navigation.addListener('focus', () => {
      unsubscribe()
      release()
    })
  })
  return [sending, press] as const
}
