import { useNavigation } from '@react-navigation/native'
import { Image, type ImageSourcePropType, StyleSheet, TouchableOpacity, View } from 'react-native'
import arrowRight from '@/assets/img/common/arrow_right.png'
import energy from '@/assets/img/home/energy.png'
import money from '@/assets/img/home/money.png'
import { holdsButtons } from '@/components/basic/holdsButtons'
import { HelpModal } from '@/components/dialog/HelpModal'
import { HomeCard } from '@/components/home/HomeCard'
import { homeCardStyles } from '@/components/home/homeCardStyles'
import { Text } from '@/components/text/Text'
import { TextNumberToast } from '@/components/text/TextNumberToast'
import { Colors, Dimension } from '@/theme'
import type { UnitValue } from '@/utils/convert'
import { energyOf, moneyOf, type Totals } from './figures'

/** What today brings. */
export function InvestmentReturnCard({ today }: Pick<Totals, 'today'>) {
  const navigation = useNavigation()
  return (
    <TouchableOpacity
      role="link"
      {...holdsButtons}
      activeOpacity={0.8}
      onPress={() => navigation.navigate('InvestmentReturn')}
    >
      <HomeCard title="投资回报" action={<Image source={arrowRight} style={homeCardStyles.arrow} />}>
        <View style={styles.halves}>
          <Half picture={money} figure={moneyOf(today.todayPredictProfit)} name="今日预计收益" help={help} />
          <Half picture={energy} figure={energyOf(today.todayPowerElec)} name="今日发电" />
        </View>
      </HomeCard>
    </TouchableOpacity>
  )
}

const help =
  '今日预计收益：通过历史度电收益*今日实时发电量计算得出，次日凌晨系统会依据当月实际电价规则重新计算收益并归档至历史收益中'

interface HalfProps {
  picture: ImageSourcePropType
  figure: UnitValue
  name: string
  help?: string
}

const Half = ({ picture, figure: { value, unit }, name, help }: HalfProps) => (
  <View style={styles.half}>
    <Image source={picture} style={styles.picture} />
    <View style={styles.content}>
      <View style={styles.figure}>
        <TextNumberToast style={[styles.value, String(value).length > LONG && styles.longValue]}>
          {value}
        </TextNumberToast>
        <Text style={styles.unit}>{unit}</Text>
      </View>
      <View style={styles.label}>
        <Text style={styles.name}>{name}</Text>
        {help && <HelpModal help={help} />}
      </View>
    </View>
  </View>
)

/** Letters of a figure that touches its neighbour on a small phone at full size. */
const LONG = 7

const styles = StyleSheet.create({
  // As wide as their figures: both may be long.
  halves: { flexDirection: 'row', justifyContent: 'space-between', marginTop: 14 },
  half: { minWidth: '42%', flexDirection: 'row', alignItems: 'center' },
  picture: { width: Dimension.adaptive(30), height: Dimension.adaptive(30), marginRight: 4 },
  content: { flexShrink: 1 },
  figure: { flexDirection: 'row', alignItems: 'baseline' },
  value: { fontSize: 24, lineHeight: 30, color: Colors.txtDark },
  longValue: { fontSize: 22 },
  unit: { marginLeft: 2, fontSize: 12, color: Colors.txtLight },
  label: { flexDirection: 'row', alignItems: 'center' },
  name: { fontSize: 12, lineHeight: 17, color: Colors.txtDesc },
})
