import { StyleSheet } from 'react-native'
import { Card } from '@/components/basic/Card'
import { Charts } from '@/components/chart/Charts'
import { DateStepper } from '@/components/form/DateStepper'
import { LoadFrame } from '@/components/page/LoadFrame'
import type { RequestState } from '@/services/useRequest'

interface Props {
  date: Date
  dateChange: (date: Date) => void
  /** Made by `getOption`; without one the place of the chart stays empty. */
  option?: object
  /** Of the curve, so that the chart can wait for it and offer to try again. */
  request?: Pick<RequestState<unknown>, 'data' | 'loading' | 'error'>
  onRetry?: () => void
}

/** The power with which a storage is charged and discharged over a day. */
export function StoragePowerCurveCard({
  date,
  dateChange,
  option = nothing,
  request = idle,
  onRetry = () => {},
}: Props) {
  return (
    <Card titleMask title="储能充放电曲线" blockStyle={styles.block}>
      <DateStepper showStep value={date} minDate={EPOCH} maxDate={new Date()} onChange={dateChange} />
      <LoadFrame request={request} onRetry={onRetry} style={styles.chart}>
        <Charts notMerge options={option} height={200} />
      </LoadFrame>
    </Card>
  )
}

const EPOCH = new Date(0)
const nothing = {}
const idle = { loading: false }

const styles = StyleSheet.create({ block: { paddingBottom: 20 }, chart: { marginTop: 10 } })
