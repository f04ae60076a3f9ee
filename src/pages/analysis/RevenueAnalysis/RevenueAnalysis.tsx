import dayjs from 'dayjs'
import { useState } from 'react'
import type { DateLevel } from '@/components/chart/labels'
import { Empty } from '@/components/page/Empty'
import { LoadState } from '@/components/page/LoadState'
import { lazyPart } from '@/components/page/lazyScreen'
import { PageContainer } from '@/components/page/PageContainer'
import { useFollowingState } from '@/hooks/useFollowingState'
import { useParams } from '@/hooks/useParams'
import { useTrackTab } from '@/hooks/useTrackTab'
import { Colors } from '@/theme/index'
import { AnalysisTab } from './AnalysisTab'
import { AnalysisTabs } from './AnalysisTabs'
import { PricesButton } from './PricesButton'
import { latestDate } from './range'
import { requestTypes, type TabKey, tabOf, useSystem } from './system'

const PriceTemplateView = lazyPart(() => import('@/components/price-template/PriceTemplateView'))

const tabs: readonly { key: TabKey; label: string }[] = [
  { key: 'profitAnalysis', label: '收益分析' },
  { key: 'electricAnalysis', label: '电量分析' },
]

const levelsByPoint: { [Point in string]?: DateLevel } = { d: 'day', m: 'month' }

/** What one system of a station earned, made or stored, by day, month or year. */
export default function RevenueAnalysis() {
  const params = useParams<'RevenueAnalysis'>()
  const { system, isUnknown, request, load } = useSystem(params)
  const [tab, setTab] = useFollowingState(tabOf(params.type))
  const [level, setLevel] = useFollowingState(levelsByPoint[params.selectPoint ?? ''] ?? 'year')
  const [date, setDate] = useState(latestDate)
  useTrackTab(tab === 'profitAnalysis' ? 'RevenueAnalysis-Tab-ProfitAnalysis' : 'RevenueAnalysis-Tab-ElectricAnalysis')

  return (
    <PageContainer
      title="收益/电量分析"
      safeAreaShown
      backgroundColor={Colors.bgLight}
      headerRight={
        system && (
          <PricesButton
            text="电价说明"
            renderSheet={(close) => (
              <PriceTemplateView
                {...system}
                date={dayjs(date).format(level === 'month' ? 'YYYY-MM' : 'YYYY-MM-DD')}
                dateLevel={level === 'day' ? 'd' : 'm'}
                handleClose={close}
              />
            )}
          />
        )
      }
    >
      <AnalysisTabs tabs={tabs} activeKey={tab} onPress={({ key }) => setTab(key as TabKey)}>
        {system && (
          <AnalysisTab
            system={system}
            requestType={requestTypes[system.systemType][tab]}
            date={date}
            level={level}
            onDateChange={setDate}
            onLevelChange={setLevel}
          />
        )}
        {isUnknown && <Empty />}
        {!system && !isUnknown && <LoadState request={request} onRetry={load} />}
      </AnalysisTabs>
    </PageContainer>
  )
}
