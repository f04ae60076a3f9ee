import dayjs from 'dayjs'
import { GradientSectionTitle } from '@/components/basic/GradientSectionTitle'
import type { TaskFormState } from '../form/taskForm'
import { cleaningMethods } from '../records/cleaningMethods'
import { PhotoGroupList } from './PhotoGroupList'
import { TaskDetailCell, TaskDetailCells } from './TaskDetailCell'

/** When and how a station was cleaned. */
export function CleaningRecord({ value }: { value: TaskFormState }) {
  const { powerStationCleaningContent: record = {} } = value
  const method = cleaningMethods.find((each) => each.value === record.cleaningMethod)
  return (
    <>
      <GradientSectionTitle label="清洗记录" />
      <TaskDetailCells>
        <TaskDetailCell
          side="left"
          label="清洗时间"
          value={`${day(record.cleaningStartTime)}~${day(record.cleaningEndTime)}`}
        />
        <TaskDetailCell side="right" label="清洗方式" value={method?.label} />
        <TaskDetailCell label="清洗进程记录" value={record.cleaningProcessRecord} />
        <TaskDetailCell label="问题记录" value={record.problemRecord} />
        <TaskDetailCell label="清洗照片">
          <PhotoGroupList value={record.cleaningGroupInfos} direction="horizontal" typeText="清洗" />
        </TaskDetailCell>
      </TaskDetailCells>
    </>
  )
}

const day = (moment?: string) => (moment ? dayjs(moment).format('YYYY-MM-DD') : '')
