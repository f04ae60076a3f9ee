import { StyleSheet, View } from 'react-native'
import { PvSystemCard } from '@/pages/stations/StationDetail/run/PvSystemCard'
import type { StationTabProps } from '@/pages/stations/StationDetail/tabs'

/** How a station runs as a whole. */
export const StationRunTab = ({ station }: StationTabProps) => (
  <View style={styles.tab}>
    <PvSystemCard
      stationId={station.id}
      stationName={station.name}
      status={station.running}
      envMonitorStatus={station.environmentStatus}
    />
  </View>
)

const styles = StyleSheet.create({ tab: { paddingHorizontal: 16, paddingTop: 12 } })
