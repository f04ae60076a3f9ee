import { StyleSheet, View } from 'react-native'
import { Card } from '@/components/basic/Card'
import { CardLink } from '@/components/basic/CardLink'
import { Empty } from '@/components/page/Empty'
import { LoadFrame } from '@/components/page/LoadFrame'
import { StatusTag } from '@/components/text/StatusTag'
import { Text } from '@/components/text/Text'
import { useLoad } from '@/hooks/useLoad'
import { useNavigate } from '@/hooks/useNavigate'
import { EfficiencyRankCard } from '@/pages/analysis/StationEfficiencyRank/EfficiencyRankCard'
import { useApi } from '@/services/useApi'
import { Colors } from '@/theme'
import { entriesOf } from '@/utils/entriesOf'

const first = { current: 1, size: 3 }

/** The first stations that need attention; where none does, the best ones. */
export function EfficiencyRankTopCard() {
  const navigate = useNavigate()
  const { ranking } = useApi().efficiency
  const [weak, loadWeak] = useLoad(ranking, { ...first, type: 'inefficient' })
  const allWell = weak.data !== undefined && entriesOf(weak.data.data?.dataList).length === 0
  const [best, loadBest] = useLoad(ranking, allWell ? { ...first, type: 'excellent' } : null)
  const request = allWell ? best : weak
  const stations = entriesOf(request.data?.data?.dataList)
  return (
    <Card
      titleMask
      title={
        <View style={styles.title}>
          <Text style={styles.heading}>电站效率排名</Text>
          {allWell ? (
            <StatusTag
              text="优秀"
              color={Colors.green}
              backgroundColor="rgba(35, 184, 169, 0.1)"
              borderColor="transparent"
              containStyle={styles.tag}
            />
          ) : (
            <StatusTag
              text="需关注"
              color={Colors.red}
              backgroundColor="rgba(248, 104, 95, 0.1)"
              borderColor="transparent"
              containStyle={styles.tag}
            />
          )}
        </View>
      }
      options={[<CardLink key="all" text="（近30天）" onPress={() => navigate('StationEfficiencyRank')} />]}
    >
      <LoadFrame request={request} onRetry={allWell ? loadBest : loadWeak} style={styles.rows}>
        {stations.map((station, index) => (
          <EfficiencyRankCard key={station.id} station={station} style={index > 0 && styles.next} />
        ))}
        {request.data && stations.length === 0 && <Empty />}
      </LoadFrame>
    </Card>
  )
}

const styles = StyleSheet.create({
  title: { flexDirection: 'row', alignItems: 'center', gap: 8 },
  heading: { fontSize: 14, lineHeight: 20, fontWeight: 'bold', color: Colors.txtDark },
  tag: { paddingVertical: 1 },
  rows: { minHeight: 80 },
  next: { borderTopWidth: StyleSheet.hairlineWidth, borderTopColor: '#EAEAEA' },
})
