import { useNavigation } from '@react-navigation/native'
import { Image, StyleSheet, TouchableOpacity, View } from 'react-native'
import medal from '@/assets/img/home/icon-performance-ranking-no1.png'
import { Text } from '@/components/text/Text'
import { TextNumberToast } from '@/components/text/TextNumberToast'
import { Colors } from '@/theme'
import type { RankCardItem } from './useRank'

/** The first of a ranking. */
export function Slide({ item }: { item: RankCardItem }) {
  const navigation = useNavigation()
  const { stationId, systemId, title, systems, income, incomeUnit, isProfit } = item
  const openStation = () => {
    if (stationId) navigation.navigate('StationDetail', { stationId, activeTab: isProfit ? 'profit' : 'run', systemId })
  }

  return (
    <TouchableOpacity role="link" onPress={openStation} style={styles.slide}>
      <Image source={medal} style={styles.medal} />
      <View style={styles.texts}>
        <Text numberOfLines={1} style={styles.title}>
          {title}
        </Text>
        {systems.map((name) => (
          <Text key={name} numberOfLines={1} style={styles.tag}>
            {name}
          </Text>
        ))}
        <View style={styles.figure}>
          <TextNumberToast style={styles.income}>{income}</TextNumberToast>
          <Text style={styles.unit}>{incomeUnit}</Text>
        </View>
      </View>
    </TouchableOpacity>
  )
}

const styles = StyleSheet.create({
  slide: { flexDirection: 'row' },
  medal: { width: 21, height: 23 },
  texts: { flex: 1, alignItems: 'flex-start', marginLeft: 8 },
  title: { fontSize: 14, lineHeight: 22, fontWeight: 'bold', color: Colors.txtDark },
  tag: {
    marginTop: 2,
    paddingHorizontal: 6,
    borderRadius: 2,
    fontSize: 10,
    lineHeight: 16,
    color: Colors.txtLight,
    backgroundColor: Colors.bgDark,
    overflow: 'hidden',
  },
  figure: { flexDirection: 'row', alignItems: 'baseline', marginTop: 6 },
  income: { fontSize: 24, lineHeight: 30, color: Colors.txtDark },
  unit: { marginLeft: 6, fontSize: 12, lineHeight: 16, color: Colors.txtDesc },
})
