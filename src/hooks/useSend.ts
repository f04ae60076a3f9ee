import { useNavigation } from '@react-navigation/native'
import { useCallback, useRef, useState } from 'react'
import { useActionSheet } from '@/components/dialog/useActionSheet'
import { LONG, SHORT, type ToastHintType, useToast } from '@/components/dialog/useToast'
import { stores } from '@/store/stores'
import { events } from '@/utils/events'
import { CANCELED, reasonOf, UNCERTAIN } from '@/utils/failures'
import { useWorkspace } from '@/workspace/useWorkspace'
import { useEvent } from './useEvent'
import { noteSent } from './useSentMeanwhile'

const CUT_OFF = '您已退出登录，刚才的操作可能未完成，请登录后核对'

type Press<Input extends unknown[]> = (...input: Input) => Promise<unknown>

/**
 * For whatever a press sends to the platform. What the screens below it show may be out of date then: they load it anew
 * when the user comes back.
 *
 *     const [sending, confirm] = useSend(async () => {
 *       await approve({ id })
 *       toast('已确认', SHORT, 'success')
 *       goBack()
 *     })
 *     <Button loading={sending} onPress={confirm}>确认</Button>
 */
export const useSend = <Input extends unknown[]>(send: Press<Input>, duration?: number, hintType?: ToastHintType) =>
  usePress(
    (...input: Input) => {
      noteSent()
      return send(...input)
    },
    duration,
    hintType,
  )

/**
 * For whatever a press sets going, also where it changes nothing on the platform, such as a form to open or a file to
 * save: a second press is refused until the first has settled, and while the screen is giving way to another. A failure is
 * told in its own words, and nothing is sent again by itself. Where the answer is lost to a call that adds something, the
 * next press asks first.
 */
export function usePress<Input extends unknown[]>(send: Press<Input>, duration = SHORT, hintType?: ToastHintType) {
  const workspace = useWorkspace().id
  const navigation = useNavigation()
  const toast = useToast()
  const { showActionSheetWithOptions } = useActionSheet()
  const underWay = useRef(false)
  const mayBeThere = useRef(false)
  const [sending, setSending] = useState(false)

  const release = () => {
    underWay.current = false
    setSending(false)
  }

  const press = useEvent(async (...input: Input) => {
    if (underWay.current) return
    if (mayBeThere.current) {
      showActionSheetWithOptions({ title: UNCERTAIN, options: ['再次提交', '取消'], cancelButtonIndex: 1 }, (index) => {
        if (index !== 0) return
        mayBeThere.current = false
        void press(...input)
      })
      return
    }
    underWay.current = true
    setSending(true)
    const wasInFront = navigation.isFocused()
    try {
      await send(...input)
    } catch (error) {
      mayBeThere.current = error === UNCERTAIN
      // The list to which the user has gone back may lack it.
      if (mayBeThere.current && !navigation.isFocused()) events.emit('savedLate')
      // Whatever takes several calls may have ended between them.
      const loggedOut = error === CANCELED && !stores[workspace].getState().accessToken
      toast(loggedOut ? CUT_OFF : reasonOf(error), loggedOut ? LONG : duration, hintType)
    }
    if (!wasInFront || navigation.isFocused()) return release()
    // The user may come back to a screen that he has left by this press.
    const unsubscribe = navigation.addListener('focus', () => {
      unsubscribe()
      release()
    })
  })
  /** For a form that begins anew: what it sent before is no matter then. */
  const forget = useCallback(() => {
    mayBeThere.current = false
  }, [])
  return [sending, press, forget] as const
}
