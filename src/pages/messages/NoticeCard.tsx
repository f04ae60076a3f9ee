import type { ReactNode } from 'react'
import { Image, type ImageSourcePropType, StyleSheet, TouchableOpacity, View } from 'react-native'
import isTaskIcon from '@/assets/img/message/is-task.png'
import toTask from '@/assets/img/message/to-task.png'
import { AlarmLevelTag } from '@/components/alarm/AlarmLevelTag'
import { IconInfoRow, type IconInfoRowProps } from '@/components/basic/IconInfoRow'
import { Text } from '@/components/text/Text'
import { Colors } from '@/theme'
import { cardStyles } from './cardStyles'

interface Props {
  icon: ImageSourcePropType
  title?: string
  /** Of an alarm: 0 is the gravest. */
  level?: number | null
  facts: readonly IconInfoRowProps[]
  onPress: () => void
  /** Stands at its foot, apart from what the press takes. */
  children?: ReactNode
}

/** A notice of what is wrong: where, what, and since when. */
export function NoticeCard({ icon, title, level, facts, onPress, children }: Props) {
  return (
    <View style={cardStyles.card}>
      <TouchableOpacity role="link" onPress={onPress}>
        <View style={cardStyles.heading}>
          <Image source={icon} fadeDuration={0} style={cardStyles.icon} />
          <Text numberOfLines={2} style={cardStyles.title}>
            {title}
          </Text>
          <AlarmLevelTag level={level} style={styles.level} />
        </View>
        {facts.map((fact) => (
          <IconInfoRow key={fact.title} {...fact} style={styles.fact} />
        ))}
      </TouchableOpacity>
      {children}
    </View>
  )
}

interface TransferRowProps {
  /** Somebody is to see to it already. */
  isTask: boolean
  onPress: () => void
}

/** Makes a task of what a notice tells. */
export function TransferRow({ isTask, onPress }: TransferRowProps) {
  return (
    <TouchableOpacity role="button" disabled={isTask} onPress={onPress} style={styles.transfer}>
      <Image source={isTask ? isTaskIcon : toTask} fadeDuration={0} />
      <Text style={[styles.transferText, isTask && styles.done]}>{isTask ? '已转待办' : '转为待办'}</Text>
    </TouchableOpacity>
  )
}

/** What strikes the eye among the facts. */
export const RED = '#FF4848'

const styles = StyleSheet.create({
  level: { height: 22, marginLeft: 8, paddingVertical: 0, borderRadius: 3 },
  fact: { marginTop: 10, paddingLeft: 32 },
  transfer: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: 6,
    height: 48,
    marginTop: 16,
    marginHorizontal: -16,
    marginBottom: -16,
    borderTopWidth: StyleSheet.hairlineWidth,
    borderTopColor: '#EFEFEF',
  },
  transferText: { fontSize: 14, lineHeight: 20, color: Colors.blue },
  done: { color: Colors.txtDesc },
})
