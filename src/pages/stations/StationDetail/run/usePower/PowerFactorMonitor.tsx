import dayjs from 'dayjs'
import { GatePages } from '@/components/gate/GatePages'
import { useOpenGate } from '@/components/gate/useOpenGate'
import { LoadFrame } from '@/components/page/LoadFrame'
import { useLoad } from '@/hooks/useLoad'
import { useApi } from '@/services/useApi'
import { Colors } from '@/theme'
import { entriesOf } from '@/utils/entriesOf'

const markColors = { current: Colors.primary, other: 'rgba(10, 117, 238, 0.53)' }

/** The power factor of a park's gates in the present month. */
export function PowerFactorMonitor({ stationId }: { stationId: string }) {
  const today = dayjs()
  const [month, load] = useLoad(useApi().stationMaintain.pfStationMonth, { stationId, month: today.format('YYYY-MM') })
  const pfEvaluation = month.data?.data?.pfEvaluation
  const nodes = month.data && entriesOf(month.data.data?.pfAdjustGridNodeBoList)
  const openGate = useOpenGate({ stationId, nodes, pfEvaluation })
  return (
    <LoadFrame request={month} onRetry={load}>
      <GatePages
        title="园区功率因数监测"
        period={`${today.startOf('month').format('MM/DD')}-${today.format('MM/DD')}`}
        nodes={nodes}
        pfEvaluation={pfEvaluation ?? null}
        markColors={markColors}
        onOpen={openGate}
      />
    </LoadFrame>
  )
}
