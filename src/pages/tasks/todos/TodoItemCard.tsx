import { Image, Pressable, StyleSheet, View } from 'react-native'
import duration from '@/assets/img/alarm/duration.png'
import time from '@/assets/img/alarm/time.png'
import isTask from '@/assets/img/message/is-task.png'
import task from '@/assets/img/message/task.png'
import toTask from '@/assets/img/message/to-task.png'
import initiator from '@/assets/img/task/initiator.png'
import processor from '@/assets/img/task/processor.png'
import { IconInfoRow } from '@/components/basic/IconInfoRow'
import { StatusTag } from '@/components/text/StatusTag'
import { Text } from '@/components/text/Text'
import { useNavigate } from '@/hooks/useNavigate'
import type { TodoItem } from '@/services/endpoints/tasks.records'
import { Colors } from '@/theme'
import { ImportanceTag } from '../form/ImportanceTag'
import { formatSeconds } from './formatSeconds'
import { useTodoTypes } from './useTodoTypes'

const DONE = 100
const USUAL = 10

export const importanceIn = ({ importanceLevel }: TodoItem) => Number(importanceLevel ?? USUAL)

/** A todo in a list. Who may see to it begins a task for that. */
export function TodoItemCard({ todo }: { todo: TodoItem }) {
  const navigate = useNavigate()
  const types = useTodoTypes()
  const { id, taskType = '', processSeconds } = todo
  const isDone = todo.status === DONE
  return (
    <View style={styles.card}>
      <Pressable
        role="link"
        style={({ pressed }) => [styles.facts, pressed && styles.pressed]}
        onPress={() => navigate('TodoDetail', { id })}
      >
        <View style={styles.heading}>
          <Image source={task} fadeDuration={0} style={styles.picture} />
          <Text style={styles.type}>{taskType === 'security' ? '安全' : types[taskType]}</Text>
          <ImportanceTag importance={importanceIn(todo)} width={40} />
          <StatusTag
            text={isDone ? '已办' : '待办'}
            color={Colors.white}
            backgroundColor={isDone ? Colors.blue : Colors.yellow}
            borderColor="transparent"
            width={40}
          />
        </View>
        <View style={styles.people}>
          <IconInfoRow source={initiator} title="发起人：" content={todo.initiateUserName} style={styles.person} />
          <IconInfoRow source={processor} title="处理人：" content={todo.processUserName} style={styles.person} />
        </View>
        <IconInfoRow source={time} title="发送时间：" content={todo.initiateTime} />
        {processSeconds ? (
          <IconInfoRow source={duration} title="处理时长：" content={formatSeconds(processSeconds)} />
        ) : null}
      </Pressable>
      {isDone ? null : todo.processEnable ? (
        <Pressable
          role="button"
          style={({ pressed }) => [styles.action, pressed && styles.pressed]}
          onPress={() => navigate('TodoEditor', { todoId: id, isProcessing: true, editType: 'add' }, { merge: false })}
        >
          <Image source={toTask} fadeDuration={0} style={styles.sign} />
          <Text style={styles.process}>处理待办</Text>
        </Pressable>
      ) : (
        <View style={styles.action}>
          <Image source={isTask} fadeDuration={0} style={styles.sign} />
          <Text style={styles.sent}>已发待办</Text>
        </View>
      )}
    </View>
  )
}

const styles = StyleSheet.create({
  card: { marginTop: 12, marginHorizontal: 16, borderRadius: 12, backgroundColor: Colors.white },
  facts: { gap: 12, padding: 16 },
  pressed: { opacity: 0.7 },
  heading: { flexDirection: 'row', alignItems: 'center', gap: 8 },
  picture: { width: 24, height: 24 },
  type: { flex: 1, fontSize: 14, lineHeight: 20, fontWeight: 'bold', color: Colors.txtDark },
  people: { flexDirection: 'row', gap: 8 },
  person: { flex: 1, width: 'auto' },
  action: {
    height: 44,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: 6,
    borderTopWidth: 0.5,
    borderTopColor: Colors.borderLight,
  },
  sign: { width: 16, height: 16 },
  process: { fontSize: 14, color: Colors.blue },
  sent: { fontSize: 14, color: Colors.txtDesc },
})
