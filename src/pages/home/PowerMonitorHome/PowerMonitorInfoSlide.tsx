import type { StyleProp, ViewStyle } from 'react-native'
import { UnifiedIndicatorsValue } from '@/components/text/UnifiedIndicatorsValue'
import { unitConvertCO2, unitConvertGenerate, unitConvertIncome, unitConvertPercentage } from '@/utils/convert'
import { Banner, BannerFigure, bannerStyles } from '../Banner'
import { ExplainedFigures } from '../ExplainedFigures'
import type { PowerMonitorSlide } from './slides'

interface Props {
  data: PowerMonitorSlide
  style?: StyleProp<ViewStyle>
}

/** A total and what belongs to it. */
export function PowerMonitorInfoSlide({ data, style }: Props) {
  const { title, totalLabel, totalValue, desc2Unit } = data
  const figures = [
    { name: data.desc1Label, metric: data.desc1Value, picture: data.desc1Icon, convert: unitConvertPercentage },
  ]
  if (data.desc2BtnPermission) {
    const convert = desc2Unit === 't' ? unitConvertCO2 : unitConvertIncome
    figures.push({ name: data.desc2Label, metric: data.desc2Value, picture: data.desc2Icon, convert })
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
      <ExplainedFigures
        figures={figures.map(({ name, metric, picture, convert }) => {
          const { value, unit } = convert(metric?.value ?? undefined)
          return {
            name,
            explanation: `${name}: ${value}${unit}`,
            figure: (
              <BannerFigure picture={picture}>
                <UnifiedIndicatorsValue
                  {...metric}
                  convert={convert}
                  showUnit
                  unitGap={2}
                  style={bannerStyles.figure}
                  unitStyle={bannerStyles.unit}
                />
              </BannerFigure>
            ),
          }
        })}
      />
    </Banner>
  )
}
