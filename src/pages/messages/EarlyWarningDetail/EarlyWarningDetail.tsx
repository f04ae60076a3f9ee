import { StyleSheet, View } from 'react-native'
import { SHORT, useToast } from '@/components/dialog/useToast'
import { FootBar, FootButton } from '@/components/page/FootBar'
import { LoadFrame } from '@/components/page/LoadFrame'
import { PageContainer } from '@/components/page/PageContainer'
import { MyRefreshControl } from '@/components/pull-refresh/MyRefreshControl'
import { MyScrollView } from '@/components/pull-refresh/MyScrollView'
import { taskOfWarning } from '@/components/task/editorParams'
import { useFlush } from '@/hooks/useFlush'
import { useLoad } from '@/hooks/useLoad'
import { useNavigate } from '@/hooks/useNavigate'
import { useParams } from '@/hooks/useParams'
import { usePull } from '@/hooks/usePull'
import { useUpdateEffect } from '@/hooks/useUpdateEffect'
import { useApi } from '@/services/useApi'
import { Colors } from '@/theme'
import { healthOfWarning } from '@/utils/codes/health'
import { EarlyWarningInfoCard } from './EarlyWarningInfoCard'
import { PvLossAnalysisCard } from './PvLossAnalysisCard'

export interface EarlyWarningDetailParams {
  /** Of the warning. */
  alarmId?: string | number
}

/** How little a station made of its sun, for how long, and what it lost by that. */
export default function EarlyWarningDetail() {
  const { alarmId } = useParams<'EarlyWarningDetail'>()
  const navigate = useNavigate()
  const toast = useToast()
  const [request, load] = useLoad(useApi().warning.show, alarmId ? { warningId: alarmId } : null, (reason) =>
    toast(reason, SHORT),
  )
  const pull = usePull(load)
  const returns = useFlush()
  // The user may have made a task of the warning.
  useUpdateEffect(() => {
    void load()
  }, [returns])
  const warning = request.data?.data

  return (
    <PageContainer title="预警详情" safeAreaShown backgroundColor={Colors.white}>
      <MyScrollView showsVerticalScrollIndicator={false} refreshControl={<MyRefreshControl {...pull} />}>
        <LoadFrame request={request} onRetry={load}>
          <EarlyWarningInfoCard detail={warning} />
          <View style={styles.band} />
          <PvLossAnalysisCard detail={warning} />
        </LoadFrame>
      </MyScrollView>
      {warning && healthOfWarning(warning.status) === 'inefficient' && (
        <FootBar>
          <FootButton type="primary" onPress={() => navigate('TodoEditor', taskOfWarning(warning))}>
            转为待办
          </FootButton>
        </FootBar>
      )}
    </PageContainer>
  )
}

const styles = StyleSheet.create({
  band: { height: 10, backgroundColor: '#F5F9FC' },
})
