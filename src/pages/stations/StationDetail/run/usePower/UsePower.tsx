import { View } from 'react-native'
import { useStationPermission } from '@/hooks/useStationPermission'
import { ParkPeriodElectricity } from './ParkPeriodElectricity'
import { ParkUseEleCurve } from './ParkUseEleCurve'
import { PowerFactorMonitor } from './PowerFactorMonitor'
import { RunSideCursor } from './RunSideCursor'
import { UsePowerCurve } from './UsePowerCurve'

/** How much electricity a park uses, when, and from where it comes. */
export function UsePower({ stationId }: { stationId: string }) {
  const mayShow = useStationPermission()
  return (
    <View>
      <RunSideCursor stationId={stationId} />
      <UsePowerCurve stationId={stationId} />
      {mayShow('Station_Tab_Run_EnergyPowerFactor') && <PowerFactorMonitor stationId={stationId} />}
      <ParkUseEleCurve stationId={stationId} />
      <ParkPeriodElectricity stationId={stationId} />
    </View>
  )
}
