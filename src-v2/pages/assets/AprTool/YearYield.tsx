import { Image, StyleSheet, TouchableOpacity, View } from 'react-native'
import underline from '@/assets/img/apr-tool/underline.png'
import { Button } from '@/components/basic/Button'
import { Text } from '@/components/text/Text'
import { TextNumber } from '@/components/text/TextNumber'
import { Colors, FIGURE_FONT } from '@/theme'
import { withDecimals } from '@/utils/number'
import type { RatedStation } from './rates'

interface Props {
  station: RatedStation
  /** Opens the calculation. */
  onPress: () => void
}

/** What a station yields in a year, or that it has not been calculated yet. */
export function YearYield({ station: { yearYield, productDayCount, rate = 0 }, onPress }: Props) {
  if (yearYield)
    return (
      <TouchableOpacity role="button" disabled={!productDayCount} onPress={onPress} style={styles.place}>
        <View>
          <Image source={underline} fadeDuration={0} resizeMode="stretch" style={styles.underline} />
          <Text style={styles.days}>
            投产<Text style={styles.count}>{productDayCount ?? 0}</Text>天
          </Text>
        </View>
        <View style={styles.line}>
          <View style={styles.track}>
            <View style={[styles.fill, { width: `${rate}%` }]} />
          </View>
          <TextNumber style={styles.yield}>{withDecimals(yearYield, 1)}%</TextNumber>
        </View>
      </TouchableOpacity>
    )
  if (productDayCount)
    return (
      <Button type="primary" size="middle" style={styles.button} onPress={onPress}>
        测算
      </Button>
    )
  return <Text style={styles.planned}>项目尚未投产</Text>
}

const DARK_BLUE = '#002958'

const styles = StyleSheet.create({
  place: { alignItems: 'flex-end', gap: 8, marginVertical: -12, paddingVertical: 12 },
  underline: { position: 'absolute', bottom: 0, left: -4, right: -4, width: 'auto', height: 8 },
  days: { fontSize: 12, lineHeight: 18, fontWeight: 'bold', color: DARK_BLUE },
  count: { fontFamily: FIGURE_FONT },
  line: { flexDirection: 'row', alignItems: 'center', gap: 6 },
  track: { width: 81, height: 4, borderRadius: 2, backgroundColor: Colors.bgDark, overflow: 'hidden' },
  fill: { height: 4, borderRadius: 2, backgroundColor: Colors.blue },
  yield: { minWidth: 40, fontSize: 14, lineHeight: 18, fontWeight: 'bold', color: Colors.blue, textAlign: 'right' },
  button: { width: 67, height: 28, marginBottom: 0 },
  planned: { fontSize: 12, lineHeight: 18, color: Colors.txtDesc },
})
