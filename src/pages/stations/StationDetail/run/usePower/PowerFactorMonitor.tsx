import dayjs from 'dayjs'
import { GatePages } from '@/components/gate/GatePages'
import { LoadFrame } from '@/components/page/LoadFrame'
import { useLoad } from '@/hooks/useLoad'
import { useNavigate } from '@/hooks/useNavigate'
import type { PfGridNode } from '@/services/endpoints/monitoring.records'
import { useApi } from '@/services/useApi'
import { valueFixedConvert } from '@/utils/convert'

/** The power factor of a park's gates in the present month. */
export function PowerFactorMonitor({ stationId }: { stationId: string }) {
  const navigate = useNavigate()
  const today = dayjs()
  const [month, load] = useLoad(useApi().stationMaintain.pfStationMonth, { stationId, month: today.format('YYYY-MM') })
  const { pfAdjustGridNodeBoList: nodes = [], pfEvaluation } = month.data?.data ?? {}

  const openNode = (node: PfGridNode) =>
    navigate('PowerMonitoringDetail', {
      stationId,
      nodeId: node.gridNodeId,
      powerFactorData: { ...node, powerFactor: valueFixedConvert(node.powerFactor), pfEvaluation },
      cardList: nodes,
    })

  return (
    <LoadFrame request={month} onRetry={load}>
      <GatePages
        title="园区功率因数监测"
        period={`${today.startOf('month').format('MM/DD')}-${today.format('MM/DD')}`}
        nodes={nodes}
        pfEvaluation={pfEvaluation}
        onOpen={openNode}
      />
    </LoadFrame>
  )
}
