import { LinearGradient } from 'expo-linear-gradient'
import { Image, StyleSheet, View } from 'react-native'
import station from '@/assets/img/device/icon-inverter.png'
import { Card } from '@/components/basic/Card'
import { CardLink } from '@/components/basic/CardLink'
import { LoadFrame } from '@/components/page/LoadFrame'
import { Text } from '@/components/text/Text'
import { TextNumber } from '@/components/text/TextNumber'
import { useConvert } from '@/hooks/useConvert'
import { useLoad } from '@/hooks/useLoad'
import { useNavigate } from '@/hooks/useNavigate'
import { useApi } from '@/services/useApi'
import { Colors, toTheRight } from '@/theme'
import { STATION_HEALTHY_STATUS_NAME } from '@/utils/codes/health'
import { MISSING } from '@/utils/number'

const classes = [
  { key: 'inefficient', info: 'inefficientStationEfficiencyInfo', color: '237, 106, 12' },
  { key: 'good', info: 'goodStationEfficiencyInfo', color: '0, 177, 161' },
  { key: 'excellent', info: 'excellentStationEfficiencyInfo', color: '0, 195, 216' },
  { key: 'unableAnalyze', info: 'unableAnalyzeStationEfficiencyInfo', color: '153, 153, 153' },
] as const

/** The stations in service, and how many of them are in each class. */
export function EfficiencyOverviewCard() {
  const navigate = useNavigate()
  const { powerConvert } = useConvert()
  const [request, load] = useLoad(useApi().efficiency.overview)
  // What the platform leaves out there is none of; before it answers, nothing is known.
  const overview = request.data && (request.data.data ?? {})
  return (
    <Card
      title={
        <View style={styles.title}>
          <Image source={station} fadeDuration={0} style={styles.picture} />
          <Text role="heading" style={styles.heading}>
            近30天运行分析概览
          </Text>
        </View>
      }
      options={[<CardLink key="list" text="列表" onPress={() => navigate('StationEfficiencyList')} />]}
    >
      <LoadFrame request={request} onRetry={load}>
        <LinearGradient colors={['#355CF0', '#8896F8', '#F37188']} {...toTheRight} style={styles.panel}>
          <Total label="投运场站" value={`${overview ? (overview.totalCount ?? 0) : MISSING} 座`} />
          <Total label="装机容量" value={powerConvert(overview && (overview.totalCapacity ?? 0)).join(' ')} />
        </LinearGradient>
        <View style={styles.classes}>
          {classes.map(({ key, info, color }) => (
            <View key={key} style={styles.class}>
              <Text style={[styles.name, { color: `rgb(${color})`, backgroundColor: `rgba(${color}, 0.1)` }]}>
                {STATION_HEALTHY_STATUS_NAME[key]}
              </Text>
              <TextNumber style={styles.count}>
                {overview ? (overview[info]?.count ?? 0) : MISSING}
                <Text style={styles.unit}>座</Text>
              </TextNumber>
            </View>
          ))}
        </View>
      </LoadFrame>
    </Card>
  )
}

const Total = ({ label, value }: { label: string; value: string }) => (
  <View style={styles.total}>
    <TextNumber style={styles.totalValue}>{value}</TextNumber>
    <Text style={styles.totalLabel}>{label}</Text>
  </View>
)

const styles = StyleSheet.create({
  title: { flexDirection: 'row', alignItems: 'center', gap: 6 },
  picture: { width: 18, height: 18 },
  heading: { fontSize: 14, lineHeight: 20, fontWeight: 'bold', color: Colors.txtDark },
  panel: { flexDirection: 'row', paddingVertical: 14, borderRadius: 8 },
  total: { flex: 1, alignItems: 'center', gap: 4 },
  totalValue: { fontSize: 20, lineHeight: 26, color: Colors.white },
  totalLabel: { fontSize: 12, lineHeight: 18, color: Colors.white },
  classes: { flexDirection: 'row', gap: 6, marginTop: 16 },
  class: { flexGrow: 1, alignItems: 'center', gap: 6 },
  name: { paddingHorizontal: 4, paddingVertical: 3, borderRadius: 2, fontSize: 12, lineHeight: 16, overflow: 'hidden' },
  count: { fontSize: 20, lineHeight: 26, color: Colors.txtDark },
  unit: { fontSize: 12, color: Colors.txtLight },
})
