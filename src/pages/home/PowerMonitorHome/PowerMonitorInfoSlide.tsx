import { useState } from 'react'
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
import { Text } from '@/components/Text'
import { UnifiedIndicatorsValue } from '@/components/UnifiedIndicatorsValue'
import type { MetricValue } from '@/services/endpoints/metric'
import { unitConvertCO2, unitConvertGenerate, unitConvertIncome, unitConvertPercentage } from '@/utils/convert'
import type { UnitValue } from '@/utils/convert/ladder'
import { Banner, bannerStyles } from '../Banner'
import { TooltipBubble } from '../TooltipBubble/TooltipBubble'
import type { PowerMonitorSlide } from './slides'

interface Figure {
  label: string
  metric?: MetricValue
  icon: ImageSourcePropType
  convert: (value: unknown) => UnitValue
}

interface Props {
  data: PowerMonitorSlide
  style?: StyleProp<ViewStyle>
}

/** A total and what belongs to it. Beside the chosen figure stands what it means. */
export function PowerMonitorInfoSlide({ data, style }: Props) {
  const [chosen, setChosen] = useState(0)
  const { title, totalLabel, totalValue, desc2Unit } = data
  const figures: Figure[] = [
    { label: data.desc1Label, metric: data.desc1Value, icon: data.desc1Icon, convert: unitConvertPercentage },
  ]
  if (data.desc2BtnPermission) {
    const convert = desc2Unit === 't' ? unitConvertCO2 : unitConvertIncome
    figures.push({ label: data.desc2Label, metric: data.desc2Value, icon: data.desc2Icon, convert })
  }

  return (
    <Banner
      tenantName={title}
      caption={totalLabel}
      style={style}
      total={
        <UnifiedIndicatorsValue
          {...totalValue}
          convert={unitConvertGenerate}
          showUnit
          unitGap={4}
          style={bannerStyles.total}
          unitStyle={bannerStyles.totalUnit}
        />
      }
    >
      <View style={styles.figures}>
        {figures.map(({ label, metric, icon, convert }, index) => [
          <Animated.View key={label} layout={glide}>
            <TouchableOpacity role="button" aria-label={label} onPress={() => setChosen(index)}>
              <Image source={icon} style={[bannerStyles.picture, styles.picture]} />
              <UnifiedIndicatorsValue
                {...metric}
                convert={convert}
                showUnit
                unitGap={2}
                style={bannerStyles.figure}
                unitStyle={bannerStyles.unit}
              />
            </TouchableOpacity>
          </Animated.View>,
          index === chosen && (
            <Animated.View key="bubble" layout={glide} style={styles.bubble}>
              <TooltipBubble>
                <Text style={bannerStyles.explanation}>{explain(label, convert(metric?.value ?? undefined))}</Text>
              </TooltipBubble>
            </Animated.View>
          ),
        ])}
      </View>
    </Banner>
  )
}

const explain = (label: string, { value, unit }: UnitValue) => `${label}: ${value}${unit}`

/** Figure and bubble change places smoothly. */
const glide = LinearTransition.duration(300)

const styles = StyleSheet.create({
  figures: { flexDirection: 'row', alignItems: 'center', gap: 12 },
  picture: { marginBottom: 4 },
  bubble: { flexShrink: 1 },
})
