import { useNavigation } from '@react-navigation/native'
import { type ReactNode, useState } from 'react'
import {
  Image,
  type ImageSourcePropType,
  type StyleProp,
  StyleSheet,
  TouchableOpacity,
  View,
  type ViewStyle,
} from 'react-native'
import Animated, { LinearTransition } from 'react-native-reanimated'
import customersPicture from '@/assets/img/home/customers.png'
import power from '@/assets/img/home/station-power.png'
import { Text } from '@/components/Text'
import { TextNumber } from '@/components/TextNumber'
import type { MaintainBaseInfo } from '@/services/endpoints/home.records'
import { powerConvert } from '@/utils/convert'
import { MISSING } from '@/utils/number'
import { Banner, bannerStyles } from '../Banner'
import { TooltipBubble } from '../TooltipBubble/TooltipBubble'

interface Props {
  data?: MaintainBaseInfo
  style?: StyleProp<ViewStyle>
}

/** For whom the company works, and how much it looks after. */
export function CareOverviewHeader({ data, style }: Props) {
  const navigation = useNavigation()
  const [explained, setExplained] = useState<'capacity' | 'customers'>('capacity')
  const { stationCountHold, pvPowerCapacity, customersCount = MISSING } = data ?? {}
  const [capacity, capacityUnit] = powerConvert(pvPowerCapacity)

  const bubble = (
    <Slide key="bubble">
      <TooltipBubble>
        <Text style={bannerStyles.explanation}>
          {explained === 'capacity' ? `装机容量 ${capacity} ${capacityUnit}` : `合作客户 ${customersCount} 家`}
        </Text>
      </TooltipBubble>
    </Slide>
  )

  return (
    <Banner
      tenantName={data?.tenantName}
      caption="运维场站总数"
      style={style}
      total={
        <TouchableOpacity
          role="link"
          onPress={() => navigation.navigate('StationsPage', { activeTab: 'station' })}
          style={styles.line}
        >
          <TextNumber style={bannerStyles.total}>{stationCountHold ?? MISSING}</TextNumber>
          <Text style={bannerStyles.totalUnit}> 座</Text>
        </TouchableOpacity>
      }
    >
      <View style={styles.figures}>
        <Slide key="capacity">
          <Figure picture={power} value={capacity} unit={capacityUnit} onPress={() => setExplained('capacity')} />
        </Slide>
        {explained === 'capacity' && bubble}
        <Slide key="customers">
          <Figure
            picture={customersPicture}
            value={customersCount}
            unit="家"
            onPress={() => setExplained('customers')}
          />
        </Slide>
        {explained === 'customers' && bubble}
      </View>
    </Banner>
  )
}

/** Glides to its new place when the bubble moves to the other figure. */
const Slide = ({ children }: { children: ReactNode }) => (
  <Animated.View layout={LinearTransition.duration(300)}>{children}</Animated.View>
)

interface FigureProps {
  picture: ImageSourcePropType
  value: string | number
  unit: string
  onPress: () => void
}

function Figure({ picture, value, unit, onPress }: FigureProps) {
  return (
    <TouchableOpacity role="button" onPress={onPress} style={styles.figure}>
      <Image source={picture} style={bannerStyles.picture} />
      <View style={styles.line}>
        <TextNumber style={bannerStyles.figure}>{value}</TextNumber>
        <Text style={bannerStyles.unit}> {unit}</Text>
      </View>
    </TouchableOpacity>
  )
}

const styles = StyleSheet.create({
  line: { flexDirection: 'row', alignItems: 'baseline' },
  figures: { flexDirection: 'row', alignItems: 'center', gap: 12, height: 32 },
  figure: { flexDirection: 'row', alignItems: 'center', gap: 6, opacity: 0.8 },
})
