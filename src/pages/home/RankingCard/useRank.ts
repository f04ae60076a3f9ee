import dayjs from 'dayjs'
import { useCallback, useState } from 'react'
import type { RankingEntry } from '@/services/endpoints/home.records'
import { useApi } from '@/services/useApi'
import { useRequest } from '@/services/useRequest'
import { useManagesAssets } from '@/store/useManagesAssets'
import { SYSTEM_TYPE_ENUM } from '@/utils/codes/system'
import { unitConvertIncome } from '@/utils/convert'
import { entriesOf } from '@/utils/entriesOf'

export interface RankCardItem {
  stationId: string
  systemId: string
  /** The station. */
  title: string
  systems: string[]
  income: string
  incomeUnit: string
  /** Ranked by profit, not by how well it runs. */
  isProfit: boolean
}

const { DistributedPV, EssStation } = SYSTEM_TYPE_ENUM
type RankedType = typeof DistributedPV | typeof EssStation

const runningUnits = {
  [DistributedPV]: '日均等效发电小时数(h)',
  [EssStation]: '日均充放电循环次数(次)',
}

export function rankItem(entry: RankingEntry, systemType: RankedType, isProfit: boolean): RankCardItem {
  // A missing figure must not read as 0.
  const income = unitConvertIncome(entry.value ?? undefined)
  return {
    stationId: String(entry.stationId ?? ''),
    systemId: String(entry.systemId),
    title: entry.stationName,
    systems: [entry.systemName],
    income: String(income.value),
    incomeUnit: isProfit ? `度电收益(${income.unit}/kWh)` : runningUnits[systemType],
    isProfit,
  }
}

const bestOfMonth = (systemType: RankedType) => ({
  current: 1,
  size: 1,
  orders: [{ column: 'value', asc: false }],
  queryConditions: [
    { column: 'systemType', matchType: 'Equals', matchValue: systemType },
    { column: 'month', matchType: 'Equals', matchValue: dayjs().format('YYYY-MM') },
  ],
})

/** This month's best systems: in assets management by profit, in the other product apps by how well they run. */
export function useRank() {
  const isProfit = useManagesAssets()
  const { profitRanking, electricityRanking } = useApi().scoreRank
  const endpoint = isProfit ? profitRanking : electricityRanking
  const [pv, loadPv] = useRequest(endpoint)
  const [storage, loadStorage] = useRequest(endpoint)
  const [rankData, setRankData] = useState<RankCardItem[]>([])

  const fetchRank = useCallback(async () => {
    const best = async (load: typeof loadPv, systemType: RankedType) => {
      const { data } = await load(bestOfMonth(systemType))
      return entriesOf(data?.dataList).map((entry) => rankItem(entry, systemType, isProfit))
    }
    const rankings = await Promise.all([best(loadPv, DistributedPV), best(loadStorage, EssStation)])
    setRankData(rankings.flat())
  }, [loadPv, loadStorage, isProfit])

  const request = {
    data: pv.data && storage.data,
    loading: pv.loading || storage.loading,
    error: pv.error ?? storage.error,
  }
  return { rankData, fetchRank, request }
}
