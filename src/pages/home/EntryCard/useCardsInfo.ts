import { useEffect, useEffectEvent } from 'react'
import type { ApplicationCards, ApplicationCounts } from '@/services/endpoints/home.records'
import { useApi } from '@/services/useApi'
import { useRequest } from '@/services/useRequest'
import { entriesOf } from '@/utils/entriesOf'

const countIn = {
  SettlementStats: ({ bill }) => bill?.pendingPaymentCount,
  PowerFactor: ({ powerFactory }) => powerFactory?.monitoredStationCount,
  OMStats: ({ maintainTask }) => maintainTask?.overdueMaintainTaskCount,
  GenerationAssessment: ({ electricityAssessment }) => electricityAssessment?.delayedProgressStationCount,
  StationEfficiencyDashboard: ({ operationAnalysis }) => operationAnalysis?.inefficientStationCount,
} satisfies Record<string, (counts: ApplicationCounts) => number | undefined>

/** The page that a tile opens. */
export type ApplicationCode = keyof typeof countIn

export type CardCounts = Partial<Record<ApplicationCode, number>>

export function countsOf(codes: readonly ApplicationCode[], answer?: ApplicationCards | null): CardCounts {
  const cards = entriesOf(answer?.applicationCards)
  if (cards.length === 0) return {}
  const counts = codes.map((code) => {
    const card = cards.find(({ applicationCode }) => applicationCode === code)
    return [code, countIn[code](card?.data ?? {})]
  })
  return Object.fromEntries(counts)
}

/** The counts of a home's tiles, with the request behind them. They load at first and whenever the home refreshes. */
export function useCardsInfo(codes: readonly ApplicationCode[], refreshing: boolean) {
  const [request, load] = useRequest(useApi().home.cardsInfo)
  const start = () => {
    load({ queryApplicationCodes: codes }).catch((error) => console.log('Counts of the tiles:', error))
  }
  const ask = useEffectEvent(start)
  useEffect(() => {
    if (refreshing) ask()
  }, [refreshing])
  const askFirst = useEffectEvent(() => {
    if (!refreshing) start()
  })
  useEffect(() => askFirst(), [])
  return { counts: countsOf(codes, request.data?.data), request, start }
}
