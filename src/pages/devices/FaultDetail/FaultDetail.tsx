import { useParams } from '@/hooks/useParams'
import { newFault } from '@/services/endpoints/devices'
import type { FaultSystemDetail } from '@/services/endpoints/devices.records'
import { entriesOf } from '@/utils/entriesOf'
import { MISSING } from '@/utils/number'
import { FaultPage } from './FaultPage'
import { FaultSystemCard } from './FaultSystemCard'
import { useStationFaults } from './useStationFaults'

export interface FaultDetailParams {
  stationId?: string | number
  /** Shows only this system of the station. */
  systemId?: string | number
  /** What led here, for page views alone. */
  activeFaultType?: string
}

/** What is wrong with a station, system by system. */
export default function FaultDetail() {
  const { systemId } = useParams<'FaultDetail'>()
  const [request, load] = useStationFaults(newFault.detail)
  const systems = entriesOf(request.data?.data?.faultSystemDetailList)
  return (
    <FaultPage
      request={request}
      load={load}
      unnamed={MISSING}
      link="查看场站"
      rows={systemId ? systems.filter((system) => String(system.systemId) === String(systemId)) : systems}
      renderRow={renderSystem}
    />
  )
}

const renderSystem = (system: FaultSystemDetail) => <FaultSystemCard data={system} />
