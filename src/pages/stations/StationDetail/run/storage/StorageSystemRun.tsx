import { StyleSheet, View } from 'react-native'
import { StorageDayCurve } from '@/components/storage/StorageDayCurve'
import { useApi } from '@/services/useApi'
import { TopologyLink } from '../TopologyLink'
import { BatteryConsistency } from './BatteryConsistency'
import { DailyChargeDischargeCard } from './DailyChargeDischargeCard'
import { StorageDeviceStatus } from './StorageDeviceStatus'
import { StorageSystemMonitor } from './StorageSystemMonitor'

interface Props {
  id: string
  systemName?: string
  /** Where nothing above leads to the picture of the devices. */
  showTopology?: boolean
}

/** How a storage runs. Each card loads by itself. */
export function StorageSystemRun({ id, systemName, showTopology }: Props) {
  const { storageMonitor } = useApi()
  return (
    <>
      {showTopology && (
        <View style={styles.topology}>
          <TopologyLink systemId={id} systemName={systemName} />
        </View>
      )}
      <StorageSystemMonitor id={id} />
      <StorageDeviceStatus id={id} systemName={systemName} />
      <BatteryConsistency id={id} />
      <StorageDayCurve endpoint={storageMonitor.powerCurve} id={id} />
      <DailyChargeDischargeCard id={id} />
    </>
  )
}

const styles = StyleSheet.create({ topology: { marginBottom: 16 } })
