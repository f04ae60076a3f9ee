import { useMemo } from 'react'
import { StyleSheet, View } from 'react-native'
import device from '@/assets/img/alarm/device.png'
import station from '@/assets/img/alarm/station.png'
import system from '@/assets/img/alarm/system.png'
import remark from '@/assets/img/task/remark.png'
import { IconInfoRow } from '@/components/basic/IconInfoRow'
import { FileTiles } from '@/components/media/FileTiles'
import { useNavigate } from '@/hooks/useNavigate'
import type { MaintainTask } from '@/services/endpoints/tasks.records'
import type { HeldFile } from '@/services/uploadFiles'
import { Colors } from '@/theme'
import { useWorkspace } from '@/workspace/useWorkspace'
import { TaskObjects } from '../form/TaskObjects'
import { formOf } from '../form/taskForm'
import { TypedTaskDetail } from '../TypedTaskDetail/TypedTaskDetail'
import { evaluationFacts, progressFacts } from './detailFacts'
import { TaskDetailPage } from './TaskDetailPage'
import { usePresentDevices } from './usePresentDevices'

/** A task as those see it who can't change it any more, or never could. */
export default function OmTaskDetail() {
  const Detail = useWorkspace().tasks.editor.hasTypedRecords ? TypedTaskDetail : TaskDetail
  return <TaskDetailPage renderTask={(task) => <Detail task={task} />} />
}

function TaskDetail({ task }: { task: MaintainTask }) {
  const present = usePresentDevices(task)
  const form = useMemo(() => formOf(present), [present])
  return (
    <View style={styles.rows}>
      <Place task={task} />
      <View style={styles.objects}>
        <IconInfoRow source={device} title="运维对象：" />
        <TaskObjects resultData={form} stationId={task.stationId} showTitle={false} />
      </View>
      {progressFacts(task).map(({ icon, ...fact }) => (
        <IconInfoRow key={fact.title} source={icon} {...fact} />
      ))}
      <Remark title="发起人备注：" text={task.initiateRemark} files={form.initiateFiles} />
      <Remark title="处理人备注：" text={task.processRemark} files={form.processFiles} />
      {evaluationFacts(task.warningEvaluationInfo).map(({ icon, ...fact }) => (
        <IconInfoRow key={fact.title} source={icon} {...fact} />
      ))}
    </View>
  )
}

/** Where the work is: a station, and where a task belongs to one of its systems also that. */
function Place({ task }: { task: MaintainTask }) {
  const { projectId, projectName, stationId, stationName } = task
  const { hasSystems } = useWorkspace().tasks
  const navigate = useNavigate()
  const open = (params: ReactNavigation.RootParamList['StationDetail']) => () =>
    navigate('StationDetail', { ...params, activeTab: 'run' }, { merge: false })
  if (!hasSystems)
    return (
      <IconInfoRow
        source={station}
        title="场站名称："
        content={stationName}
        contentStyle={styles.link}
        onPress={open({ stationId })}
      />
    )
  return (
    <>
      <IconInfoRow
        source={station}
        title="场站名称："
        content={projectName}
        contentStyle={styles.link}
        onPress={open({ stationId: projectId })}
      />
      <IconInfoRow
        source={system}
        title="系统名称："
        content={stationName}
        contentStyle={styles.link}
        onPress={open({ stationId: projectId, systemId: stationId })}
      />
    </>
  )
}

interface RemarkProps {
  title: string
  text?: string
  files: readonly HeldFile[]
}

const Remark = ({ title, text, files }: RemarkProps) => (
  <View style={styles.remark}>
    <IconInfoRow source={remark} title={title} content={text} numberOfLines={15} style={styles.remarkLine} />
    {files.length > 0 && (
      <View style={styles.pictures}>
        <FileTiles files={files} size={68} />
      </View>
    )}
  </View>
)

const styles = StyleSheet.create({
  rows: { gap: 16 },
  link: { color: Colors.blue },
  // The objects keep their distance to what follows.
  objects: { gap: 10, marginBottom: -16 },
  remark: { gap: 12 },
  remarkLine: { alignItems: 'flex-start' },
  // Below the text, not below the picture before it.
  pictures: { marginLeft: 22 },
})
