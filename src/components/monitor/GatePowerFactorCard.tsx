import dayjs from 'dayjs'
import { GatePages } from '@/components/gate/GatePages'
import { useOpenGate } from '@/components/gate/useOpenGate'
import { LoadFrame } from '@/components/page/LoadFrame'
import { source, useSource } from '@/hooks/useSource'
import { groups } from '@/services/endpoints/groups'
import type { PfMonthDetail } from '@/services/endpoints/monitoring.records'
import { monthOfYesterday } from '@/utils/dates'
import { entriesOf } from '@/utils/entriesOf'
import { useWorkspace } from '@/workspace/useWorkspace'
import type { CardProps } from './types'

interface GateMonth {
  id: string | number
  /** "YYYY-MM" */
  month: string
}

const nodesOf = ({ pfAdjustGridNodeBoList }: PfMonthDetail) => entriesOf(pfAdjustGridNodeBoList)

const sources = {
  '3.0': source(
    groups['3.0'].pvMonitor.pfMonthDetail,
    ({ id, month }: GateMonth) => ({ id, monthTime: month }),
    (detail) => ({ nodes: nodesOf(detail), pfEvaluation: nodesOf(detail)[0]?.pfBefore }),
  ),
  '2.0': source(
    groups['2.0'].stationMaintain.pfStationMonth,
    ({ id, month }: GateMonth) => ({ stationId: id, month }),
    (detail) => ({ nodes: nodesOf(detail), pfEvaluation: detail.pfEvaluation }),
  ),
}

/** In "2.0" all gates of a station have one standard, in "3.0" each has its own. */
const looks = {
  '3.0': { hasOneStandard: false, markColors: { current: '#5B5B5B', other: '#D8D8D8' } },
  '2.0': { hasOneStandard: true, markColors: { current: { from: '#4D51D5', to: '#C84773' }, other: '#D8D8D8' } },
}

/** The power factor of a station's gates in the month of yesterday. */
export function GatePowerFactorCard({ id, stationId }: CardProps) {
  const { hasOneStandard, markColors } = looks[useWorkspace().id]
  const first = monthOfYesterday()
  const [shown, request, load] = useSource(sources, id ? { id, month: first.format('YYYY-MM') } : null)

  const openGate = useOpenGate({ stationId, ...shown })

  return (
    <LoadFrame request={request} onRetry={load}>
      <GatePages
        title="关口功率因数监测"
        period={`（${first.format('MM/DD')}-${dayjs().subtract(1, 'day').format('MM/DD')}）`}
        nodes={shown?.nodes ?? (request.data && [])}
        pfEvaluation={hasOneStandard ? (shown?.pfEvaluation ?? null) : undefined}
        markColors={markColors}
        onOpen={openGate}
      />
    </LoadFrame>
  )
}
