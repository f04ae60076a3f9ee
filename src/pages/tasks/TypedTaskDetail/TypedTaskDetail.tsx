import { useMemo } from 'react'
import { StyleSheet, View } from 'react-native'
import { IconInfoRow } from '@/components/basic/IconInfoRow'
import { FileTiles } from '@/components/media/FileTiles'
import type { MaintainTask } from '@/services/endpoints/tasks.records'
import { TASK_TYPE_ENUM } from '@/utils/codes/task'
import { MISSING } from '@/utils/number'
import { useWorkspace } from '@/workspace/useWorkspace'
import { TaskObjects } from '../form/TaskObjects'
import { formOf } from '../form/taskForm'
import { evaluationFacts } from '../OmTaskDetail/detailFacts'
import { DailyReportRecord } from './DailyReportRecord'
import { ProcessingRecord } from './ProcessingRecord'
import { progressCells } from './progressCells'
import { TaskDetailCell, TaskDetailCells } from './TaskDetailCell'

/** A task to read, with the record that its type has. */
export function TypedTaskDetail({ task }: { task: MaintainTask }) {
  const { typesWithObjects } = useWorkspace().tasks.editor
  const form = useMemo(() => formOf(task), [task])
  const isDailyReport = task.taskType === TASK_TYPE_ENUM.OPERATION_DAILY
  return (
    <View style={styles.page}>
      <TaskDetailCells>
        <TaskDetailCell label="电站名称：" value={task.stationName} />
        {typesWithObjects.includes(task.taskType) ? (
          <TaskDetailCell label="运维对象：">
            <View style={styles.objects}>
              <TaskObjects resultData={form} stationId={task.stationId} showTitle={false} />
            </View>
          </TaskDetailCell>
        ) : null}
        {progressCells(task).map((cell, place) => (
          <TaskDetailCell key={cell.label} side={place % 2 === 0 ? 'left' : 'right'} {...cell} />
        ))}
      </TaskDetailCells>
      {isDailyReport ? (
        <>
          <View style={styles.band} />
          <DailyReportRecord value={form} />
        </>
      ) : (
        <TaskDetailCell label="发起人备注：" value={task.initiateRemark ?? MISSING} />
      )}
      {form.initiateFiles.length > 0 ? <FileTiles files={form.initiateFiles} size={60} /> : null}
      {evaluationFacts(task.warningEvaluationInfo).map(({ icon, ...fact }) => (
        <IconInfoRow key={fact.title} source={icon} {...fact} />
      ))}
      {isDailyReport ? null : (
        <>
          <View style={styles.band} />
          <ProcessingRecord value={form} />
        </>
      )}
    </View>
  )
}

const styles = StyleSheet.create({
  page: { gap: 16 },
  // The objects keep their distance to what follows.
  objects: { marginBottom: -16 },
  // From edge to edge of the screen.
  band: { height: 10, marginHorizontal: -16, backgroundColor: '#F6F8FD' },
})
