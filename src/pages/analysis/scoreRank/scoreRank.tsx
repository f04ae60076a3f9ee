import { useMemo, useState } from 'react'
import { StyleSheet, View } from 'react-native'
import { ListTabs } from '@/components/basic/ListTabs'
import { useLoad } from '@/hooks/useLoad'
import { useTrackTab } from '@/hooks/useTrackTab'
import { useApi } from '@/services/useApi'
import { checkPermission } from '@/store/checkPermission'
import { RankingFrame, tabRow } from '../ranking/RankingFrame'
import { DateRegionSystemPickerModal } from './DateRegionSystemPickerModal'
import { firstQuery, getRegionColumns, getTimeColumns, systemColumns } from './query'
import { SystemRanking } from './SystemRanking'

const income = { key: 'income', label: '收益绩效' } as const
const generate = { key: 'generate', label: '运行绩效' } as const

/** The systems of one type by what a kWh has brought, and by how well they have run. */
export default function ScoreRank() {
  const [regions, loadRegions] = useLoad(useApi().scoreRank.allProvincesCities)
  const regionColumns = useMemo(() => getRegionColumns(regions.data?.data?.dataList), [regions.data])
  const [timeColumns] = useState(getTimeColumns)
  const [query, setQuery] = useState(firstQuery)
  const tabs = checkPermission('PerformanceRanking_Income') ? [income, generate] : [generate]
  const [chosen, choose] = useState(tabs[0]?.key)
  const tab = tabs.some(({ key }) => key === chosen) ? chosen : 'generate'
  useTrackTab(tab === 'income' ? 'scoreRank-Tab-Income' : 'scoreRank-Tab-Generation')

  return (
    <RankingFrame month={Number(query.time[1]) - 1} radius={24}>
      <ListTabs tabs={tabs} activeKey={tab} onPress={({ key }) => choose(key)} style={tabRow} />
      <DateRegionSystemPickerModal
        value={query}
        onChange={setQuery}
        timeColumns={timeColumns}
        regionColumns={regionColumns}
        systemColumns={systemColumns}
        onOpen={() => regions.error && loadRegions()}
      >
        <View style={styles.band} />
        <SystemRanking key={JSON.stringify([tab, query])} isIncome={tab === 'income'} query={query} />
      </DateRegionSystemPickerModal>
    </RankingFrame>
  )
}

const styles = StyleSheet.create({ band: { height: 10, backgroundColor: '#F8F8F8' } })
