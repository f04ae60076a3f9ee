import { useNavigation } from '@react-navigation/native'
import { useUnderLoading } from '@/components/dialog/useLoadingSign'
import { LONG, SHORT, useToast } from '@/components/dialog/useToast'
import { useCurrentLocation } from '@/hooks/useCurrentLocation'
import { useOnce } from '@/hooks/useOnce'
import { useSend } from '@/hooks/useSend'
import { useWhenInFront } from '@/hooks/useWhenInFront'
import type { MaintainTask } from '@/services/endpoints/tasks.records'
import type { HeldFile } from '@/services/uploadFiles'
import { useApi } from '@/services/useApi'
import { useRequest } from '@/services/useRequest'
import { taskStatus } from '@/utils/codes/taskStatus'
import { events } from '@/utils/events'
import { isUnanswered, isUncertain } from '@/utils/failures'
import { useWorkspace } from '@/workspace/useWorkspace'
import { type SetTaskForm, type TaskFormState, withFreshPictures } from '../form/taskForm'
import { isSameRecord, recordOf } from '../records/recordOf'
import { hasRecord, isSameId } from './changes'
import { createBody, updateBody } from './taskBodies'
import { partIn, stageOf } from './taskPart'
import { useIsTaken } from './useIsTaken'
import type { StoredTask } from './useStoredTask'
import { useTaskUpload } from './useTaskUpload'

/** Where the phone is, as "longitude,latitude"; nothing when it can't or may not tell. */
async function getLocationId(locate: ReturnType<typeof useCurrentLocation>) {
  try {
    const { longitude, latitude } = await locate()
    return `${longitude},${latitude}`
  } catch (error) {
    console.log('The task is saved without a place:', error)
    return undefined
  }
}

/** Why a form is not sent that others have overtaken. */
const overtaken = ({ taskStatus: status }: MaintainTask) =>
  stageOf(status) === 'done' ? '任务已完成，不能再修改' : '任务已有更新，请核对后再提交'

/** What a processor can do once his last step is taken. */
const nextButtons = { 接收: '完成', 完成: '确认', 确认: undefined } as const

/**
 * Sends the form and leaves the page; whatever goes wrong, the user keeps what he has written. Answers whether that is
 * under way, how far its pictures are, and the function that begins it.
 */
export function useTaskSave(form: TaskFormState, setForm: SetTaskForm, stored: StoredTask) {
  const navigation = useNavigation()
  const whenInFront = useWhenInFront()
  const toast = useToast()
  const underLoading = useUnderLoading()
  const rules = useWorkspace().tasks.editor
  const { maintainTask } = useApi()
  const [, create] = useRequest(maintainTask.maintainTask)
  const [, update] = useRequest(maintainTask.maintainTaskPut)
  const isTaken = useIsTaken(form)
  // An alarm or a warning that has become a task although the answer was lost is done.
  const createOnce = useOnce(isTaken, isUncertain)
  const [upload, uploaded] = useTaskUpload()
  const locate = useCurrentLocation()

  const { button, completes } = partIn(form)
  // Nothing names what a processor does with a task: sent again, it would be the next step.
  const moveOn = useOnce(async () => {
    const task = await stored.load()
    const now = partIn({ ...form, taskStatus: task?.taskStatus }).button
    return isSameId(task?.processUserId, form.processUserId) && now === nextButtons[button]
  })

  /** The addresses of stored pictures end after a while: the next try finds them at new ones. */
  const uploadOrRenew = async (files: readonly HeldFile[]) => {
    try {
      return await upload(files)
    } catch (reason) {
      await stored.load().then(
        (task) => task && setForm((last) => withFreshPictures(last, task)),
        (error) => console.log('The pictures keep their addresses:', error),
      )
      throw reason
    }
  }

  const send = async () => {
    const place = getLocationId(locate)
    const locationId = async () => (await place) ?? rules.noLocation
    if (form.id === undefined) {
      const initiateFiles = await upload(form.initiateFiles)
      const body = { ...createBody(form, rules), initiateFiles, locationId: await locationId() }
      await createOnce(async () => {
        // Pictures may have taken minutes, in which others are faster.
        if (await isTaken()) throw '已转待办，请勿重复提交'
        stored.noteSent()
        return create(body)
      })
      return '操作成功'
    }
    const { loginUserId, initiateUserId, processUserId } = form
    const isInitiator = loginUserId === initiateUserId
    const isProcessor = loginUserId === processUserId
    // Whoever does the task from now on goes on with what its processor has written.
    const leavesRecord = [form, stored.opened].some(hasRecord) && !isSameRecord(form, stored.opened)
    const files = {
      ...(isInitiator && { initiateFiles: await uploadOrRenew(form.initiateFiles) }),
      ...((completes || leavesRecord || (isProcessor && !isInitiator && !rules.hasTypedRecords)) &&
        (await recordOf(form, uploadOrRenew, rules.hasTypedRecords))),
    }
    const body = { ...updateBody(form, rules), ...files, locationId: await locationId() }
    // Only now: pictures may have taken minutes.
    const task = await stored.load()
    await moveOn(async () => {
      if (task && (stored.takeChanges(task) || stageOf(task.taskStatus) === 'done')) throw overtaken(task)
      stored.noteSent()
      try {
        return await update(body)
      } catch (reason) {
        if (!isUnanswered(reason)) void stored.loadAnew()
        throw reason
      }
    })
    if (isProcessor && form.taskStatus === taskStatus.pending) return '任务已接收'
    return completes ? '任务已完成' : '操作成功'
  }

  const [saving, save] = useSend(
    async () => {
      const done = await underLoading(send())
      if (!rules.hasTypedRecords) events.emit('RefreshMaintainLog')
      // What an earlier try has brought about is as it was sent then.
      if (stored.isEdited()) toast(`${done}，本次修改未生效`, LONG, 'warning')
      else toast(done, SHORT, 'success')
      whenInFront(navigation.goBack)
    },
    SHORT,
    'warning',
  )
  return { saving, uploaded, save }
}
