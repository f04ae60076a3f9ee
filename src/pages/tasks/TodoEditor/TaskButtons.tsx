import { useNavigation } from '@react-navigation/native'
import { type ReactNode, useState } from 'react'
import { StyleSheet, View } from 'react-native'
import { Button } from '@/components/basic/Button'
import { ModalHelper } from '@/components/dialog/ModalHelper'
import { TitleModal } from '@/components/dialog/TitleModal'
import { SHORT, useToast } from '@/components/dialog/useToast'
import { isGone } from '@/components/list/isGone'
import { FootBar, FootButton } from '@/components/page/FootBar'
import { Text } from '@/components/text/Text'
import { useOnce } from '@/hooks/useOnce'
import { useParams } from '@/hooks/useParams'
import { useReturnCount } from '@/hooks/useReturnCount'
import { useSend } from '@/hooks/useSend'
import { useUpdateEffect } from '@/hooks/useUpdateEffect'
import { useWhenInFront } from '@/hooks/useWhenInFront'
import { useApi } from '@/services/useApi'
import { useRequest } from '@/services/useRequest'
import { checkPermission } from '@/store/checkPermission'
import { Colors } from '@/theme'
import { isUnanswered } from '@/utils/failures'
import { useWorkspace } from '@/workspace/useWorkspace'
import { choosesObjects, isMadeOfAlarms, isMadeOfWarning, type SetTaskForm, type TaskFormState } from '../form/taskForm'
import { useFittingScreen } from '../form/useFittingScreen'
import { conditionsOf, tasksIn } from '../OmTasks/taskQuery'
import { checkRules } from './checkRules'
import { stageOf, type TaskPart } from './taskPart'
import { type StoredTask, useStoredTask } from './useStoredTask'
import { useTaskSave } from './useTaskSave'

interface Props {
  form: TaskFormState
  setForm: SetTaskForm
  part: TaskPart
}

/** What the viewer can do with the task now. */
export function TaskButtons({ form, setForm, part }: Props) {
  const { isProcessing = false, isStation } = useParams<'TodoEditor'>()
  const { savePermission, typesNeedingObjects, hasTypedRecords, stationPrompt } = useWorkspace().tasks.editor
  const toast = useToast()
  const stored = useStoredTask(form, setForm)
  const { saving, uploaded, save } = useTaskSave(form, setForm, stored)
  const [question, setQuestion] = useState<ReactNode>(null)

  // Others may have gone on with the task. Where something is written already, that is told when it is sent.
  const returns = useReturnCount()
  useUpdateEffect(() => {
    if (form.id !== undefined && form === stored.opened && !saving) void stored.loadAnew()
  }, [returns])
  // What was done stands on another screen.
  useFittingScreen(form === stored.opened && stageOf(form.taskStatus) === 'done' ? form : undefined)

  const press = () => {
    const ofAlarms = isMadeOfAlarms(form)
    const isNew = form.id === undefined
    // Who can't choose the objects is not kept from a task by their absence.
    const mayChoose = isNew ? Boolean(form.stationId) : choosesObjects(form, isStation)
    const needsObjects = mayChoose && typesNeedingObjects.includes(Number(form.taskType)) && !isMadeOfWarning(form)
    const check = (isTodo: boolean) =>
      checkRules(isTodo, ofAlarms, needsObjects && !form.maintainTaskDeviceInfos?.length, form)
    // A new task has to be whole, whatever it was opened for.
    const fault = check(isProcessing) ?? (isNew ? check(false) : null)
    if (fault) return toast(fault, SHORT, 'warning')
    // A linked company brings its processor along, before there is a place.
    if (isNew && !form.stationId) return toast(form.projectId ? '请选择系统' : stationPrompt, SHORT, 'warning')
    if (!part.completes || !hasTypedRecords) return save()
    const close = () => setQuestion(null)
    setQuestion(
      ModalHelper.createModal({
        title: '提示',
        message: '提交后不支持修改，请确认内容是否填写完整。',
        onConfirm: () => {
          close()
          void save()
        },
        onCancel: close,
      }),
    )
  }

  const maySave = !savePermission || checkPermission(savePermission)
  if (!maySave && !part.deletes) return null
  return (
    <FootBar>
      {part.deletes ? <DeleteButton task={form} stored={stored} disabled={saving} /> : null}
      {maySave ? (
        <FootButton type="primary" loading={saving} onPress={press}>
          {uploaded === undefined ? part.button : `图片已上传${Math.floor(100 * uploaded)}%`}
        </FootButton>
      ) : null}
      {question}
    </FootBar>
  )
}

interface DeleteProps {
  task: TaskFormState
  stored: StoredTask
  disabled: boolean
}

function DeleteButton({ task: { id, taskType }, stored, disabled }: DeleteProps) {
  const toast = useToast()
  const navigation = useNavigation()
  const whenInFront = useWhenInFront()
  const { maintainTask } = useApi()
  const [, deleteTask] = useRequest(maintainTask.delete)
  const [, getTasks] = useRequest(maintainTask.index)
  const deleteOnce = useOnce(async () => {
    const queryConditions = conditionsOf({ ...tasksIn([]), taskType: [Number(taskType)] })
    const { data } = await getTasks({ current: 1, size: -1, orders: [], queryConditions })
    return isGone(id, data)
  })
  const [isAsking, setIsAsking] = useState(false)
  const close = () => setIsAsking(false)
  const [deleting, confirm] = useSend(async () => {
    await deleteOnce(async () => {
      const task = await stored.load()
      if (task && stageOf(task.taskStatus) === 'done') throw '任务已完成，不能删除'
      return deleteTask({ taskId: id })
    }).catch((reason) => {
      if (!isUnanswered(reason)) void stored.loadAnew()
      throw reason
    })
    close()
    toast('删除成功', SHORT)
    whenInFront(navigation.goBack)
  })
  return (
    <>
      <FootButton disabled={disabled} onPress={() => setIsAsking(true)}>
        删除
      </FootButton>
      <TitleModal
        visible={isAsking}
        title="提示"
        position="center"
        isSafeArea
        onClose={close}
        modalStyle={styles.dialog}
      >
        <Text style={styles.warning}>删除后处理人将无法更新此任务状态，请谨慎操作。</Text>
        <View style={styles.confirm}>
          <Button type="primary" loading={deleting} style={styles.confirmButton} onPress={confirm}>
            确认删除
          </Button>
        </View>
      </TitleModal>
    </>
  )
}

const styles = StyleSheet.create({
  dialog: { width: 311, borderRadius: 12 },
  warning: { marginHorizontal: 24, fontSize: 14, lineHeight: 20, color: Colors.txtLight, textAlign: 'center' },
  confirm: { padding: 16, paddingTop: 24 },
  confirmButton: { borderRadius: 8 },
})
