import { Image, StyleSheet, TouchableOpacity, View } from 'react-native'
import time from '@/assets/img/alarm/time.png'
import icon from '@/assets/img/message/task.png'
import initiator from '@/assets/img/task/initiator.png'
import processor from '@/assets/img/task/processor.png'
import { IconInfoRow } from '@/components/basic/IconInfoRow'
import { StatusTag } from '@/components/text/StatusTag'
import { Text } from '@/components/text/Text'
import { useTaskOptions } from '@/hooks/useTaskOptions'
import type { NotificationRecord } from '@/services/endpoints/messages.records'
import { Colors } from '@/theme'
import { IMPORTANT_LEVEL } from '@/utils/codes/task'
import { getMoment } from '@/utils/dates'
import { MISSING } from '@/utils/number'
import { useWorkspace } from '@/workspace/useWorkspace'

interface Props {
  data: NotificationRecord
  onPress: () => void
}

/** What the platform tells of a maintenance task. */
export function TodoCard({ data, onPress }: Props) {
  const { noticeFoot } = useWorkspace().tasks
  const task = data.payload?.maintainTask ?? {}
  const type = useTaskOptions().find(({ value }) => value === task.taskTypeCode)
  const importance = IMPORTANT_LEVEL.find(({ value }) => value === task.importanceLevelCode)
  return (
    <TouchableOpacity role="link" onPress={onPress} style={styles.card}>
      <View style={styles.heading}>
        <Image source={icon} fadeDuration={0} style={styles.icon} />
        <Text numberOfLines={1} style={styles.type}>
          {type?.label ?? MISSING}
        </Text>
        <StatusTag
          text={importance?.label ?? MISSING}
          color={importance?.color}
          backgroundColor={importance?.backgroundColor}
          borderColor="transparent"
          textStyle={styles.importance}
        />
      </View>
      <View style={styles.people}>
        <IconInfoRow source={initiator} title="发起人：" content={task.sender ?? MISSING} style={styles.person} />
        <IconInfoRow source={processor} title="处理人：" content={task.processor ?? MISSING} style={styles.person} />
      </View>
      <IconInfoRow source={time} title="发送时间：" content={getMoment(task.sendTime, 'YYYY-MM-DD HH:mm:ss')} />
      {noticeFoot && <Text style={styles.foot}>{noticeFoot}</Text>}
    </TouchableOpacity>
  )
}

const styles = StyleSheet.create({
  card: {
    marginTop: 12,
    marginHorizontal: 16,
    padding: 16,
    borderRadius: 12,
    backgroundColor: Colors.white,
    boxShadow: '0 2px 6px rgba(96, 164, 255, 0.05)',
  },
  heading: { flexDirection: 'row', alignItems: 'center', gap: 8 },
  icon: { width: 24, height: 24 },
  type: { flex: 1, fontSize: 16, lineHeight: 24, fontWeight: 'bold', color: Colors.txtDark },
  importance: { fontWeight: 'bold' },
  people: { flexDirection: 'row', gap: 12, marginTop: 12, marginBottom: 8 },
  // Half of the row each.
  person: { flex: 1, width: 'auto' },
  foot: {
    marginTop: 14,
    marginBottom: -4,
    paddingTop: 12,
    borderTopWidth: 0.5,
    borderTopColor: Colors.borderLight,
    fontSize: 14,
    lineHeight: 20,
    textAlign: 'center',
    color: Colors.blue,
  },
})
