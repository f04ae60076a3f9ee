import { StyleSheet, View } from 'react-native'
import { Card } from '@/components/basic/Card'
import { Text } from '@/components/text/Text'
import { TextNumber } from '@/components/text/TextNumber'
import type { SettlementSummary } from '@/services/endpoints/profit.records'
import { Colors } from '@/theme'
import { unitConvertIncome } from '@/utils/convert'
import { entriesOf } from '@/utils/entriesOf'
import { figureStyles } from './figureStyles'

export const SETTLEMENT_STATUS: Readonly<Record<string, string>> = {
  to_approve: '待确认',
  to_pay: '待支付',
  overdue_to_pay: '逾期待支付',
}

const colors: Readonly<Record<string, string>> = { to_approve: '#3D77EA', to_pay: '#FFA300', overdue_to_pay: '#FF2A2A' }

/** The statements of a system that somebody has to confirm or to pay. */
export const SettlementInfoCard = ({ data }: { data?: SettlementSummary }) => (
  <Card titleMask title="结算信息" contentStyle={[styles.tiles, !data && styles.place]}>
    {entriesOf(data?.statusSummaryInfos).map((info) => (
      <SettlementStatusTile key={info.status} {...info} statusLabel={SETTLEMENT_STATUS[info.status]} />
    ))}
  </Card>
)

interface TileProps {
  status: string
  statusLabel?: string
  count?: number | null
  /** 元 */
  amountSum?: number | null
}

export function SettlementStatusTile({ status, statusLabel, count, amountSum }: TileProps) {
  const { value, unit } = unitConvertIncome(amountSum)
  return (
    <View style={styles.tile}>
      <TextNumber style={[figureStyles.headline, { color: colors[status] ?? Colors.txtDark }]}>{count}</TextNumber>
      <Text style={figureStyles.name}>{statusLabel}</Text>
      <Text style={figureStyles.name}>
        {value}
        {unit}
      </Text>
    </View>
  )
}

const styles = StyleSheet.create({
  tiles: { flexDirection: 'row', justifyContent: 'space-between', gap: 8 },
  // Of tiles that are still to come.
  place: { minHeight: 86 },
  tile: {
    flex: 1,
    alignItems: 'center',
    gap: 2,
    paddingVertical: 10,
    borderRadius: 4,
    backgroundColor: Colors.detailBgc,
  },
})
