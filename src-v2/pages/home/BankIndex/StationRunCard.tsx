import { Image, StyleSheet, View } from 'react-native'
import inverter from '@/assets/img/bank/inverter.png'
import { homeCardStyles } from '@/components/home/homeCardStyles'
import { Text } from '@/components/text/Text'
import { useConvert } from '@/hooks/useConvert'
import type { RunOverview } from '@/services/endpoints/bills.records'
import { Colors, FIGURE_FONT } from '@/theme'
import { sumOf } from '@/utils/number'
import { Amount, count } from './Amount'

/** How the stations run that the bank has financed. */
export function StationRunCard({ normalNum, offlineNum, abnormalNum, todayElectricity }: RunOverview) {
  const { generateConvert } = useConvert()
  const states = [
    { label: '正常', stations: normalNum, color: Colors.normalStatus, ground: 'rgba(0, 177, 161, 0.1)' },
    { label: '离线', stations: offlineNum, color: Colors.offlineStatus, ground: 'rgba(230, 230, 230, 0.6)' },
    { label: '异常', stations: abnormalNum, color: Colors.abnormalStatus, ground: 'rgba(242, 25, 47, 0.1)' },
  ]
  return (
    <View style={homeCardStyles.card}>
      <View style={styles.heading}>
        <Text style={homeCardStyles.title}>电站运行</Text>
        <Text style={styles.total}>{count(sumOf(normalNum, offlineNum, abnormalNum))[0]}</Text>
      </View>
      <View style={styles.row}>
        <Image source={inverter} style={styles.picture} />
        <View style={styles.today}>
          <Text style={styles.label}>今日发电</Text>
          <Amount figure={generateConvert(todayElectricity)} />
        </View>
        {states.map(({ label, stations, color, ground }) => (
          <View key={label} style={[styles.state, { backgroundColor: ground }]}>
            <Text style={[styles.count, { color }]}>{count(stations)[0]}</Text>
            <Text style={[styles.stateName, { color }]}>{label}</Text>
          </View>
        ))}
      </View>
    </View>
  )
}

const styles = StyleSheet.create({
  heading: { flexDirection: 'row', alignItems: 'center' },
  total: { marginLeft: 8, fontFamily: FIGURE_FONT, fontSize: 18, color: Colors.blue },
  row: { flexDirection: 'row', alignItems: 'center', gap: 8, marginTop: 14 },
  picture: { width: 32, height: 32 },
  // The states make room for a long figure.
  today: { flexGrow: 1, gap: 2 },
  label: { fontSize: 12, lineHeight: 17, color: Colors.txtDesc },
  state: { flexShrink: 1, width: 52, height: 52, alignItems: 'center', justifyContent: 'center', borderRadius: 8 },
  count: { fontFamily: FIGURE_FONT, fontSize: 18, lineHeight: 22 },
  stateName: { fontSize: 12, lineHeight: 17 },
})
