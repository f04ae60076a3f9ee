import { StyleSheet } from 'react-native'
import { Text } from '@/components/text/Text'
import { TextNumber } from '@/components/text/TextNumber'
import { MISSING } from '@/utils/number'
import {
  type InverterSeriesStatus,
  InverterSeriesStatusBgColor,
  InverterSeriesStatusText,
  InverterSeriesStatusTextColor,
} from './seriesStatus'

interface Props {
  status?: InverterSeriesStatus
  label?: string
  value?: number | string
}

/** How many strings are in a status. */
export function SeriesStatusChip({ status = 'normal', label = InverterSeriesStatusText[status], value }: Props) {
  const color = InverterSeriesStatusTextColor[status]
  return (
    <Text numberOfLines={1} style={[styles.chip, { color, backgroundColor: InverterSeriesStatusBgColor[status] }]}>
      {label}：<TextNumber style={{ color }}>{value || MISSING}</TextNumber>
    </Text>
  )
}

const styles = StyleSheet.create({
  chip: { flex: 1, paddingVertical: 8, borderRadius: 4, fontSize: 14, lineHeight: 20, textAlign: 'center' },
})
