import { useState } from 'react'
import { DataCard } from '@/components/basic/DataCard'
import { CustomTooltip } from '@/components/dialog/CustomTooltip'
import { DateSlider } from '@/components/form/DateSlider'
import { FilterOptionItem } from '@/components/form/FilterOptionItem'
import { SocialContribution } from '@/components/home/SocialContribution'
import { RoiProgress } from '@/components/station/RoiProgress'
import { TimePowerProgress } from '@/components/station/TimePowerProgress'
import { GradientText } from '@/components/text/GradientText'
import { Text } from '@/components/text/Text'
import { UnifiedIndicatorsValue } from '@/components/text/UnifiedIndicatorsValue'
import { useConvert } from '@/hooks/useConvert'
import { boxes, Sample } from './Sample'

const kinds = ['逆变器', '电表', '采集器'].map((label, value) => ({ label, value }))

export function Figures() {
  const { generateConvertKV } = useConvert()
  const [kind, setKind] = useState(1)
  return (
    <>
      <Sample name="UnifiedIndicatorsValue、GradientText" style={[boxes.white, boxes.row]}>
        <UnifiedIndicatorsValue value={12345.678} convert={generateConvertKV} showUnit unitGap={4} />
        <UnifiedIndicatorsValue value={98.6} />
        <UnifiedIndicatorsValue />
        <GradientText>渐变文字</GradientText>
      </Sample>
      <Sample name="DataCard" style={[boxes.white, boxes.row]}>
        <DataCard value={1024.5} unit="kWh" label="今日发电" />
        <DataCard label="暂无" />
      </Sample>
      <Sample name="RoiProgress、TimePowerProgress" style={[boxes.white, { gap: 24, paddingTop: 28 }]}>
        {[0, 62, 150].map((percentage) => (
          <RoiProgress key={percentage} percentage={percentage} title="消纳率" />
        ))}
        <TimePowerProgress timePercentage={48} powerPercentage={56} />
        <TimePowerProgress timePercentage={3.33} powerPercentage={100} />
      </Sample>
      <Sample name="DateSlider、FilterOptionItem" style={boxes.white}>
        <DateSlider defaultDateType="month" onChange={() => {}} />
        <FilterOptionItem
          title="设备"
          target="kind"
          options={kinds}
          selected={[kind]}
          onOptionChange={(_, value) => setKind(value)}
        />
      </Sample>
      <Sample name="CustomTooltip" style={boxes.row}>
        <CustomTooltip renderNode={<Text>点我说明</Text>} title="理论发电量按辐照度计算" />
      </Sample>
      <Sample name="SocialContribution">
        <SocialContribution standardCoal={128_400} co2EmissionReduction={320_100} />
      </Sample>
    </>
  )
}
