import { type ColorValue, TouchableOpacity } from 'react-native'
import { StatusTag } from '@/components/text/StatusTag'
import { useNavigate } from '@/hooks/useNavigate'
import { Colors } from '@/theme'

interface Props {
  /** With the number of alarms. */
  text: string
  /** For whose alarms the list searches. */
  systemName?: string
  borderColor?: ColorValue
}

/** Counts the alarms of a system and leads to them. */
export function AlarmLink({ text, systemName, borderColor }: Props) {
  const navigate = useNavigate()
  return (
    <TouchableOpacity role="link" onPress={() => navigate('AlarmPage', { alarmName: systemName })}>
      <StatusTag
        text={text}
        color={Colors.red}
        backgroundColor="rgba(238, 10, 36, 0.08)"
        borderColor={borderColor}
        textStyle={{ fontWeight: 'normal' }}
      />
    </TouchableOpacity>
  )
}
