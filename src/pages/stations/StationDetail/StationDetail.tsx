import { EfficiencyTab } from './efficiency/EfficiencyTab'
import { StationProfitTab } from './profit/StationProfitTab'
import { StationRunTab } from './run/StationRunTab'
import { StationOrFirst } from './StationOrFirst'
import { StationPage } from './StationPage'
import type { StationTab } from './tabs'
import { useStation } from './useStation'

const tabs: readonly StationTab[] = [
  { key: 'profit', label: '收益', permissionId: 'Station_Tab_Income', Content: StationProfitTab },
  { key: 'run', label: '运行', permissionId: 'Station_Tab_Run', Content: StationRunTab },
  { key: 'efficiency', label: '能效', permissionId: 'Station_Tab_EnergyEfficiency', Content: EfficiencyTab },
]

/** One station of "3.0": how it does, what it earns, and whether anything is wrong. */
export default function StationDetail() {
  return <StationOrFirst Page={Station} />
}

const Station = ({ stationId }: { stationId: string }) => (
  <StationPage stationId={stationId} {...useStation(stationId)} tabs={tabs} />
)
