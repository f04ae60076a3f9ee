import { ScrollView } from 'react-native'
import { PageContainer } from '@/components/page/PageContainer'
import { EfficiencyOverviewCard } from './EfficiencyOverviewCard'
import { EfficiencyRankTopCard } from './EfficiencyRankTopCard'
import { EfficiencyTrendCard } from './EfficiencyTrendCard'
import { UnprocessedWarningCard } from './UnprocessedWarningCard'

/** How the stations ran lately: by class, by week, and which of them most need attention. */
export default function StationEfficiencyDashboard() {
  return (
    <PageContainer title="运行分析" safeAreaShown>
      <ScrollView contentContainerStyle={{ paddingTop: 12, paddingHorizontal: 16 }}>
        <EfficiencyOverviewCard />
        <UnprocessedWarningCard />
        <EfficiencyTrendCard />
        <EfficiencyRankTopCard />
      </ScrollView>
    </PageContainer>
  )
}
