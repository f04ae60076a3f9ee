import { useHeaderHeight } from '@react-navigation/elements'
import { Image, ScrollView, StyleSheet, View } from 'react-native'
import ground from '@/assets/img/maintenance-evaluation/header-bg.png'
import title from '@/assets/img/maintenance-evaluation/title.png'
import { PageContainer } from '@/components/page/PageContainer'
import { Text } from '@/components/text/Text'
import { useLoad } from '@/hooks/useLoad'
import { useParams } from '@/hooks/useParams'
import { useApi } from '@/services/useApi'
import { Colors, scaleFont } from '@/theme'
import { useWorkspace } from '@/workspace/useWorkspace'
import { AllDevicesCard } from './AllDevicesCard'
import { AnalysisCard } from './AnalysisCard'
import { PagedDevicesCard } from './PagedDevicesCard'

export interface MaintenanceEvaluationParams {
  taskId: string | number
}

/** What the platform thinks of a repair that is done. */
export default function MaintenanceEvaluation() {
  const { taskId } = useParams<'MaintenanceEvaluation'>()
  const { pagesAssessedDevices } = useWorkspace().tasks
  const { maintainTask } = useApi()
  const task = taskId === undefined ? null : { taskId }
  const [assessment, load] = useLoad(maintainTask.access, task)
  // The assessment does not name the station.
  const [repair] = useLoad(maintainTask.showDetail, task)
  const { projectName, stationName } = repair.data?.data ?? {}

  const analysis = <AnalysisCard request={assessment} onRetry={load} stationName={projectName ?? stationName} />
  return (
    <PageContainer title="" headerTransparent safeAreaShown backgroundColor="#F6F8FD">
      <Image source={ground} fadeDuration={0} resizeMode="stretch" style={styles.ground} />
      <View style={[styles.heading, { marginTop: useHeaderHeight() }]}>
        <Image source={title} fadeDuration={0} role="heading" aria-label="检修评估" />
        <Text style={styles.time}>{assessment.data?.data?.assessTime}</Text>
      </View>
      {pagesAssessedDevices ? (
        <View style={[styles.page, styles.cards]}>
          <ScrollView scrollsToTop={false} style={styles.analysis}>
            {analysis}
          </ScrollView>
          <PagedDevicesCard taskId={taskId} />
        </View>
      ) : (
        <ScrollView showsVerticalScrollIndicator={false} style={styles.page} contentContainerStyle={styles.cards}>
          {analysis}
          <AllDevicesCard taskId={taskId} />
        </ScrollView>
      )}
    </PageContainer>
  )
}

const styles = StyleSheet.create({
  ground: { position: 'absolute', top: 0, left: 0, width: '100%', height: scaleFont(240) },
  heading: { paddingHorizontal: 16, paddingBottom: 20 },
  time: { minHeight: 18, marginTop: 4, fontSize: 12, lineHeight: 18, color: Colors.txtLight },
  page: { flex: 1 },
  cards: { paddingHorizontal: 16, gap: 16 },
  // A long one leaves room for the devices.
  analysis: { flexGrow: 0, flexShrink: 1 },
})
