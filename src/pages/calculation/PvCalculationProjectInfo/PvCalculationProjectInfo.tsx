import { useRef, useState } from 'react'
import { ScrollView, type ScrollViewInstance, StyleSheet } from 'react-native'
import { FootBar, FootButton } from '@/components/page/FootBar'
import { LoadFrame } from '@/components/page/LoadFrame'
import { PageContainer } from '@/components/page/PageContainer'
import { useLoad } from '@/hooks/useLoad'
import { useParams } from '@/hooks/useParams'
import { useApi } from '@/services/useApi'
import { Colors } from '@/theme'
import { DISCOUNT } from '../choices'
import { DetailToggle } from '../DetailToggle'
import { useAreaData } from '../useAreaData'
import { useCalculationStep } from '../useCalculationStep'
import { InfoBox } from './InfoBox'
import { costRows, priceRows, projectRows } from './projectRows'

export interface PvCalculationProjectInfoParams {
  /** Of the project. */
  name?: string
}

/** What a calculation was made from, to be read only. */
export default function PvCalculationProjectInfo() {
  const { name } = useParams<'PvCalculationProjectInfo'>()
  const [request, load] = useLoad(useApi().pvCalculation.projectInfo, name ? { projectName: name } : null)
  const project = request.data?.data ?? {}
  const [provinces, loadAreas] = useAreaData()
  const retry = () => {
    void load()
    if (provinces.length === 0) void loadAreas()
  }
  const stepTo = useCalculationStep()
  const page = useRef<ScrollViewInstance>(null)
  const [detailed, setDetailed] = useState(false)
  const showDetails = () => (detailed ? page.current?.scrollToEnd() : page.current?.scrollTo({ y: 0 }))

  return (
    <PageContainer title="项目信息查看" backgroundColor={Colors.white} safeAreaShown>
      <ScrollView
        ref={page}
        showsVerticalScrollIndicator={false}
        onContentSizeChange={showDetails}
        contentContainerStyle={styles.content}
      >
        <LoadFrame request={request} onRetry={retry}>
          {projectRows(project, provinces).map((row) => (
            <InfoBox key={row.label} rows={[row]} />
          ))}
          <InfoBox rows={priceRows(project)} divided={Number(project.priceMode) !== DISCOUNT} />
          <DetailToggle expanded={detailed} onPress={() => setDetailed(!detailed)} />
          {detailed && costRows(project).map((row) => <InfoBox key={row.label} rows={[row]} />)}
        </LoadFrame>
      </ScrollView>
      <FootBar>
        <FootButton
          type="primary"
          onPress={() => stepTo('PvCalculationCreateAndEdit', { projectName: project.projectName })}
        >
          修改参数重新测算
        </FootButton>
      </FootBar>
    </PageContainer>
  )
}

const styles = StyleSheet.create({
  content: { padding: 16 },
})
