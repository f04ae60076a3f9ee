import { StyleSheet } from 'react-native'
import { GradientSectionTitle } from '@/components/basic/GradientSectionTitle'
import type { FaultRepairContent } from '@/services/endpoints/tasks.records'
import { FigureRow } from '../form/FigureRow'
import { TaskTextRow } from '../form/TaskTextRow'
import { PhotoGroupEditor } from './PhotoGroupEditor'
import type { RecordSectionProps } from './ProcessorRecord'

/** What was broken and how it was mended. */
export function FaultRepairSection({ value, onChange }: RecordSectionProps) {
  const { faultRepairContent: record = {} } = value
  const write = (field: keyof FaultRepairContent) => (next: unknown) => onChange(['faultRepairContent', field], next)
  return (
    <>
      <GradientSectionTitle label="故障描述" customStyle={styles.title} />
      <TaskTextRow label="故障描述" hidesLabel value={record.faultDescription} onChange={write('faultDescription')} />
      <PhotoGroupEditor value={record.faultRepairGroupInfos} onChange={write('faultRepairGroupInfos')} />
      <TaskTextRow label="处理措施" value={record.solution} onChange={write('solution')} />
      <GradientSectionTitle label="损失评估" customStyle={styles.title} />
      <FigureRow
        label="运维损失电量"
        unit="kWh"
        wantsNumber
        value={String(record.operationalLostElectricity ?? '')}
        onChange={write('operationalLostElectricity')}
      />
      <FigureRow
        label="非运维损失电量"
        unit="kWh"
        wantsNumber
        value={String(record.nonOperationalLostElectricity ?? '')}
        onChange={write('nonOperationalLostElectricity')}
      />
      <TaskTextRow label="损失备注" value={record.lossRemarks} onChange={write('lossRemarks')} />
    </>
  )
}

const styles = StyleSheet.create({ title: { marginTop: 8, marginBottom: 18 } })
