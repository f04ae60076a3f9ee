import { StyleSheet, View } from 'react-native'
import { SHORT, useToast } from '@/components/dialog/useToast'
import { LoadFrame } from '@/components/page/LoadFrame'
import { useFlush } from '@/hooks/useFlush'
import { useLoad } from '@/hooks/useLoad'
import { useNavigate } from '@/hooks/useNavigate'
import { useUpdateEffect } from '@/hooks/useUpdateEffect'
import { useApi } from '@/services/useApi'
import { checkPermission } from '@/store/checkPermission'
import { entriesOf } from '@/utils/entriesOf'
import type { StationTabProps } from '../tabs'
import { MilestoneTimeline } from './MilestoneTimeline'
import { ProjectPeriodCard } from './ProjectPeriodCard'

/** How far the construction of a station has come. Documents may have been added whenever the user comes back. */
export function StationProjectTab({ station: { id: stationId, identity } }: StationTabProps) {
  const { tabHome, processControl } = useApi()
  const navigate = useNavigate()
  const toast = useToast()
  const tell = (reason: string) => toast(reason, SHORT)
  const [progress, loadProgress] = useLoad(tabHome.progressDetail, { thingId: stationId }, tell)
  const [matters, loadMatters] = useLoad(processControl.milepost, { thingId: stationId }, tell)
  useUpdateEffect(() => {
    void loadProgress()
    void loadMatters()
  }, [useFlush()])

  const { period, notice } = progress.data?.data ?? {}
  const schedules =
    checkPermission('StationDetail_EditProject') && (identity === 'partner' || identity === 'platformManager')
  return (
    <View style={styles.tab}>
      <LoadFrame request={progress} onRetry={loadProgress}>
        <ProjectPeriodCard period={period} notice={notice} />
      </LoadFrame>
      <LoadFrame request={matters} onRetry={loadMatters}>
        <MilestoneTimeline
          mainMatterList={entriesOf(matters.data?.data?.dataList)}
          period={period}
          jumpToProjProgress={(code) => navigate('ProjProgress', { stationId, period: code })}
          jumpToSchedule={
            schedules && period?.code ? () => navigate('projectAgent', { period: period.code, stationId }) : undefined
          }
        />
      </LoadFrame>
    </View>
  )
}

const styles = StyleSheet.create({ tab: { paddingHorizontal: 16, paddingTop: 8, paddingBottom: 32 } })
