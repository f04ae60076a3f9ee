import { useHeaderHeight } from '@react-navigation/elements'
import { useState } from 'react'
import { Image, ScrollView, StyleSheet, View } from 'react-native'
import environmentTitle from '@/assets/img/calculation/environment-title.png'
import ground from '@/assets/img/calculation/ground.png'
import incomeTitle from '@/assets/img/calculation/income-title.png'
import { FootBar, FootButton } from '@/components/page/FootBar'
import { LoadFrame } from '@/components/page/LoadFrame'
import { PageContainer } from '@/components/page/PageContainer'
import { useLoad } from '@/hooks/useLoad'
import { useParams } from '@/hooks/useParams'
import { useApi } from '@/services/useApi'
import { Colors } from '@/theme'
import { omit } from '@/utils/omit'
import { historyLink } from '../historyLink'
import { useCalculationStep } from '../useCalculationStep'
import { CalculationResultCard } from './CalculationResultCard'
import { ResultHead } from './ResultHead'
import { environmentFigures, incomeFigures } from './resultFigures'
import { YearCharts } from './YearCharts'

export interface CalculationResultParams {
  id?: string | number
}

/** What a PV station on a roof would cost, earn and save. */
export default function CalculationResult() {
  const { id, visit } = useVisit()
  const [request, load] = useLoad(useApi().pvCalculation.result, id ? { id, visit } : null, undefined, withoutVisit)
  const result = request.data?.data ?? {}
  const stepTo = useCalculationStep()
  const headerHeight = useHeaderHeight()
  const { projectName } = result

  return (
    <PageContainer
      title="测算结果"
      headerTransparent
      headerRight={historyLink}
      backgroundColor={Colors.bgLight}
      safeAreaShown
      safeAreaBgColor={Colors.white}
    >
      <Image source={ground} fadeDuration={0} resizeMode="stretch" style={styles.ground} />
      <ScrollView
        showsVerticalScrollIndicator={false}
        style={{ marginTop: headerHeight }}
        contentContainerStyle={styles.content}
      >
        <LoadFrame request={request} onRetry={load}>
          <ResultHead {...result} />
          <View style={styles.cards}>
            <CalculationResultCard
              title="投资收益"
              subTitle="以运营期25年计算"
              titleBg={incomeTitle}
              resultData={incomeFigures(result)}
            >
              <YearCharts result={result} />
            </CalculationResultCard>
            <CalculationResultCard
              title="环境效益"
              titleBg={environmentTitle}
              resultData={environmentFigures(result)}
            />
          </View>
        </LoadFrame>
      </ScrollView>
      <FootBar>
        <FootButton
          type="primary"
          disabled={!projectName}
          onPress={() => stepTo('PvCalculationCreateAndEdit', { projectName })}
        >
          修改参数重新测算
        </FootButton>
      </FootBar>
    </PageContainer>
  )
}

/** Which calculation is shown, and how often the screen was opened with it: a changed one keeps its id. */
function useVisit() {
  const params = useParams<'CalculationResult'>()
  const [visit, setVisit] = useState({ params, count: 1 })
  if (params !== visit.params) setVisit({ params, count: visit.count + 1 })
  return { id: params.id, visit: visit.count }
}

const withoutVisit = (params: object) => omit(params, ['visit'])

const styles = StyleSheet.create({
  ground: { position: 'absolute', width: '100%', height: 340 },
  content: { paddingTop: 10, paddingHorizontal: 16, paddingBottom: 24 },
  cards: { gap: 16 },
})
