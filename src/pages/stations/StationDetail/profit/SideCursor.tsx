import { StyleSheet } from 'react-native'
import { Text } from '@/components/text/Text'
import { UnifiedIndicatorsValue } from '@/components/text/UnifiedIndicatorsValue'
import { Colors } from '@/theme'
import { unitConvertGenerate, unitConvertIncome, useRateConvert } from '@/utils/convert'
import { figureStyles } from './figureStyles'
import type { PeriodKey } from './periods'
import { SummaryBox, SummaryLine } from './SummaryBox'
import { figuresOf, type ProfitSummaries } from './summary'
import type { SystemType } from './systems'

interface Props {
  currSys: SystemType
  data: ProfitSummaries
  active: PeriodKey
  onChange: (period: PeriodKey) => void
}

const periods = [
  { key: 'd', label: '日' },
  { key: 'm', label: '月' },
  { key: 't', label: '年' },
] as const

const converters = { income: unitConvertIncome, energy: unitConvertGenerate, rate: useRateConvert }

/** What a station or one of its systems earns in a day, a month or a year. */
export function SideCursor({ currSys, data, active, onChange }: Props) {
  const figures = figuresOf(currSys, active, data)
  return (
    <SummaryBox periods={periods} active={active} onChange={onChange}>
      {figures.length === 0 && <Text style={styles.empty}>暂无数据</Text>}
      {figures.map(({ kind, metric, ...line }) => (
        <SummaryLine key={line.label} {...line}>
          <UnifiedIndicatorsValue
            {...metric}
            convert={converters[kind]}
            showUnit
            unitGap={2}
            style={figureStyles.value}
          />
        </SummaryLine>
      ))}
    </SummaryBox>
  )
}

const styles = StyleSheet.create({ empty: { margin: 'auto', fontSize: 14, color: Colors.txtDesc } })
