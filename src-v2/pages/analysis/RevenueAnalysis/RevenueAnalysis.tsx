import { useMemo, useState } from 'react'
import { Empty } from '@/components/page/Empty'
import { lazyPart } from '@/components/page/lazyScreen'
import { PageContainer } from '@/components/page/PageContainer'
import { useParams } from '@/hooks/useParams'
import { useTrackTab } from '@/hooks/useTrackTab'
import { AnalysisTabs } from '@/pages/analysis/RevenueAnalysis/AnalysisTabs'
import { PricesButton } from '@/pages/analysis/RevenueAnalysis/PricesButton'
import { Colors } from '@/theme/index'
import { MonthsTab } from './MonthsTab'
import { energy, profit } from './subjects'

const PriceTemplateModal = lazyPart(() => import('@/components/price-template/PriceTemplateModal'))

interface TabProps {
  route?: { params?: { stationId?: string } }
}

const ProfitAnalysisTab = ({ route }: TabProps) => (
  <MonthsTab subject={profit} stationId={route?.params?.stationId ?? ''} />
)
const ElectricAnalysisTab = ({ route }: TabProps) => (
  <MonthsTab subject={energy} stationId={route?.params?.stationId ?? ''} />
)

/** What a station of "2.0" earned and made this year. */
export default function RevenueAnalysis() {
  const { id } = useParams<'RevenueAnalysis'>()
  const [tab, setTab] = useState('profitAnalysis')
  const tabs = useMemo(() => {
    const params = { stationId: id }
    return [
      { key: 'profitAnalysis', label: '收益分析', component: ProfitAnalysisTab, params },
      { key: 'electricAnalysis', label: '电量分析', component: ElectricAnalysisTab, params },
    ]
  }, [id])
  useTrackTab(tab === 'profitAnalysis' ? 'RevenueAnalysis-Tab-ProfitAnalysis' : 'RevenueAnalysis-Tab-ElectricAnalysis')

  return (
    <PageContainer
      title="营收分析"
      safeAreaShown
      backgroundColor={Colors.bgLight}
      headerRight={
        id ? (
          <PricesButton
            text="电价模板"
            renderSheet={(close) => <PriceTemplateModal stationId={id} handleClose={close} />}
          />
        ) : undefined
      }
    >
      {id ? <AnalysisTabs tabs={tabs} activeKey={tab} onPress={({ key }) => setTab(key)} /> : <Empty />}
    </PageContainer>
  )
}
