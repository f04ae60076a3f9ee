import { useEffect, useEffectEvent, useMemo, useState } from 'react'
import { ScrollView, StyleSheet, View } from 'react-native'
import { AboveKeyboard } from '@/components/page/AboveKeyboard'
import { RetryButton } from '@/components/page/RetryButton'
import { Text } from '@/components/text/Text'
import { useLoad } from '@/hooks/useLoad'
import { useParams } from '@/hooks/useParams'
import { useTaskOptions } from '@/hooks/useTaskOptions'
import type { ChoosableDevice } from '@/services/endpoints/tasks.records'
import { useApi } from '@/services/useApi'
import { Colors } from '@/theme'
import { TASK_TYPE_ENUM } from '@/utils/codes/task'
import { getMoment } from '@/utils/dates'
import { entriesOf } from '@/utils/entriesOf'
import { useWorkspace } from '@/workspace/useWorkspace'
import { ProcessUserPicker } from '../form/ProcessUserPicker'
import { PushMethodsPicker } from '../form/PushMethodsPicker'
import { RemarkWithPictures } from '../form/RemarkWithPictures'
import { TaskFormItem } from '../form/TaskFormItem'
import { TaskHeading } from '../form/TaskHeading'
import { TaskObjects } from '../form/TaskObjects'
import { TaskSelect } from '../form/TaskSelect'
import { ImportanceLevelOptions, PlantFinishedTime, TASK_ORIGIN } from '../form/taskCodes'
import {
  choosesObjects,
  devicesChosen,
  isMadeOfAlarms,
  isMadeOfWarning,
  newTask,
  type SetTaskForm,
  type TaskFormState,
} from '../form/taskForm'
import { useWarning } from '../form/useWarning'
import { type KeyPath, withValueAt } from '../form/withValueAt'
import { ProcessorRecord } from '../records/ProcessorRecord'
import { ProcessingRecord } from '../TypedTaskDetail/ProcessingRecord'
import { hasRecord } from './changes'
import { ofType, withImportance } from './choices'
import { StationRows } from './StationRows'
import { TaskButtons } from './TaskButtons'
import { partIn } from './taskPart'
import { useDailyFigures } from './useDailyFigures'

const PLANNED = 30

