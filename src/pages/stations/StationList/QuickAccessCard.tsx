import { StyleSheet } from 'react-native'
import { StationRow } from '@/components/station/StationRow'
import { useNavigate } from '@/hooks/useNavigate'
import { convertPower } from '@/utils/convert'
import { type ListedStation, PinButton } from './PinButton'

interface Props {
  station: ListedStation
  /** The user has pinned the station, or no longer wants it at hand. */
  onChange: () => void
}

export function QuickAccessCard({ station, onChange }: Props) {
  const navigate = useNavigate()
  const { id, name, status, location, powerCapacity, isFinance, isQuality } = station
  return (
    <StationRow
      status={status}
      title={name ?? ''}
      hasButtons
      right={<PinButton station={station} onChange={onChange} />}
      tags={[
        `${location?.adm1 || '-'}.${location?.adm2 || '-'}`,
        `装机容量${convertPower(powerCapacity).join('')}`,
        ...(isFinance ? ['智慧金融'] : []),
        ...(isQuality ? ['质量监管'] : []),
      ]}
      onPress={id ? () => navigate('StationDetail', { stationId: id }, { merge: false }) : undefined}
      style={styles.card}
    />
  )
}

const styles = StyleSheet.create({ card: { marginTop: 12, marginHorizontal: 16, borderRadius: 4 } })
