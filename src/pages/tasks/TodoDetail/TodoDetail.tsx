import type { ReactNode } from 'react'
import { ScrollView, StyleSheet, View } from 'react-native'
import { Card } from '@/components/basic/Card'
import { FileTiles } from '@/components/media/FileTiles'
import { LoadState } from '@/components/page/LoadState'
import { PageContainer } from '@/components/page/PageContainer'
import { Text } from '@/components/text/Text'
import { useLoad } from '@/hooks/useLoad'
import { useParams } from '@/hooks/useParams'
import type { TodoItem } from '@/services/endpoints/tasks.records'
import { useApi } from '@/services/useApi'
import { Colors } from '@/theme'
import { importanceOf } from '@/utils/codes/alarm'
import { entriesOf } from '@/utils/entriesOf'
import { MISSING, withDecimals } from '@/utils/number'
import { ImportanceTag } from '../form/ImportanceTag'
import { PushMethodsOptions } from '../form/taskCodes'
import { useWarning } from '../form/useWarning'
import { evaluationFacts } from '../OmTaskDetail/detailFacts'
import { importanceIn } from '../todos/TodoItemCard'
import { useTodoTypes } from '../todos/useTodoTypes'

/** One todo, with all that was said about it. */
export default function TodoDetail() {
  const { id } = useParams<'TodoDetail'>()
  const [request, load] = useLoad(useApi().todo.todoDetail, id === undefined ? null : { toDoId: id }, useWarning())
  const { data, loading } = request
  const todo = data?.data
  return (
    <PageContainer title="待办详情" backgroundColor={Colors.white} safeAreaShown>
      {todo ? <Details todo={todo} /> : <LoadState request={request} failed={!data && !loading} onRetry={load} />}
    </PageContainer>
  )
}

function Details({ todo }: { todo: TodoItem }) {
  const types = useTodoTypes()
  const methods = [todo.initiatePushMethods ?? []]
    .flat()
    .map((method) => PushMethodsOptions.find(({ key }) => key === (method || 'platform'))?.value)
  return (
    <ScrollView contentContainerStyle={styles.content}>
      <View style={styles.heading}>
        <Text style={styles.title}>{types[todo.taskType ?? '']}</Text>
        <ImportanceTag importance={importanceIn(todo)} />
      </View>
      <Panel label="发起人：" value={todo.initiateUserName} />
      <Panel label="处理人：" value={todo.processUserName} />
      <Panel label="发送时间：" value={todo.initiateTime} />
      <Panel label="运维事项：">
        <Subjects todo={todo} />
      </Panel>
      <Panel label="推送方式：" value={methods.join('、')} />
      <Panel label="备注：" value={todo.initiateRemark} />
      <Pictures label="发起人图片预览：" urls={todo.initiateImageUrls} />
      <Panel label="解决详情：" value={todo.resolveDetail} />
      <Pictures label="处理人图片预览：" urls={todo.processImageUrls} />
      <Evaluation todo={todo} />
    </ScrollView>
  )
}

/** What the work is about: alarms, devices, a warning or a description. */
function Subjects({ todo }: { todo: TodoItem }) {
  const { alarmToDo, normalToDo, warningToDo, itemDescription } = todo
  return (
    <View style={styles.subjects}>
      {entriesOf(alarmToDo?.stationAlarms).map(({ stationName, deviceAlarms }) => (
        <View key={stationName} style={styles.subjects}>
          <Text style={styles.station}>{stationName}</Text>
          {entriesOf(deviceAlarms).map(({ alarmId, deviceName, title, alarmLevel }) => (
            <View key={`${alarmId} ${deviceName} ${title}`}>
              <Text style={styles.value}>{deviceName}</Text>
              <View style={styles.alarm}>
                <Text numberOfLines={1} style={styles.alarmTitle}>
                  {title}
                </Text>
                <ImportanceTag importance={importanceOf(alarmLevel)} />
              </View>
            </View>
          ))}
        </View>
      ))}
      {entriesOf(normalToDo?.stationToDos).map(({ stationName, devices }) => (
        <View key={stationName} style={styles.subjects}>
          <Text style={styles.station}>{stationName}</Text>
          {entriesOf(devices).map(({ deviceId, deviceName }) => (
            <Text key={`${deviceId} ${deviceName}`} style={styles.value}>
              {deviceName}
            </Text>
          ))}
        </View>
      ))}
      {warningToDo?.stationName ? <Text style={styles.value}>{warningToDo.stationName}</Text> : null}
      {itemDescription ? <Text style={styles.description}>{itemDescription}</Text> : null}
    </View>
  )
}

function Evaluation({ todo: { toDoWarningEvaluation: evaluation } }: { todo: TodoItem }) {
  const [efficiency, ...others] = evaluationFacts(evaluation)
  if (!efficiency) return null
  return (
    <Card title="智能评估" titleMask>
      <Panel label="系统效率值（PR）：" value={`${withDecimals(efficiency.content)}%`} />
      {others.map(({ title, content }) => (
        <Panel key={title} label={title} value={String(content ?? MISSING)} />
      ))}
    </Card>
  )
}

const Pictures = ({ label, urls }: { label: string; urls?: readonly string[] }) => (
  <Panel label={label}>
    <FileTiles files={entriesOf(urls).map((uri) => ({ uri }))} size={60} gap={8} />
  </Panel>
)

interface PanelProps {
  label: string
  value?: string
  children?: ReactNode
}

const Panel = ({ label, value, children }: PanelProps) => (
  <View style={styles.panel}>
    <Text style={styles.label}>{label}</Text>
    <View style={styles.side}>{children ?? <Text style={styles.value}>{value}</Text>}</View>
  </View>
)

const styles = StyleSheet.create({
  content: { paddingHorizontal: 16, paddingBottom: 32 },
  heading: { flexDirection: 'row', alignItems: 'center', gap: 8, paddingVertical: 12 },
  title: { fontSize: 16, lineHeight: 22, fontWeight: 'bold', color: Colors.txtDark },
  panel: {
    flexDirection: 'row',
    gap: 8,
    paddingVertical: 12,
    borderBottomWidth: 0.5,
    borderBottomColor: Colors.borderLight,
  },
  // Most labels are no longer than that, so that their values stand below each other.
  label: { minWidth: 70, fontSize: 14, lineHeight: 20, color: Colors.txtLight },
  side: { flex: 1 },
  value: { fontSize: 14, lineHeight: 20, color: Colors.txtDark },
  subjects: { gap: 6 },
  station: { fontSize: 14, lineHeight: 20, fontWeight: '500', color: Colors.txtDark },
  alarm: { flexDirection: 'row', alignItems: 'center', gap: 8 },
  alarmTitle: { flex: 1, fontSize: 14, lineHeight: 20, color: '#FF0000' },
  description: { fontSize: 14, lineHeight: 20, color: Colors.txtDesc },
})
