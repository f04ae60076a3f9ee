import { StyleSheet, View } from 'react-native'
import { Card } from '@/components/basic/Card'
import type { DateLevel } from '@/components/chart/labels'
import { DateSlider } from '@/components/form/DateSlider'
import { DateStepper } from '@/components/form/DateStepper'
import { LoadFrame } from '@/components/page/LoadFrame'
import { MyRefreshControl } from '@/components/pull-refresh/MyRefreshControl'
import { MyScrollView } from '@/components/pull-refresh/MyScrollView'
import { useProfitCurves } from '@/components/revenue/useProfitCurves'
import { usePull } from '@/hooks/usePull'
import { useIdentityCode } from '@/store/useIdentityCode'
import { DetailCollapseList } from './DetailCollapseList'
import { type DetailType, details } from './details'
import { levelOf, levels } from './levels'
import { RevenueChart } from './RevenueChart'
import { limitsOf, rangeUntil } from './range'
import type { AnalysedSystem } from './system'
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
  const pull = usePull(async () => {
    const loaded = await Promise.all([curves.load(), loadRows()])
    return loaded.every(Boolean)
  })
  // Figures of one kind never stand under the name of another.
  const kind = `${requestType} ${level}`

  return (
    <MyScrollView
      showsVerticalScrollIndicator={false}
      refreshControl={<MyRefreshControl {...pull} />}
      style={styles.page}
      contentContainerStyle={styles.content}
    >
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
        <LoadFrame request={curves.request} onRetry={curves.load}>
          <RevenueChart key={kind} curves={curves} level={level} />
        </LoadFrame>
      </Card>
      <LoadFrame request={rows} onRetry={loadRows}>
        <DetailCollapseList key={kind} request={rows} type={requestType} level={level} />
      </LoadFrame>
    </MyScrollView>
  )
}

const styles = StyleSheet.create({
  // Cards scroll to the edges of the screen, past the margin of the tabs.
  page: { margin: -16 },
  content: { padding: 16 },
  date: { marginVertical: 12 },
})
