import { StyleSheet, TouchableOpacity, View } from 'react-native'
import { Text } from '@/components/text/Text'
import { TextNumber } from '@/components/text/TextNumber'
import { useConvert } from '@/hooks/useConvert'
import type { AssetBasicInfo } from '@/services/endpoints/assets.records'
import { Colors } from '@/theme'
import { AssetReturnBar } from './AssetReturnBar'
import { cardStyles } from './cardStyles'

interface Props extends Pick<AssetBasicInfo, 'currMonthReturnInfo' | 'totalReturnInfo'> {
  onPress: () => void
}

/** How far a station has earned back its costs, this month and in all. */
export function Roi({ currMonthReturnInfo, totalReturnInfo, onPress }: Props) {
  const { cnyConvert } = useConvert()
  const [profit, unit] = cnyConvert(totalReturnInfo?.profit)
  return (
    <TouchableOpacity role="link" onPress={onPress} style={[cardStyles.card, cardStyles.half]}>
      <Text style={cardStyles.title}>本月投资回报</Text>
      <AssetReturnBar progress={currMonthReturnInfo?.returnRate} />
      <View style={cardStyles.divider} />
      <Text style={cardStyles.title}>总进度</Text>
      <View style={styles.total}>
        <Text style={styles.unit}>
          <TextNumber style={styles.profit}>{profit}</TextNumber> {unit}
        </Text>
        <Text style={styles.investment}> /{cnyConvert(totalReturnInfo?.investment).join('')}</Text>
      </View>
    </TouchableOpacity>
  )
}

const styles = StyleSheet.create({
  // The cost has a line of its own where there is no room beside the profit.
  total: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'baseline', marginTop: 4 },
  profit: { fontSize: 18, color: Colors.txtDark },
  unit: { fontSize: 12, color: Colors.txtDark },
  investment: { fontSize: 10, color: Colors.txtDesc },
})
