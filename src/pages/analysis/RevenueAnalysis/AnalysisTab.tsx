import { StyleSheet, View } from 'react-native'
import { Card } from '@/components/basic/Card'
import type { DateLevel } from '@/components/chart/labels'
import { DateSlider } from '@/components/form/DateSlider'
import { DateStepper } from '@/components/form/DateStepper'
import { LoadFrame } from '@/components/page/LoadFrame'
import { useProfitCurves } from '@/components/revenue/useProfitCurves'
import { useIdentityCode } from '@/store/useIdentityCode'
import { TableFrame } from './CollapseTable'
import { DetailCollapseList } from './DetailCollapseList'
import { type DetailType, details } from './details'
import { levelOf, levels } from './levels'
import { RevenueChart } from './RevenueChart'
import { limitsOf, rangeUntil } from './range'
import type { AnalysedSystem } from './system'
import { TabPage } from './TabPage'
import { useDetailData } from './useDetailData'

interface Props {
  system: AnalysedSystem
  requestType: DetailType
  /** The last day that is looked at. */
  date: Date
  level: DateLevel
  onDateChange: (date: Date) => void
  onLevelChange: (level: DateLevel) => void
}

/** Revenue or energy of a system: a chart, and a table of the same dates. */
export function AnalysisTab({ system, requestType, date, level, onDateChange, onLevelChange }: Props) {
  const { systemId, productionTime } = system
  const { type, format } = levels[level]
  const range = rangeUntil(date, level, productionTime)
  const query = { id: systemId, requestType, dateType: level, range, identityCode: useIdentityCode() }
  const curves = useProfitCurves(query)
  const [rows, loadRows] = useDetailData(query)
  const load = async () => {
    const loaded = await Promise.all([curves.load(), loadRows()])
    return loaded.every(Boolean)
  }
  // Figures of one kind never stand under the name of another.
  const kind = `${requestType} ${level}`

  return (
    <TabPage load={load}>
      <Card titleMask title={details[requestType].unit === '元' ? '收益分布图' : '电量分布图'}>
        <DateSlider defaultDateType={type} onChange={(next) => onLevelChange(levelOf(next))} />
        <View style={styles.date}>
          <DateStepper
            showStep
            value={date}
            range={range}
            mode={type}
            format={format}
            {...limitsOf(productionTime)}
            onChange={onDateChange}
          />
        </View>
        <LoadFrame request={curves.request} onRetry={load}>
          <RevenueChart key={kind} curves={curves} level={level} />
        </LoadFrame>
      </Card>
      <TableFrame request={rows} onRetry={load}>
        <DetailCollapseList key={kind} request={rows} type={requestType} level={level} />
      </TableFrame>
    </TabPage>
  )
}

const styles = StyleSheet.create({ date: { marginVertical: 12 } })
