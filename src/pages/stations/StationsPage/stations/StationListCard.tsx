import { StyleSheet, TouchableOpacity, View } from 'react-native'
import { Text } from '@/components/text/Text'
import { useNavigate } from '@/hooks/useNavigate'
import type { StationListItem } from '@/services/endpoints/stations.records'
import { Colors } from '@/theme'
import { entriesOf } from '@/utils/entriesOf'
import { MISSING } from '@/utils/number'
import { StationStatusBadge } from './StationStatusBadge'
import { SystemRow } from './SystemRow'

/** A station with its systems. Each of them leads to how it runs. */
export function StationListCard({ station }: { station: StationListItem }) {
  const navigate = useNavigate()
  const { stationId, stationName, stationStatusDetail } = station
  const badges = entriesOf(stationStatusDetail?.statusList).map((code) => <StationStatusBadge key={code} code={code} />)
  const systems = [
    ...entriesOf(station.pvSystemList).map((system) => ({ system, isStorage: false })),
    ...entriesOf(station.esSystemList).map((system) => ({ system, isStorage: true })),
  ]

  const open = (systemId?: string | number) => {
    if (stationId) navigate('StationDetail', { stationId, activeTab: 'run', systemId }, { merge: false })
  }

  return (
    <View style={styles.card}>
      <TouchableOpacity role="link" onPress={() => open()} style={styles.head}>
        <View style={styles.title}>
          <Text numberOfLines={1} style={styles.name}>
            {stationName || MISSING}
          </Text>
          {badges.length === 1 && badges}
        </View>
        {badges.length > 1 && <View style={styles.badges}>{badges}</View>}
      </TouchableOpacity>
      {systems.map(({ system, isStorage }, index) => (
        <SystemRow
          key={`${system.systemId}`}
          system={system}
          isStorage={isStorage}
          isLast={index === systems.length - 1}
          onPress={() => open(system.systemId)}
        />
      ))}
    </View>
  )
}

const styles = StyleSheet.create({
  card: { marginTop: 12, marginHorizontal: 16, paddingHorizontal: 12, borderRadius: 8, backgroundColor: Colors.white },
  head: { paddingVertical: 14 },
  title: { flexDirection: 'row', alignItems: 'center', gap: 8 },
  name: { flex: 1, fontSize: 16, lineHeight: 22, fontWeight: 'bold', color: Colors.txtDark },
  badges: { flexDirection: 'row', flexWrap: 'wrap', gap: 8, marginTop: 8 },
})
