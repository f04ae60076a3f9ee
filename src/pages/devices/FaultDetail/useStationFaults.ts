import { SHORT, useToast } from '@/components/dialog/useToast'
import { useLoad } from '@/hooks/useLoad'
import { useParams } from '@/hooks/useParams'
import type { Endpoint } from '@/services/endpoints/types'

/** Asks what is wrong with the station that the screen is about. */
export function useStationFaults<Data>(endpoint: Endpoint<Data>) {
  const { stationId } = useParams<'FaultDetail'>()
  const toast = useToast()
  return useLoad(endpoint, stationId ? { stationId } : null, (reason) => toast(reason, SHORT, 'warning'))
}
