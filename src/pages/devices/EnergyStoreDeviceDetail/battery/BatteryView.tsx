import { View } from 'react-native'
import type { BatterySystemInfo } from '@/services/endpoints/storage.records'
import { token } from '@/theme/index'
import { entriesOf } from '@/utils/entriesOf'
import { BatteryStackCard } from './BatteryStackCard'
import { BmsClusterCard } from './BmsClusterCard'

const IN_STACKS = 1
const WITHOUT_STACKS = 2

/** What a battery system consists of, down to the single cell. */
export function BatteryView({ detailData }: { detailData?: BatterySystemInfo | null }) {
  const { storeStackList, storeBmsList } = detailData ?? {}
  const type = Number(detailData?.type)
  return (
    <View style={{ marginTop: token.space.large }}>
      {type === IN_STACKS && <BatteryStackCard detail={entriesOf(storeStackList)} />}
      {type === WITHOUT_STACKS &&
        entriesOf(storeBmsList).map((cluster, index) => (
          // biome-ignore lint/suspicious/noArrayIndexKey: a cluster is known by its place
          <BmsClusterCard key={index} detail={cluster} />
        ))}
    </View>
  )
}
