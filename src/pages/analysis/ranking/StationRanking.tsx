import { useNavigation } from '@react-navigation/native'
import dayjs from 'dayjs'
import { useMemo } from 'react'
import { List } from '@/components/list/List'
import type { PerformanceRankEntry } from '@/services/endpoints/home.records'
import type { PerformanceRanking } from '@/services/endpoints/ranking.records'
import { useApi } from '@/services/useApi'
import { useRequest } from '@/services/useRequest'
import { events } from '@/utils/events'
import { writeHours, writePrice } from './figures'
import { RankedRow } from './RankedRow'
import { SortOrderToggle } from './SortOrderToggle'

const figures = {
  weightedEPrice: { write: writePrice, unit: '度电收益(元/kWh)' },
  dailyEquivalentHours: { write: writeHours, unit: '日等效发电小时数(h)' },
}

/** By what stations are ranked. */
export type RankedFigure = keyof typeof figures

interface Props {
  by: RankedFigure
  month: Date
  /** The highest first. */
  isPositive: boolean
  onOrder: (isPositive: boolean) => void
  /** Gets the day that the platform names with each first page. */
  onDate?: (date: PerformanceRanking['date']) => void
}

/** The stations in the order of one month. */
export function StationRanking({ by, month, isPositive, onOrder, onDate }: Props) {
  const navigation = useNavigation()
  const { scoreRank, maintainDuverAveri } = useApi()
  const endpoints = {
    weightedEPrice: scoreRank.profits,
    dailyEquivalentHours: maintainDuverAveri.powerGenerationRanking,
  }
  const [, loadStations] = useRequest(endpoints[by], { parallel: false })
  const orders = useMemo(() => [{ column: by, asc: !isPositive }], [by, isPositive])
  const date = dayjs(month).format('YYYY-MM-DD')
  const { write, unit } = figures[by]
  const openStation = ({ stationId }: PerformanceRankEntry) => {
    events.emit('CloseDropdownSelect')
    navigation.navigate('StationDetail', { stationId })
  }

  return (
    <>
      <SortOrderToggle isPositive={isPositive} onChange={onOrder} />
      <List<PerformanceRankEntry>
        key={date}
        pagination
        getData={loadStations}
        date={date}
        orders={orders}
        fetchResponse={({ data }) => onDate?.((data as Partial<PerformanceRanking> | null)?.date)}
        keyExtractor={keyOf}
        renderItem={({ item }) => (
          <RankedRow
            rank={item.rankNo}
            title={item.stationName}
            value={write(item[by])}
            unit={unit}
            onPress={() => openStation(item)}
          />
        )}
      />
    </>
  )
}

const keyOf = ({ stationId }: PerformanceRankEntry) => String(stationId)
