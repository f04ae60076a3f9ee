import type { ReactNode } from 'react'
import { StyleSheet, View } from 'react-native'
import background from '@/assets/img/capital-index/bg.png'
import { BelowFold } from '@/components/home/BelowFold'
import { CardBoundary } from '@/components/home/CardBoundary'
import { HomePage } from '@/components/home/HomePage'
import { homeCardStyles } from '@/components/home/homeCardStyles'
import { SocialContribution } from '@/components/home/SocialContribution'
import { SurveyBanner } from '@/components/home/SurveyBanner'
import { SurveyInviteModal } from '@/components/home/SurveyInviteModal'
import { LoadFrame } from '@/components/page/LoadFrame'
import { PageContainer } from '@/components/page/PageContainer'
import { checkPermission } from '@/store/checkPermission'
import type { PerWorkspace } from '@/workspace/types'
import { useWorkspace } from '@/workspace/useWorkspace'
import { CapitalIndexHeader } from './CapitalIndexHeader'
import { InvestmentReturnCard } from './InvestmentReturnCard'
import { type Load, OverviewCardGrid } from './OverviewCardGrid'
import { PerformanceRankCard } from './PerformanceRankCard'
import { MARGIN } from './sizes'
import { TrendCard } from './TrendCard'
import { UpgradeAnnouncementBar } from './UpgradeAnnouncementBar'
import { useAssets } from './useAssets'

/** Below the totals, with room for the bubble that explains them. */
const heads: PerWorkspace<{ gap: number; survey: boolean }> = {
  '3.0': { gap: 60, survey: false },
  '2.0': { gap: 50, survey: true },
}

/** All stations of a tenant at a glance: what they bring, how they do, and the way to everything about them. */
export default function CapitalIndex() {
  const { gap, survey } = heads[useWorkspace().id]
  const { loads, companyName, logo, totals, best, curves, statistics, tasks, pull } = useAssets()
  const { standardCoal = 0, co2EmissionReduction = 0, equivalentPlant = 0 } = totals.social ?? {}
  return (
    <PageContainer headerShown={false} backgroundColor="#F5F9FC">
      <HomePage background={background} backgroundHeight={434} {...pull}>
        <CardBoundary>
          <CapitalIndexHeader logo={logo} companyName={companyName} summary={totals.summary} load={loads.overview} />
        </CardBoundary>
        <View style={{ height: gap }} />
        {survey && (
          <CardBoundary>
            <SurveyBanner />
          </CardBoundary>
        )}
        <View style={styles.column}>
          <CardBoundary>
            <UpgradeAnnouncementBar />
          </CardBoundary>
          <Permitted id="InvestmentReturn" load={loads.overview}>
            <InvestmentReturnCard today={totals.today} />
          </Permitted>
          <Permitted id="EarningsAndGenerationTrend" load={loads.curves}>
            <TrendCard curves={curves} />
          </Permitted>
          <BelowFold>
            <Permitted id="PerformanceRanking" load={loads.ranking}>
              <PerformanceRankCard best={best} />
            </Permitted>
            <OverviewCardGrid summary={totals.summary} statistics={statistics} tasks={tasks} loads={loads} />
            <Permitted id="SocialContribution" load={loads.overview}>
              <SocialContribution
                standardCoal={totals.social && standardCoal}
                co2EmissionReduction={totals.social && co2EmissionReduction}
                equivalentPlant={totals.social && equivalentPlant}
              />
            </Permitted>
          </BelowFold>
        </View>
      </HomePage>
      <SurveyInviteModal />
    </PageContainer>
  )
}

interface PermittedProps {
  id: string
  /** Of what the card shows. */
  load: Load
  children: ReactNode
}

/** A card for those who may see it. */
function Permitted({ id, load: [request, load], children }: PermittedProps) {
  if (checkPermission(id) !== true) return null
  return (
    <LoadFrame request={request} onRetry={load} style={homeCardStyles.backing}>
      {children}
    </LoadFrame>
  )
}

const styles = StyleSheet.create({ column: { gap: 16, marginHorizontal: MARGIN } })