/** The form of one task, as it was opened. */
export function TaskForm({ opened }: { opened: TaskFormState }) {
  const { editType, isStation } = useParams<'TodoEditor'>()
  const rules = useWorkspace().tasks.editor
  const [form, setForm] = useState(opened)
  const devices = useDevices(form, setForm)
  const retryFigures = useDailyFigures(form, setForm)

  const isNew = editType === 'add'
  const isSaved = form.id !== undefined
  const isFromPlatform = isMadeOfAlarms(form) || isMadeOfWarning(form)
  const part = partIn(form)
  const write = (change: Partial<TaskFormState>) => setForm((last) => ({ ...last, ...change }))
  const writeAt = (path: KeyPath, value: unknown) => setForm((last) => withValueAt(last, path, value))

  const { taskType, taskSource } = form
  const isPlanned = rules.hasTypedRecords && taskSource === PLANNED
  const isDailyReport = taskType === TASK_TYPE_ENUM.OPERATION_DAILY
  const namesObjects = taskType === '' || rules.typesWithObjects.includes(taskType)
  const types = useTaskOptions()

  return (
    <AboveKeyboard>
      {isSaved ? <TaskHeading task={form} /> : null}
      <ScrollView keyboardShouldPersistTaps="handled" nestedScrollEnabled contentContainerStyle={styles.form}>
        {isSaved ? null : (
          <TaskSelect
            label="任务类型"
            options={types}
            value={taskType}
            editable={isNew && !isFromPlatform}
            onChange={(type) => setForm((last) => ofType(last, Number(type), rules))}
          />
        )}
        <StationRows resultData={form} setResultData={setForm} locked={!isNew || isFromPlatform} />
        {form.stationId && namesObjects ? (
          <TaskObjects
            resultData={form}
            setResultData={setForm}
            stationId={form.stationId}
            isStation={isStation}
            required={rules.typesNeedingObjects.includes(Number(taskType))}
            {...devices}
          />
        ) : null}
        <ProcessUserPicker resultData={form} setResultData={setForm} stationId={form.stationId} />
        <TaskSelect
          label="重要等级"
          options={ImportanceLevelOptions}
          value={form.importanceLevel}
          editable={!isPlanned || opened.importanceLevel === newTask.importanceLevel}
          onChange={(level) => setForm((last) => withImportance(last, level))}
        />
        {isPlanned && isDailyReport ? (
          <LockedRow label="计划完成时间" required text={getMoment(form.plannedCompletionTime, 'YYYY.MM.DD HH:mm')} />
        ) : (
          <TaskSelect
            label="计划完成时间"
            options={PlantFinishedTime}
            value={form.plannedCompletionTimeType}
            onChange={(plannedCompletionTimeType) => write({ plannedCompletionTimeType })}
          />
        )}
        {isSaved ? (
          <>
            <LockedRow label="发起人" required text={form.initiateUserName} />
            <LockedRow label="发起时间" text={form.initiateTime} />
            {part.seesReceipt ? <LockedRow label="接收时间" text={form.receivingTime} /> : null}
            <LockedRow label="任务来源" text={TASK_ORIGIN.find(({ value }) => value === taskSource)?.label} />
          </>
        ) : null}
        {!isSaved || rules.hasTypedRecords ? (
          <PushMethodsPicker
            resultData={form}
            setResultData={setForm}
            editable={!isSaved || Boolean(part.completes && part.deletes)}
          />
        ) : null}
        {isDailyReport ? null : (
          <RemarkWithPictures
            label="发起人备注"
            text={form.initiateRemark}
            onTextChange={(initiateRemark) => write({ initiateRemark })}
            files={form.initiateFiles}
            setFiles={(files) => writeAt('initiateFiles', files)}
            editable={part.describes ?? false}
          />
        )}
        {retryFigures ? <RetryButton onPress={retryFigures} style={styles.retry} /> : null}
        {part.completes || form.keepsRecord || isDailyReport ? (
          <ProcessorRecord value={form} onChange={writeAt} />
        ) : hasRecord(form) ? (
          <View style={styles.record}>
            <ProcessingRecord value={form} />
          </View>
        ) : null}
      </ScrollView>
      <TaskButtons form={form} setForm={setForm} part={part} />
    </AboveKeyboard>
  )
}

/** What the task's place has, to choose from. A repair at a new place begins with all that have an alarm. */
function useDevices(form: TaskFormState, setForm: SetTaskForm) {
  const { stationId } = form
  const mayChoose = choosesObjects(form) && !isMadeOfAlarms(form)
  const [{ data, loading, error }, load] = useLoad(
    useApi().todo.stationDevices,
    stationId && mayChoose ? { stationId } : null,
    useWarning(),
  )
  const devices = useMemo(() => data && entriesOf(data.data?.devices), [data])

  const chooseFaulty = useEffectEvent((known: readonly ChoosableDevice[]) => {
    if (form.normToDoCreateReq || form.taskType !== TASK_TYPE_ENUM.TROUBLE_SHOOTING) return
    const faulty = known.filter(({ deviceAlarmInfoList }) => entriesOf(deviceAlarmInfoList).length > 0)
    const ids = faulty.map(({ deviceId }) => deviceId)
    setForm((last) => ({ ...last, ...devicesChosen(stationId, ids) }))
  })
  useEffect(() => {
    if (devices) chooseFaulty(devices)
  }, [devices])

  return { devices, loading, onRetry: error && !data ? load : undefined }
}

const LockedRow = ({ label, text, required }: { label: string; text?: string; required?: boolean }) => (
  <TaskFormItem label={label} required={required}>
    <Text style={styles.locked}>{text}</Text>
  </TaskFormItem>
)

const styles = StyleSheet.create({
  form: { padding: 16 },
  record: { gap: 16 },
  retry: { alignSelf: 'center', marginBottom: 16 },
  locked: { paddingVertical: 15, paddingHorizontal: 16, fontSize: 14, lineHeight: 20, color: Colors.txtDesc },
})
