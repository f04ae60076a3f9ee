import { Image, StyleSheet, View } from 'react-native'
import picture from '@/assets/img/capital-index/stations.png'
import { GradientText } from '@/components/text/GradientText'
import { Text } from '@/components/text/Text'
import { TextToast } from '@/components/text/TextToast'
import { useConvert } from '@/hooks/useConvert'
import type { NearlyGridSummary } from '@/services/endpoints/stations.records'
import { Atomic, Colors } from '@/theme'
import { getNumber } from '@/utils/number'

/** How many stations there are, and how large they are together. */
export function StatCard({ nearlyGridStationCount, totalPowerCapacity }: NearlyGridSummary) {
  const [capacity, unit] = useConvert().powerConvert(totalPowerCapacity)
  return (
    <View style={styles.card}>
      <View style={styles.line}>
        <Image source={picture} fadeDuration={0} style={styles.picture} />
        <GradientText colors={colors} style={[Atomic.fontFamilyDIN, styles.count]}>
          {String(getNumber(nearlyGridStationCount))}
        </GradientText>
        <GradientText colors={colors} style={styles.countUnit}>
          座
        </GradientText>
      </View>
      <View style={styles.line}>
        <Text style={styles.text}>装机容量</Text>
        <TextToast style={[Atomic.fontFamilyDIN, styles.capacity]}>{capacity}</TextToast>
        <Text style={styles.text}>{unit}</Text>
      </View>
    </View>
  )
}

const colors = ['#4D51D5', '#C84773'] as const

const styles = StyleSheet.create({
  card: { height: 140, alignItems: 'center', justifyContent: 'center', borderRadius: 8, backgroundColor: Colors.white },
  line: { flexDirection: 'row', alignItems: 'baseline', gap: 6 },
  picture: { alignSelf: 'center', width: 32, height: 32 },
  count: { fontSize: 36, lineHeight: 46 },
  countUnit: { fontSize: 14, lineHeight: 20 },
  text: { fontSize: 14, lineHeight: 20, color: Colors.txtLight },
  capacity: { fontSize: 20, lineHeight: 28, color: Colors.txtDark },
})
