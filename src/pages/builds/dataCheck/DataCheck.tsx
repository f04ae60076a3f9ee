import { Text } from '@/components/text/Text'
import { useBuild } from '../useBuild'

/** The last step: the platform looks at the data of the new station. */
export function DataCheck() {
  const { stationName } = useBuild()
  return <Text>{stationName}</Text>
}
