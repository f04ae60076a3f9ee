import { useSelector } from 'react-redux'
import { checkPermission } from '@/store/checkPermission'
import type { StoreState } from '@/store/state'
import { ParkPeriodElectricity } from './ParkPeriodElectricity'
import { ParkUseEleCurve } from './ParkUseEleCurve'
import { PowerFactorMonitor } from './PowerFactorMonitor'
import { RunSideCursor } from './RunSideCursor'
import { UsePowerCurve } from './UsePowerCurve'

/** How much electricity a park uses, when, and from where it comes. */
export function UsePower({ stationId }: { stationId: string }) {
  const permissions = useSelector((state: StoreState) => state.stationPermission)
  return (
    <>
      <RunSideCursor stationId={stationId} />
      <UsePowerCurve stationId={stationId} />
      {checkPermission('Station_Tab_Run_EnergyPowerFactor', permissions) && (
        <PowerFactorMonitor stationId={stationId} />
      )}
      <ParkUseEleCurve stationId={stationId} />
      <ParkPeriodElectricity stationId={stationId} />
    </>
  )
}
