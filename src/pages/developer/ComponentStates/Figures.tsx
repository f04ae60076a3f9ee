import { useState } from 'react'
import { AlarmCard } from '@/components/AlarmCard'
import { AlarmTagItem } from '@/components/AlarmTagItem'
import { CustomTooltip } from '@/components/CustomTooltip'
import { DataCard } from '@/components/DataCard'
import { DateSlider, type DateType } from '@/components/DateSlider'
import { ExpandableCard } from '@/components/ExpandableCard'
import { FilterOptionItem } from '@/components/FilterOptionItem'
import { GradientText } from '@/components/GradientText'
import { RoiProgress } from '@/components/RoiProgress'
import { RowInfo } from '@/components/RowInfo'
import { SocialContribution } from '@/components/SocialContribution'
import { StatusTag } from '@/components/StatusTag'
import { StatusText } from '@/components/StatusText'
import { Text } from '@/components/Text'
import { TimePowerProgress } from '@/components/TimePowerProgress'
import { UnifiedIndicatorsValue } from '@/components/UnifiedIndicatorsValue'
import { WeatherIcon } from '@/components/WeatherIcon'
import { useConvert } from '@/hooks/useConvert'
import { boxes, Sample } from './Sample'

const weather = [10, 11, 12, 13, 14, 15, 16, 17, 18, 19]

const devices = ['逆变器', '电表', '采集器'].map((label, value) => ({ label, value }))

export function Figures() {
  const { generateConvertKV } = useConvert()
  const [chosen, setChosen] = useState([1])
  const [span, setSpan] = useState<DateType>('month')
  const toggle = (value: number) =>
    setChosen(chosen.includes(value) ? chosen.filter((each) => each !== value) : [...chosen, value])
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
      <Sample name="StatusText" style={[boxes.white, { flexDirection: 'row' }]}>
        <StatusText name="working" num={36} color="#23B8A9" onCheck={() => {}} />
        <StatusText name="fault" num={0} disabled onCheck={() => {}} />
        <StatusText name="dormancy" onCheck={() => {}} />
      </Sample>
      <Sample name="RoiProgress、TimePowerProgress" style={[boxes.white, { gap: 24, paddingTop: 28 }]}>
        <RoiProgress percentage={62} title="回本进度" />
        <TimePowerProgress timePercentage={48} powerPercentage={56} />
      </Sample>
      <Sample name="RowInfo、GradientText" style={boxes.white}>
        <RowInfo label="装机容量" value="1,024.5 kW" boldValue />
        <RowInfo label="并网日期" value={null} />
        <GradientText style={{ fontSize: 20 }}>渐变文字</GradientText>
      </Sample>
      <Sample name="DateSlider、FilterOptionItem" style={{ backgroundColor: '#fff', paddingVertical: 16 }}>
        <DateSlider defaultDateType={span} onChange={setSpan} />
        <FilterOptionItem
          title="设备"
          target="device"
          options={devices}
          selected={chosen}
          onOptionChange={(_, value) => toggle(value)}
        />
      </Sample>
      <Sample name="ExpandableCard、AlarmCard">
        <ExpandableCard title="逆变器" expandChildren={<Text>展开后的内容</Text>}>
          <Text>始终显示的内容</Text>
        </ExpandableCard>
        <AlarmCard message={[{ time: '2026-12-22 10:30', content: '直流侧绝缘阻抗低' }]} />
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
