import { HomeCard } from '@/components/home/HomeCard'
import { Slides } from './Slides'
import type { RankCardItem } from './useRank'

interface Props {
  data: readonly RankCardItem[]
  /** Before that, an empty list says nothing. */
  loaded: boolean
  cardTitle: string
  /** Opens the whole ranking. */
  onPress: () => void
}

/** The best of each ranking, one at a time. */
export function RankingCard({ data, loaded, cardTitle, onPress }: Props) {
  return (
    <HomeCard title={cardTitle} onMore={onPress}>
      <Slides items={data} emptyText={loaded ? '本月暂无排行数据' : ''} />
    </HomeCard>
  )
}
