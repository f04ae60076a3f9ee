import { StyleSheet } from 'react-native'
import pin from '@/assets/img/state-item/address.png'
import { StationRow } from '@/components/station/StationRow'
import { StatusTag } from '@/components/text/StatusTag'
import { useNavigate } from '@/hooks/useNavigate'
import type { LedgerStation } from '@/services/endpoints/ledger.records'
import { ConstructionStatusMap, isConstructionCode } from '@/utils/codes/construction'
import { convertPower } from '@/utils/convert'
import { MISSING } from '@/utils/number'

/** A station in the ledger; it leads to what the ledger tells of it. */
export function LedgerStationCard({ station }: { station: LedgerStation }) {
  const { stationId, stationName, statusOfConstruction, locationName, finishedPowerCapacity } = station
  const navigate = useNavigate()
  const [value, unit] = convertPower(finishedPowerCapacity)
  return (
    <StationRow
      title={stationName || MISSING}
      right={
        isConstructionCode(statusOfConstruction) && <StatusBadge {...ConstructionStatusMap[statusOfConstruction]} />
      }
      tags={[{ text: locationName || MISSING, icon: pin }]}
      figures={[{ label: '竣工装机容量：', value, unit }]}
      onPress={stationId ? () => navigate('StationLedger', { stationId }) : undefined}
      style={styles.card}
    />
  )
}

const StatusBadge = ({ name, color }: { name: string; color: string }) => <StatusTag text={name} color={color} />

const styles = StyleSheet.create({ card: { marginTop: 12, marginHorizontal: 16 } })
