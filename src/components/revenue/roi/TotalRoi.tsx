import { StyleSheet, View } from 'react-native'
import { useConvert } from '@/hooks/useConvert'
import type { Look } from './looks'
import { TotalBox } from './TotalBox'

interface Props {
  /** 元 */
  profit?: number | null
  /** 元 */
  investment?: number | null
  look: Look
}

/** All that a station has earned beside all that it has cost. */
export function TotalRoi({ profit, investment, look }: Props) {
  const { cnyConvert } = useConvert()
  return (
    <View style={styles.row}>
      <TotalBox label="总收益" figure={cnyConvert(profit)} look={look} />
      <TotalBox label="总成本" figure={cnyConvert(investment)} look={look} />
    </View>
  )
}

const styles = StyleSheet.create({ row: { flexDirection: 'row', gap: 10, marginBottom: 24 } })
