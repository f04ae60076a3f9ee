import { useNavigation } from '@react-navigation/native'
import { Image, StyleSheet, TouchableOpacity, View } from 'react-native'
import arrowRight from '@/assets/img/common/arrow_right.png'
import medal from '@/assets/img/home/icon-performance-ranking-no1.png'
import { HomeCard } from '@/components/home/HomeCard'
import { homeCardStyles } from '@/components/home/homeCardStyles'
import { Text } from '@/components/text/Text'
import { TextNumberToast } from '@/components/text/TextNumberToast'
import type { PerformanceRankEntry } from '@/services/endpoints/home.records'
import { Colors } from '@/theme'
import { getNumber, MISSING, withDecimals } from '@/utils/number'

/** The station that earns the most with each kWh. */
export function PerformanceRankCard({ best }: { best?: PerformanceRankEntry }) {
  const navigation = useNavigation()
  const price = best?.weightedEPrice
  return (
    <TouchableOpacity role="link" activeOpacity={0.8} onPress={() => navigation.navigate('scoreRank')}>
      <HomeCard title="绩效排行" action={<Image source={arrowRight} style={homeCardStyles.arrow} />}>
        <View style={styles.row}>
          <Image source={medal} resizeMode="contain" style={styles.medal} />
          <View style={styles.content}>
            <Text numberOfLines={1} style={styles.station}>
              {best?.stationName || MISSING}
            </Text>
            <View style={styles.figure}>
              <TextNumberToast style={styles.value}>{withDecimals(getNumber(price), 3)}</TextNumberToast>
              <Text style={styles.unit}>度电收益(元/kWh)</Text>
            </View>
          </View>
        </View>
      </HomeCard>
    </TouchableOpacity>
  )
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', marginTop: 14 },
  medal: { width: 21, height: 23, marginRight: 10 },
  content: { flexShrink: 1, gap: 12 },
  station: { fontSize: 14, lineHeight: 23, color: Colors.txtDark },
  figure: { flexDirection: 'row', alignItems: 'baseline' },
  value: { fontSize: 24, lineHeight: 28, color: Colors.txtDark },
  unit: { marginLeft: 6, fontSize: 12, color: Colors.txtDesc },
})
