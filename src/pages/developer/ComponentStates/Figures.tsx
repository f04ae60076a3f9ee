import { AlarmTagItem } from '@/components/AlarmTagItem'
import { CustomTooltip } from '@/components/CustomTooltip'
import { DataCard } from '@/components/DataCard'
import { SocialContribution } from '@/components/SocialContribution'
import { StatusTag } from '@/components/StatusTag'
import { Text } from '@/components/Text'
import { UnifiedIndicatorsValue } from '@/components/UnifiedIndicatorsValue'
import { WeatherIcon } from '@/components/WeatherIcon'
import { useConvert } from '@/hooks/useConvert'
import { boxes, Sample } from './Sample'

const weather = [10, 11, 12, 13, 14, 15, 16, 17, 18, 19]

export function Figures() {
  const { generateConvertKV } = useConvert()
  return (
    <>
      <Sample name="WeatherIcon" style={[boxes.white, boxes.row]}>
        {weather.map((code) => (
          <WeatherIcon key={code} type={code} />
        ))}
      </Sample>
      <Sample name="UnifiedIndicatorsValue" style={[boxes.white, boxes.row]}>
        <UnifiedIndicatorsValue value={12345.678} convert={generateConvertKV} showUnit unitGap={4} />
        <UnifiedIndicatorsValue value={98.6} />
        <UnifiedIndicatorsValue />
      </Sample>
      <Sample name="DataCard" style={[boxes.white, boxes.row]}>
        <DataCard value={1024.5} unit="kWh" label="今日发电" />
        <DataCard label="暂无" />
      </Sample>
      <Sample name="AlarmTagItem、StatusTag" style={[boxes.white, boxes.row]}>
        <AlarmTagItem type="late" value={12} label="待处理" borderColor="#EE0A24" textColor="#EE0A24" overdueNum={3} />
        <AlarmTagItem type="done" value="--" label="已完成" borderColor="#DCDEE0" />
        <StatusTag text="紧急" color="#EE0A24" />
      </Sample>
      <Sample name="CustomTooltip" style={boxes.row}>
        <CustomTooltip renderNode={<Text>点我说明</Text>} title="理论发电量按辐照度计算" />
      </Sample>
      <Sample name="SocialContribution">
        <SocialContribution />
      </Sample>
    </>
  )
}
