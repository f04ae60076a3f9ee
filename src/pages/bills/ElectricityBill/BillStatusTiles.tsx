import { StyleSheet, View } from 'react-native'
import { AlarmTagItem } from '@/components/alarm/AlarmTagItem'
import type { BillStatusOverview } from '@/services/endpoints/newBills.records'
import { MISSING } from '@/utils/number'
import { type BillStatus, statusList, userStatusList } from './statuses'

interface Props {
  isCapital: boolean
  /** Nothing until somebody has counted. */
  res?: BillStatusOverview
  selectedStatus?: BillStatus
  onChange: (status: BillStatus) => void
}

const counts: Record<BillStatus, keyof BillStatusOverview> = {
  not_approved: 'toBeConfirmedCount',
  not_approved_investor: 'toBeConfirmedCountByInvestor',
  not_approved_user: 'toBeConfirmedCountByUser',
  pending_payment: 'pendingPaymentCount',
  overdue_payment: 'overdueCount',
  received_payment: 'receivedPaymentCount',
}

/** How many bills have come how far. One status may be chosen. */
export const BillStatusTiles = ({ isCapital, res, selectedStatus, onChange }: Props) => (
  <View style={styles.tiles}>
    {(isCapital ? statusList : userStatusList).map(({ label, value, color, bgColor, borderColor }) => {
      // Bills that wait for one party count among those that wait for either, and their status begins alike.
      const chosen = selectedStatus?.startsWith(value) === true
      return (
        <AlarmTagItem
          key={value}
          type={value}
          value={res ? (res[counts[chosen ? selectedStatus : value]] ?? 0) : MISSING}
          label={label}
          chosen={chosen}
          textColor={color}
          backgroundColor={chosen ? bgColor : '#F6F6F6'}
          borderColor={chosen ? borderColor : '#D3D3D3'}
          onSelect={onChange}
          style={styles.tile}
        />
      )
    })}
  </View>
)

const styles = StyleSheet.create({
  tiles: { flexDirection: 'row', gap: 8 },
  tile: { minHeight: 60, marginHorizontal: 0, paddingVertical: 8, borderWidth: 1 },
})
