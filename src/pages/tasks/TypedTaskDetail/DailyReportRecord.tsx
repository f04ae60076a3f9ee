import { GradientSectionTitle } from '@/components/basic/GradientSectionTitle'
import type { TaskFormState } from '../form/taskForm'
import { reportFields, reportText } from '../records/dailyReport'
import { TaskDetailCell, TaskDetailCells } from './TaskDetailCell'

/** The day of a station. */
export function DailyReportRecord({ value }: { value: TaskFormState }) {
  const report = value.maintainDailyReportContent?.pvReportContent
  return (
    <>
      <GradientSectionTitle label="运维详情" />
      <TaskDetailCells>
        {reportFields.map((field, place) => (
          <TaskDetailCell
            key={field.key}
            label={field.label}
            value={reportText(report, field)}
            unit={field.unit}
            side={field.unit ? (place % 2 === 1 ? 'left' : 'right') : undefined}
          />
        ))}
      </TaskDetailCells>
    </>
  )
}
