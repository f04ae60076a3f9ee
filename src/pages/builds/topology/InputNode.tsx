import { Text } from '@/components/text/Text'
import { useBuild } from '../useBuild'

/** The second step: the transformers of the station and the grid cabinets behind them. */
export function InputNode() {
  const { stationName } = useBuild()
  return <Text>{stationName}</Text>
}
