import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native'
import { StatusTag } from '@/components/text/StatusTag'
import { Colors } from '@/theme'
import { taskStatus } from '@/utils/codes/taskStatus'

const { overdueNotReceived, overdueNotCompleted, pending, processing, completed } = taskStatus

const toReceive = { label: '待接收', color: 'rgba(247, 147, 0, 1)' }
const inWork = { label: '处理中', color: Colors.blue }

const tags: Readonly<Record<number, { label: string; color: string; isOverdue?: boolean }>> = {
  [overdueNotReceived]: { ...toReceive, isOverdue: true },
  [overdueNotCompleted]: { ...inWork, isOverdue: true },
  [pending]: toReceive,
  [processing]: inWork,
  [completed]: { label: '已完成', color: Colors.normalStatus },
}

/** How far a task is, and whether it is late; nothing for a status that nobody knows. */
export function TaskStatusTags({ status, style }: { status?: number; style?: StyleProp<ViewStyle> }) {
  const tag = tags[status ?? 0]
  if (!tag) return null
  return (
    <View style={[styles.tags, style]}>
      {tag.isOverdue && (
        <StatusTag
          text="逾期"
          color="rgba(255, 60, 60, 1)"
          backgroundColor="rgba(255, 60, 60, 0.1)"
          borderColor="transparent"
          width={40}
        />
      )}
      <StatusTag
        text={tag.label}
        color={Colors.white}
        backgroundColor={tag.color}
        borderColor="transparent"
        width={50}
      />
    </View>
  )
}

const styles = StyleSheet.create({ tags: { flexDirection: 'row', gap: 8 } })
