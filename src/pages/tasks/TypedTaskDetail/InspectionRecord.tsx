import { useState } from 'react'
import { GradientSectionTitle } from '@/components/basic/GradientSectionTitle'
import { FileTiles } from '@/components/media/FileTiles'
import { MISSING } from '@/utils/number'
import type { TaskFormState } from '../form/taskForm'
import { InspectionTabs } from '../records/InspectionTabs'
import { findingAt, inspectionStatuses, itemsOf } from '../records/inspectionItems'
import { TaskDetailCell, TaskDetailCells } from './TaskDetailCell'

/** What an inspection has found, item by item. */
export function InspectionRecord({ value }: { value: TaskFormState }) {
  const [selected, select] = useState('10')
  const { inspectionRecords, evaluation } = value.regularInspectionContent ?? {}
  const item = itemsOf(value).find(({ key }) => key === selected)
  const record = inspectionRecords?.[selected]
  const status = inspectionStatuses.find((each) => each.value === record?.status)
  return (
    <>
      <GradientSectionTitle label="巡检记录" />
      <InspectionTabs task={value} selected={selected} onSelect={select} />
      <TaskDetailCells>
        <TaskDetailCell label={item ? findingAt(item) : ''} value={status?.label ?? MISSING} />
        <TaskDetailCell label="异常说明" value={record?.description || MISSING} />
      </TaskDetailCells>
      {record?.fileList?.length ? <FileTiles files={record.fileList} size={68} gap={8} /> : null}
      <TaskDetailCell label="巡检评估" value={evaluation || MISSING} />
    </>
  )
}
