import { useNavigate } from '@/hooks/useNavigate'
import type { PfGridNode } from '@/services/endpoints/monitoring.records'
import { valueFixedConvert } from '@/utils/convert'

interface Gates {
  stationId?: string | number
  nodes?: readonly PfGridNode[]
  /** What all of them are measured against. */
  pfEvaluation?: number | null
}

/** Whoever hears of a page's params knows a gate by these names. */
const named = (node: PfGridNode) => ({ ...node, nodeId: node.gridNodeId, nodeName: node.gridNodeName })

/** Leads on to the power factor of one of a station's gates. */
export function useOpenGate({ stationId, nodes, pfEvaluation }: Gates) {
  const navigate = useNavigate()
  return (node: PfGridNode) =>
    navigate('PowerMonitoringDetail', {
      stationId,
      nodeId: node.gridNodeId,
      powerFactorData: { ...named(node), powerFactor: valueFixedConvert(node.powerFactor), pfEvaluation },
      cardList: nodes?.map(named),
    })
}
