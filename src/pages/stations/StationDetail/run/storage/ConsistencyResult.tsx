import { useMemo } from 'react'
import { Charts } from '@/components/chart/Charts'
import { Empty } from '@/components/page/Empty'
import { ConsistencyPanels } from '@/components/storage/ConsistencyPanels'
import type { BatteryAnalysis, CellAgreement } from '@/services/endpoints/storage.records'
import { entriesOf } from '@/utils/entriesOf'
import { type BatterySpread, getClusterOption } from './clusterOptions'

/** What the analysis of a cluster, or of several, says. */
export function ConsistencyResult({ analysis }: { analysis?: BatteryAnalysis | null }) {
  const clusters = useMemo(() => entriesOf(analysis?.bmsDataList), [analysis])
  if (!analysis) return <Empty desc="暂无数据" />
  const { type, bmsResult } = analysis
  if (type === 'single')
    return (
      <ConsistencyPanels voltage={agreementOf(bmsResult?.ucellData)} temperature={agreementOf(bmsResult?.tcellData)} />
    )
  if (type === 'more' && clusters.length > 0) return <ClusterChart clusters={clusters} />
  const isUnconnected = type === 'more' || Object.keys(analysis).length === 0
  return <Empty desc={isUnconnected ? '未接入电芯数据，无法进行一致性分析' : '暂无数据'} />
}

const agreementOf = (cells?: CellAgreement | null) => ({
  isGood: cells?.conformity === '正常',
  verdict: cells?.conformity,
  spread: cells?.difference?.value,
})

function ClusterChart({ clusters }: { clusters: readonly BatterySpread[] }) {
  const option = useMemo(() => getClusterOption(clusters), [clusters])
  return <Charts notMerge options={option} height={200} />
}
