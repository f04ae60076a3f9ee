import { Text } from '@/components/text/Text'
import { useBuild } from '../useBuild'

/** The third step: which device hangs on which node of the topology. */
export function BindDevice() {
  const { stationName } = useBuild()
  return <Text>{stationName}</Text>
}
