import { useState } from 'react'
import { useSelector } from 'react-redux'
import { checkPermission } from '@/store/checkPermission'
import type { StoreState } from '@/store/state'
import { useInFront } from './useInFront'

/** Whether the user may see something of the station on show: "3.0" has rights for each station, "2.0" only the user's. */
export function useStationPermission() {
  const current = useSelector(({ stationPermission }: StoreState) => stationPermission)
  const inFront = useInFront()
  const [kept, keep] = useState(current)
  // Below another station the page keeps what it shows.
  const list = inFront ? current : kept
  if (list !== kept) keep(list)
  return (componentId: string) => checkPermission(componentId, list) === true
}
