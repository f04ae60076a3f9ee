import { useNavigation } from '@react-navigation/native'
import { useMemo } from 'react'
import { List } from '@/components/list/List'
import type { RankingEntry } from '@/services/endpoints/home.records'
import { useApi } from '@/services/useApi'
import { useRequest } from '@/services/useRequest'
import { SYSTEM_TYPE_ENUM } from '@/utils/codes/system'
import { MISSING } from '@/utils/number'
import { writeHours, writePrice } from '../ranking/figures'
import { RankedRow } from '../ranking/RankedRow'
import { conditionsOf, type RankingQueryValue } from './query'

interface Props {
  /** Ranked by income, not by how well they run. */
  isIncome: boolean
  query: RankingQueryValue
}

/** The systems that a query finds, the best first. */
export function SystemRanking({ isIncome, query }: Props) {
  const navigation = useNavigation()
  const { profitRanking, electricityRanking } = useApi().scoreRank
  const [, loadSystems] = useRequest(isIncome ? profitRanking : electricityRanking, { parallel: false })
  const conditions = useMemo(() => conditionsOf(query), [query])
  const isStorage = query.system[0] === SYSTEM_TYPE_ENUM.EssStation
  const runningUnit = isStorage ? '日均充放电循环次数(次)' : '日均等效发电小时数(h)'

  return (
    <List<RankingEntry>
      pagination
      getData={loadSystems}
      queryConditions={conditions}
      orders={bestFirst}
      keyExtractor={keyOf}
      renderItem={({ item: { rankingNo, stationId, stationName, systemId, systemName, value } }) => (
        <RankedRow
          rank={rankingNo}
          title={stationName}
          tag={systemName || MISSING}
          value={isIncome ? writePrice(value) : writeHours(value)}
          unit={isIncome ? '度电收益(元/kWh)' : runningUnit}
          onPress={() =>
            navigation.navigate('StationDetail', { stationId, activeTab: isIncome ? 'profit' : 'run', systemId })
          }
        />
      )}
    />
  )
}

const bestFirst = [{ column: 'value', asc: false }]

const keyOf = ({ systemId }: RankingEntry) => String(systemId)
