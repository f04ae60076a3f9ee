import { StyleSheet } from 'react-native'
import { Card } from '@/components/basic/Card'
import { Empty } from '@/components/page/Empty'
import { LoadFrame } from '@/components/page/LoadFrame'
import { useLoad } from '@/hooks/useLoad'
import { useApi } from '@/services/useApi'
import { entriesOf } from '@/utils/entriesOf'
import type { MonthRange } from './months'
import { PfAdjustRecordRow } from './PfAdjustRecordRow'

interface Props {
  stationId?: string | number
  nodeId?: string
  monRange: MonthRange
}

const condition = (column: string, matchValue: string) => ({ column, matchType: 'Equals', matchValue })

/** What inverters did for the power factor of a gate, by month, or by day of a single month. */
export function PfAdjustRecords({ stationId, nodeId, monRange: [first, last] }: Props) {
  const [request, load] = useLoad(
    useApi().powerFactor.powerFactorhistoryMonthPage,
    nodeId
      ? {
          stationId,
          nodeId,
          current: 1,
          size: 9999,
          queryConditions: [condition('startMonth', first), condition('endMonth', last)],
        }
      : null,
  )
  const page = request.data?.data
  const records = entriesOf(page?.dataList)
  const isEmpty = !nodeId || (request.data && records.length === 0)
  return (
    <Card titleMask title="功率因数调节历史记录" style={styles.card}>
      <LoadFrame request={request} onRetry={load} style={styles.content}>
        {records.map((record, index) => (
          <PfAdjustRecordRow
            key={record.month ?? index}
            data={record}
            isLast={index === records.length - 1}
            needDayData={first === last}
          />
        ))}
        {isEmpty && <Empty desc={page?.globalMessage ?? ''} style={styles.empty} />}
      </LoadFrame>
    </Card>
  )
}

const styles = StyleSheet.create({
  card: { minHeight: 400, borderRadius: 12 },
  content: { minHeight: 300 },
  empty: { height: 300 },
})
