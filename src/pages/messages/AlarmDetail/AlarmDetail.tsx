import { StyleSheet } from 'react-native'
import { Card } from '@/components/basic/Card'
import { SHORT, useToast } from '@/components/dialog/useToast'
import { FootBar, FootButton } from '@/components/page/FootBar'
import { LoadFrame } from '@/components/page/LoadFrame'
import { PageContainer } from '@/components/page/PageContainer'
import { MyRefreshControl } from '@/components/pull-refresh/MyRefreshControl'
import { MyScrollView } from '@/components/pull-refresh/MyScrollView'
import { taskOfAlarm } from '@/components/task/editorParams'
import { Text } from '@/components/text/Text'
import { useFlush } from '@/hooks/useFlush'
import { useNavigate } from '@/hooks/useNavigate'
import { useParams } from '@/hooks/useParams'
import { usePull } from '@/hooks/usePull'
import { useSource } from '@/hooks/useSource'
import { useUpdateEffect } from '@/hooks/useUpdateEffect'
import { checkPermission } from '@/store/checkPermission'
import { Colors } from '@/theme'
import { MISSING } from '@/utils/number'
import { useWorkspace } from '@/workspace/useWorkspace'
import { AlarmCurveCard } from './AlarmCurveCard'
import { AlarmDetailInfoCard } from './AlarmDetailInfoCard'
import { alarmSources, emptyAlarms } from './alarmView'

export interface AlarmDetailParams {
  /** Notifications let the month of the alarm follow: "17-202606". */
  alarmId?: string | number
}

/** One alarm of a device: what it is, since when, why, and what to do about it. */
export default function AlarmDetail() {
  const { alarmId } = useParams<'AlarmDetail'>()
  const navigate = useNavigate()
  const toast = useToast()
  const [known, request, load] = useSource(alarmSources, alarmId ? { alarmId } : null, (reason) => toast(reason, SHORT))
  // The user may have made a task of it.
  useUpdateEffect(() => void load(), [useFlush()])
  const pull = usePull(load)

  const empty = emptyAlarms[useWorkspace().id]
  const alarm = known ?? empty
  const { level, curve, notes } = alarm
  const taskPlace = checkPermission('DeviceAlarmTransferToDoButton') === true ? known?.taskPlace : undefined

  return (
    <PageContainer title="告警详情" safeAreaShown backgroundColor="#F5F9FC" safeAreaBgColor={Colors.white}>
      <MyScrollView
        showsVerticalScrollIndicator={false}
        contentContainerStyle={styles.content}
        refreshControl={<MyRefreshControl {...pull} />}
      >
        <LoadFrame request={request} onRetry={load}>
          <AlarmDetailInfoCard alarm={alarm} />
          {curve && <AlarmCurveCard {...curve} />}
          {notes.map(({ title, text }) => (
            <Card key={title} title={title} titleMask>
              <Text style={styles.note}>{text || MISSING}</Text>
            </Card>
          ))}
        </LoadFrame>
      </MyScrollView>
      {taskPlace && (
        <FootBar>
          <FootButton
            type="primary"
            onPress={() => navigate('TodoEditor', taskOfAlarm({ ...taskPlace, alarmId, level }))}
          >
            转为待办
          </FootButton>
        </FootBar>
      )}
    </PageContainer>
  )
}

const styles = StyleSheet.create({
  content: { padding: 16 },
  note: { fontSize: 14, lineHeight: 20, color: Colors.txtLight },
})
