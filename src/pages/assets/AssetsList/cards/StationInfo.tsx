import { Image, StyleSheet, View } from 'react-native'
import logo from '@/assets/img/assets-list/assets-logo.png'
import { CardLink } from '@/components/basic/CardLink'
import { WeatherIcon } from '@/components/station/WeatherIcon'
import { Text } from '@/components/text/Text'
import { TextNumber } from '@/components/text/TextNumber'
import { useConvert } from '@/hooks/useConvert'
import type { AssetBasicInfo } from '@/services/endpoints/assets.records'
import { Colors } from '@/theme'
import { MISSING, s2n } from '@/utils/number'
import { cardStyles } from './cardStyles'

interface Props extends AssetBasicInfo {
  onHistoryPress: () => void
}

/** Which station it is, and what it makes and earns today. */
export function StationInfo({
  name,
  weatherInfo,
  locationInfo,
  attributeInfos,
  dayProfit,
  dayE,
  onHistoryPress,
}: Props) {
  const { powerConvert, generateConvert } = useConvert()
  const { adm1, adm2 } = locationInfo ?? {}
  const income = s2n(dayProfit) ?? 0
  const energy = s2n(dayE)
  const [amount, unit] = generateConvert(energy === undefined ? undefined : Math.round(energy))
  return (
    <View style={cardStyles.card}>
      <Image source={logo} fadeDuration={0} style={styles.logo} />
      <View style={styles.row}>
        <Text numberOfLines={1} style={styles.name}>
          {name || MISSING}
        </Text>
        <WeatherIcon type={weatherInfo?.icon} />
      </View>
      <View style={styles.tags}>
        <Text numberOfLines={1} style={styles.tag}>{`${adm1 || MISSING}·${adm2 || MISSING}`}</Text>
        <Text numberOfLines={1} style={[styles.tag, styles.capacity]}>
          装机容量{powerConvert(attributeInfos?.PowerCapacity).join('')}
        </Text>
      </View>
      <Text style={cardStyles.title}>今日收益</Text>
      <Text style={styles.income}>
        ¥ <TextNumber style={styles.amount}>{income.toFixed(2)}</TextNumber>
        {income === 0 && '     等待黎明的第一束光'}
      </Text>
      <View style={styles.energy}>
        <Text style={cardStyles.text}>
          今日发电量 <TextNumber style={styles.figure}>{amount}</TextNumber> {unit}
        </Text>
        <CardLink text="历史收益" color={Colors.blue} onPress={onHistoryPress} />
      </View>
    </View>
  )
}

const styles = StyleSheet.create({
  logo: { position: 'absolute', top: 0, right: 0 },
  row: { flexDirection: 'row', alignItems: 'center', gap: 8, marginRight: 72 },
  name: { flexShrink: 1, fontSize: 18, lineHeight: 26, fontWeight: 'bold', color: Colors.txtDark },
  tags: { flexDirection: 'row', gap: 8, marginTop: 8, marginBottom: 24, marginRight: 72 },
  tag: {
    flexShrink: 1,
    paddingHorizontal: 6,
    borderRadius: 2,
    fontSize: 11,
    lineHeight: 18,
    color: Colors.txtLight,
    backgroundColor: Colors.bgDark,
    overflow: 'hidden',
  },
  capacity: { flexShrink: 0 },
  income: { fontSize: 14, color: Colors.txtLight },
  amount: { fontSize: 32, color: Colors.txtDark },
  energy: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between', gap: 8, marginTop: 12 },
  figure: { fontSize: 16, color: Colors.txtDark },
})
