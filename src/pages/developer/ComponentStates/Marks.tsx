/*
 * Shows small marks, help popups and two selectors with sample data. `Marks` owns the selected
 * system and period: each selector receives the current key and reports a new one through the
 * setter, so the keys in the lists and the initial state must agree.
 */
import { useState } from 'react'
import { View } from 'react-native'
import { GradientSectionTitle } from '@/components/basic/GradientSectionTitle'
import { HelpModal } from '@/components/dialog/HelpModal'
import { HelpTipModal } from '@/components/dialog/HelpTipModal'
import { PeriodCursor } from '@/components/station/PeriodCursor'
import { RankMark } from '@/components/station/RankMark'
import { SystemSegment } from '@/components/station/SystemSegment'
import { Text } from '@/components/text/Text'
import { boxes, Sample } from './Sample'

/**
 * Labels range from short to very long, and one is null, to cover a system without a name. The
 * initial key 5 is the last entry, so the strip starts with its far end selected.
 */
const systems = [
  { key: 1, label: '概览' },
  { key: 2, label: '一号光伏系统' },
  { key: 3, label: '智能装备产业园三期屋顶储能系统' },
  { key: 4, label: null },
  { key: 5, label: '充电桩' },
]
const periods = [
  { key: 'd', label: '日' },
  { key: 'm', label: '月' },
  { key: 't', label: '年' },
]
/**
 * The line breaks split the help text into three lines.
 */
const formula =
  '计算公式：当前投资回报时间/预计回本总时间*100%\n预计回本总时间=总成本/日均收益\n数据存在波动情况，仅供参考'

/**
 * The ranks double as React keys, so they must differ; null is turned into the key "null". Rank 1
 * appears again with `hasMedals={false}`, which lets the two looks be compared.
 */
export function Marks() {
  const [system, setSystem] = useState(5)
  const [period, setPeriod] = useState('d')
  return (
    <>
      <Sample name="GradientSectionTitle" style={[boxes.white, { gap: 12 }]}>
        <GradientSectionTitle label="运维详情" />
        <GradientSectionTitle label="逆变器、组串、汇流箱与并网柜的巡检记录和处理结果说明" />
      </Sample>
      <Sample name="RankMark" style={[boxes.white, { flexDirection: 'row' }]}>
        {[1, 2, 3, 4, 1024, null].map((rank) => (
          <RankMark key={rank} rank={rank} />
        ))}
      </Sample>
      <Sample name="RankMark hasMedals={false}" style={[boxes.white, { flexDirection: 'row' }]}>
        <RankMark rank={1} hasMedals={false} />
      </Sample>
      <Sample name="HelpModal、HelpTipModal" style={[boxes.white, boxes.row, { gap: 24 }]}>
        <View style={{ flexDirection: 'row', alignItems: 'center' }}>
          <Text>投资回报进度</Text>
          <HelpModal help={formula} />
        </View>
        <HelpTipModal title="系统效率值(PR)" content="PR=实际发电量/（光伏装机容量*等效峰值日照小时数）">
          <Text>系统效率值(PR)</Text>
        </HelpTipModal>
      </Sample>
      <Sample name="SystemSegment">
        <SystemSegment items={systems} activeKey={system} onChange={setSystem} />
      </Sample>
      <Sample name="PeriodCursor">
        <PeriodCursor periods={periods} active={period} onChange={setPeriod} />
      </Sample>
    </>
  )
}
