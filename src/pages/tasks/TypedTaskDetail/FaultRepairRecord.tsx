import { GradientSectionTitle } from '@/components/basic/GradientSectionTitle'
import { MISSING } from '@/utils/number'
import type { TaskFormState } from '../form/taskForm'
import { PhotoGroupList } from './PhotoGroupList'
import { TaskDetailCell, TaskDetailCells } from './TaskDetailCell'

/** What was broken and how it was mended. */
export function FaultRepairRecord({ value }: { value: TaskFormState }) {
  const { faultRepairContent: record = {} } = value
  return (
    <>
      <GradientSectionTitle label="故障描述" />
      <TaskDetailCells>
        <TaskDetailCell label="故障描述" value={record.faultDescription || MISSING} />
        <TaskDetailCell label="处理照片">
          <PhotoGroupList value={record.faultRepairGroupInfos} />
        </TaskDetailCell>
        <TaskDetailCell label="处理措施" value={record.solution || MISSING} />
      </TaskDetailCells>
      <GradientSectionTitle label="损失评估" />
      <TaskDetailCells>
        <TaskDetailCell side="left" label="运维损失电量" {...loss(record.operationalLostElectricity)} />
        <TaskDetailCell side="right" label="非运维损失电量" {...loss(record.nonOperationalLostElectricity)} />
        <TaskDetailCell label="损失备注" value={record.lossRemarks || MISSING} />
      </TaskDetailCells>
    </>
  )
}

/** As it was typed; "0" tells nothing. */
const loss = (typed?: string | number | null) => ({
  value: Number(typed) === 0 ? MISSING : (typed ?? MISSING),
  unit: 'kWh',
})
