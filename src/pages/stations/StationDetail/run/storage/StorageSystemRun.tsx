import { StyleSheet, View } from 'react-native'
import { TopologyLink } from '../TopologyLink'
import { BatteryConsistency } from './BatteryConsistency'
import { DailyChargeDischargeCard } from './DailyChargeDischargeCard'
import { StorageDeviceStatus } from './StorageDeviceStatus'
import { StoragePowerCurve } from './StoragePowerCurve'
import { StorageSystemMonitor } from './StorageSystemMonitor'

interface Props {
  id: string
  systemName?: string
  /** Where nothing above leads to the picture of the devices. */
  showTopology?: boolean
}

/** How a storage runs. Each card loads by itself. */
export const StorageSystemRun = ({ id, systemName, showTopology }: Props) => (
  <>
    {showTopology && (
      <View style={styles.topology}>
        <TopologyLink systemId={id} systemName={systemName} />
      </View>
    )}
    <StorageSystemMonitor id={id} />
    <StorageDeviceStatus id={id} systemName={systemName} />
    <BatteryConsistency id={id} />
    <StoragePowerCurve id={id} />
    <DailyChargeDischargeCard id={id} />
  </>
)

const styles = StyleSheet.create({ topology: { marginBottom: 16 } })
