import type { ComponentType } from 'react'
import { FileTiles } from '@/components/media/FileTiles'
import { TASK_TYPE_ENUM } from '@/utils/codes/task'
import { useWorkspace } from '@/workspace/useWorkspace'
import type { TaskFormState } from '../form/taskForm'
import { CleaningRecord } from './CleaningRecord'
import { FaultRepairRecord } from './FaultRepairRecord'
import { InspectionRecord } from './InspectionRecord'
import { TaskDetailCell } from './TaskDetailCell'

type Record = ComponentType<{ value: TaskFormState }>

const records: Readonly<{ [type: number]: Record }> = {
  [TASK_TYPE_ENUM.TROUBLE_SHOOTING]: FaultRepairRecord,
  [TASK_TYPE_ENUM.REGULAR_CHECK]: InspectionRecord,
  [TASK_TYPE_ENUM.DEVICE_CLEAN]: CleaningRecord,
}

/** What the processor has written of his work. */
export function ProcessingRecord({ value }: { value: TaskFormState }) {
  const { hasTypedRecords } = useWorkspace().tasks.editor
  const Record = (hasTypedRecords && records[Number(value.taskType)]) || ProcessorRemark
  return <Record value={value} />
}

const ProcessorRemark: Record = ({ value: { processRemark, processFiles } }) => (
  <>
    <TaskDetailCell label="处理人备注：" value={processRemark} />
    {processFiles.length > 0 ? <FileTiles files={processFiles} size={68} /> : null}
  </>
)
