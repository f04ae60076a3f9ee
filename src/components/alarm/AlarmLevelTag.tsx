import type { StyleProp, ViewStyle } from 'react-native'
import { StatusTag } from '@/components/text/StatusTag'
import { alarmListCardTagMap } from '@/utils/codes/alarm'

interface Props {
  level?: number | null
  style?: StyleProp<ViewStyle>
}

/** How grave an alarm is; nothing where that is not known. */
export function AlarmLevelTag({ level, style }: Props) {
  const look = alarmListCardTagMap[level ?? -1]
  if (!look) return null
  return (
    <StatusTag
      text={look.label}
      color={look.textColor}
      backgroundColor={look.bgColor}
      borderColor="transparent"
      width={40}
      containStyle={style}
    />
  )
}
