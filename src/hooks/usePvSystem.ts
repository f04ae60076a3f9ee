import { groups } from '@/services/endpoints/groups'
import { SYSTEM_TYPE_ENUM } from '@/utils/codes/system'
import { entriesOf } from '@/utils/entriesOf'
import { useWorkspace } from '@/workspace/useWorkspace'
import { useLoad } from './useLoad'

/** Where screens tell of one system, the station says which it has and what the user may see of them. */
const heads = { '3.0': groups['3.0'].stationHome.basic, '2.0': undefined }

const nothingToAsk = async () => true

/** The first PV system of a station, for screens that know only the station. Screens of "2.0" tell of it as a whole. */
export function usePvSystem(stationId?: string | number) {
  const endpoint = heads[useWorkspace().id]
  const [request, load] = useLoad(endpoint, endpoint && stationId ? { stationId } : null)
  const { permissions, systemList } = request.data?.data ?? {}
  return {
    isNeeded: endpoint !== undefined,
    system: entriesOf(systemList).find(({ systemType }) => systemType === SYSTEM_TYPE_ENUM.DistributedPV),
    permissions,
    request,
    /** Asks once more; true also where there is nothing to ask for. */
    load: endpoint ? load : nothingToAsk,
  }
}
