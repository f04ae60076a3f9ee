import { FlatList, StyleSheet, View } from 'react-native'
import noMessage from '@/assets/img/empty/no-message.png'
import { SHORT, useToast } from '@/components/dialog/useToast'
import { Empty } from '@/components/page/Empty'
import { LoadState } from '@/components/page/LoadState'
import { PageContainer } from '@/components/page/PageContainer'
import { StationHead } from '@/components/station/StationHead'
import { Text } from '@/components/text/Text'
import { useLoad } from '@/hooks/useLoad'
import { useNavigate } from '@/hooks/useNavigate'
import { useParams } from '@/hooks/useParams'
import { message } from '@/services/endpoints/messages'
import { Colors } from '@/theme'
import { entriesOf } from '@/utils/entriesOf'
import { StationAlarmEntry } from './StationAlarmEntry'

/** What is wrong at a station, with the devices that have told of it. */
export default function MsStationDetail() {
  const { stationId } = useParams<'MsStationDetail'>()
  const navigate = useNavigate()
  const toast = useToast()
  const [request, load] = useLoad(message.stationMessageDetail, stationId ? { id: stationId } : null, (reason) =>
    toast(reason, SHORT),
  )
  const entries = entriesOf(request.data?.data?.dataList)
  const [first] = entries

  return (
    <PageContainer title="告警详情" safeAreaShown backgroundColor="#F5F9FC">
      {first ? (
        <>
          <StationHead stationId={stationId} name={first.stationName} link="查看电站" />
          <View style={styles.card}>
            <Text style={styles.title}>{first.stationMessage?.messageTitle}</Text>
            {/* Each entry may hold charts: only those in sight are drawn. */}
            <FlatList
              data={entries}
              keyExtractor={(_, index) => String(index)}
              initialNumToRender={3}
              windowSize={3}
              ItemSeparatorComponent={Line}
              renderItem={({ item }) => (
                <StationAlarmEntry
                  entry={item}
                  onPress={() => navigate('StationDetail', { stationId, activeTab: 'run' })}
                />
              )}
            />
          </View>
        </>
      ) : request.data || !stationId ? (
        <Empty source={noMessage} desc="暂无数据" style={styles.empty} />
      ) : (
        <LoadState request={request} onRetry={load} />
      )}
    </PageContainer>
  )
}

const Line = () => <View style={styles.line} />

const styles = StyleSheet.create({
  card: { flexShrink: 1, margin: 16, paddingTop: 16, borderRadius: 8, backgroundColor: Colors.white },
  title: { marginHorizontal: 16, fontSize: 16, lineHeight: 22, fontWeight: 'bold', color: Colors.txtDark },
  line: { height: StyleSheet.hairlineWidth, marginHorizontal: 16, backgroundColor: '#EDEDED' },
  empty: { backgroundColor: 'transparent' },
})
