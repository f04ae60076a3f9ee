import { useSelector } from 'react-redux'
import { checkPermission } from './checkPermission'
import type { StoreState } from './state'

/** Whether the user may see something of the station on show: "3.0" has rights for each station, "2.0" only the user's. */
export function useStationPermission() {
  const list = useSelector(({ stationPermission }: StoreState) => stationPermission)
  return (componentId: string) => checkPermission(componentId, list) === true
}
