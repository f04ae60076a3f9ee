import { Text } from '@/components/text/Text'
import { useBuild } from '../useBuild'

/** The first step: the devices of the station, by their serial numbers. */
export function DeviceList() {
  const { inverters } = useBuild().content ?? {}
  return <Text>{`逆变器已录入： ${inverters?.length ?? 0} 台`}</Text>
}
