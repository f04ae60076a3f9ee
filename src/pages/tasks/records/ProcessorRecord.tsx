import type { ComponentType } from 'react'
import { TASK_TYPE_ENUM } from '@/utils/codes/task'
import { useWorkspace } from '@/workspace/useWorkspace'
import { RemarkWithPictures } from '../form/RemarkWithPictures'
import type { TaskFormState } from '../form/taskForm'
import type { KeyPath } from '../form/withValueAt'
import { CleaningRecordSection } from './CleaningRecordSection'
import { DailyReportSection } from './DailyReportSection'
import { FaultRepairSection } from './FaultRepairSection'
import { InspectionRecordSection } from './InspectionRecordSection'

export interface RecordSectionProps {
  /** The whole task. */
  value: TaskFormState
  /** Writes a value of the task, or what a function makes of the present one. */
  onChange: (path: KeyPath, value: unknown) => void
}

/** The records of the edition that has a form for each type of task, by that type. */
const sections: Readonly<Record<number, ComponentType<RecordSectionProps>>> = {
  [TASK_TYPE_ENUM.TROUBLE_SHOOTING]: FaultRepairSection,
  [TASK_TYPE_ENUM.REGULAR_CHECK]: InspectionRecordSection,
  [TASK_TYPE_ENUM.DEVICE_CLEAN]: CleaningRecordSection,
  [TASK_TYPE_ENUM.OPERATION_DAILY]: DailyReportSection,
}

/** What the processor writes of his work: a remark where the type of task has no form of its own. */
export function ProcessorRecord(props: RecordSectionProps) {
  const { hasTypedRecords } = useWorkspace().tasks.editor
  const Section = (hasTypedRecords && sections[Number(props.value.taskType)]) || ProcessorRemarkSection
  return <Section {...props} />
}

const ProcessorRemarkSection = ({ value, onChange }: RecordSectionProps) => (
  <RemarkWithPictures
    label="处理人备注"
    text={value.processRemark}
    onTextChange={(remark) => onChange('processRemark', remark)}
    files={value.processFiles}
    setFiles={(files) => onChange('processFiles', files)}
  />
)
