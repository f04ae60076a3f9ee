import { useFollowingState } from '@/hooks/useFollowingState'
import { useParams } from '@/hooks/useParams'
import { useTrackTab } from '@/hooks/useTrackTab'
import { ProjectPeriod } from '@/utils/codes/project'
import { PeriodPages } from '../periods/PeriodPages'
import { PeriodMatters, type PeriodMattersParams } from './PeriodMatters'

const paramsOf = (stationId: string, id: number): PeriodMattersParams => ({ stationId, period: String(id) })

/** The documents that have been delivered for a station's construction project. */
export default function ProjProgress() {
  const { stationId, period } = useParams<'ProjProgress'>()
  const [shown, show] = useFollowingState(period)
  const { key } = ProjectPeriod.find((each) => each.key === shown) ?? ProjectPeriod[0]
  useTrackTab(`ProjProgress-Tab-${key}`)
  return (
    <PeriodPages
      title="项目资料"
      stationId={stationId}
      period={key}
      Page={PeriodMatters}
      paramsOf={paramsOf}
      onChange={show}
    />
  )
}
