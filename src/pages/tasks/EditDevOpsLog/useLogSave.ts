import { StackActions, useNavigation } from '@react-navigation/native'
import { useRef, useState } from 'react'
import { useLoadingSign } from '@/components/dialog/useLoadingSign'
import { LONG, SHORT, useToast } from '@/components/dialog/useToast'
import { useGoBack } from '@/hooks/useGoBack'
import { useParams } from '@/hooks/useParams'
import { useSend } from '@/hooks/useSend'
import { useWhenInFront } from '@/hooks/useWhenInFront'
import { appendNewPictures, type HeldFile, UPLOAD } from '@/services/uploadFiles'
import { useApi } from '@/services/useApi'
import { useRequest } from '@/services/useRequest'
import { events } from '@/utils/events'
import { isUnanswered } from '@/utils/failures'
import { addition, change, isWhole, keptKeys, type LogForm } from './logForm'

const pause = (ms: number) => new Promise((resolve) => setTimeout(resolve, ms))

/**
 * Sends the record with its pictures in one piece, tells how that went and leaves the form; `leave` does so for a user who
 * doesn't wait.
 */
export function useLogSave() {
  const { type, id, images = [], pictureKeyList = [], from } = useParams<'EditDevOpsLog'>()
  const isNew = type === 'add'
  const navigation = useNavigation()
  const goBack = useGoBack()
  const whenInFront = useWhenInFront()
  const toast = useToast()
  const sign = useLoadingSign()
  const { devOpsLog } = useApi()
  const [, send] = useRequest(isNew ? devOpsLog.addSceneMaintain : devOpsLog.modifySceneMaintain)
  const [saved, setSaved] = useState(false)
  const mayBeSaved = useRef(false)
  const isLeft = useRef(false)

  const leave = () => {
    isLeft.current = true
    if (!mayBeSaved.current) return goBack()
    // Whatever lies between form and list shows the record as it was.
    if (from === 'om-duveraveri') {
      events.emit('RefreshMaintainLog')
      navigation.goBack()
      return
    }
    // It may be the list of one device.
    navigation.dispatch(StackActions.popTo('DevOpsLog', undefined, { merge: true }))
  }

  const [saving, save] = useSend(async (form: LogForm, pictures: readonly HeldFile[]) => {
    if (!isWhole(form)) return toast('请检查必填项', SHORT)
    sign.show()
    try {
      const body = new FormData()
      await appendNewPictures(body, 'pictureFiles', pictures)
      const record = isNew ? addition(form) : change(form, id, keptKeys(pictureKeyList, images, pictures))
      body.append('reqJson', JSON.stringify(record))
      const wasLost = mayBeSaved.current
      mayBeSaved.current = true
      await send(body, UPLOAD).catch((reason) => {
        mayBeSaved.current = wasLost || isUnanswered(reason)
        throw reason
      })
    } finally {
      sign.close()
    }
    setSaved(true)
    toast(isNew ? '提交成功' : '修改成功', LONG, 'success')
    if (navigation.isFocused()) {
      await pause(LONG)
      if (isLeft.current) return
    }
    whenInFront(leave)
  }, LONG)
  return { saving, saved, save, leave }
}
