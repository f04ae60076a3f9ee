import { ScrollView, StyleSheet } from 'react-native'
import { SHORT, useToast } from '@/components/dialog/useToast'
import { Empty } from '@/components/page/Empty'
import { FootBar, FootButton } from '@/components/page/FootBar'
import { LoadState } from '@/components/page/LoadState'
import { PageContainer } from '@/components/page/PageContainer'
import { StationHead } from '@/components/station/StationHead'
import { useLoad } from '@/hooks/useLoad'
import { useNavigate } from '@/hooks/useNavigate'
import { useParams } from '@/hooks/useParams'
import { useApi } from '@/services/useApi'
import { Colors } from '@/theme'
import { entriesOf } from '@/utils/entriesOf'
import { EventGroupCard } from './EventGroupCard'
import { byEvent } from './eventGroups'

export interface MsStationDetailParams {
  stationId?: string | number
  /** The notice that tells of the alarm; "3.0" only. */
  notificationId?: string
}

/** What the alarm of a station consists of: its devices in trouble, by what is wrong with them. */
export default function MsStationDetail() {
  const { stationId, notificationId } = useParams<'MsStationDetail'>()
  const navigate = useNavigate()
  const toast = useToast()
  const [request, load] = useLoad(
    useApi().messageV2.stationMessageDetail,
    notificationId ? { id: notificationId } : null,
    (reason) => toast(reason, SHORT),
  )
  const [alarm] = entriesOf(request.data?.data?.dataList)
  const groups = byEvent(entriesOf(alarm?.deviceMessageList))

  return (
    <PageContainer title="告警详情" safeAreaShown backgroundColor="#F5F9FC" safeAreaBgColor={Colors.white}>
      <StationHead stationId={stationId} name={alarm?.stationName} link="查看场站" />
      {request.data || !notificationId ? (
        <ScrollView contentContainerStyle={styles.groups}>
          {groups.map(([eventCode, alarms]) => (
            <EventGroupCard key={eventCode} alarms={alarms} />
          ))}
          {groups.length === 0 && <Empty style={styles.empty} />}
        </ScrollView>
      ) : (
        <LoadState request={request} onRetry={load} />
      )}
      <FootBar>
        <FootButton type="primary" disabled={!stationId} onPress={() => navigate('FaultDetail', { stationId })}>
          查看场站异常
        </FootButton>
      </FootBar>
    </PageContainer>
  )
}

const styles = StyleSheet.create({
  groups: { flexGrow: 1, gap: 16, padding: 16 },
  empty: { backgroundColor: 'transparent' },
})
