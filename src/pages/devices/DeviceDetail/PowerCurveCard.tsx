import dayjs from 'dayjs'
import { Image, Pressable, StyleSheet } from 'react-native'
import arrow from '@/assets/img/common/back.png'
import { Card } from '@/components/basic/Card'
import { LoadFrame } from '@/components/page/LoadFrame'
import type { DayPoint } from '@/services/endpoints/devices.records'
import type { RequestState } from '@/services/useRequest'
import { DevicePowerCurveChart } from './DevicePowerCurveChart'

const DATE = 'YYYY-MM-DD'

interface Props {
  /** "YYYY-MM-DD"; today until it is known. */
  day?: string
  /** The first day, where it is known. */
  productTime?: string | null
  request: RequestState<{ dataList?: DayPoint[] }>
  onRetry: () => void
  onChange: (day: string) => void
}

const none: DayPoint[] = []

/** The power of an inverter on one day, with arrows to the day before and the day after. */
export function PowerCurveCard({ day, productTime, request, onRetry, onChange }: Props) {
  const today = dayjs().format(DATE)
  const shown = day ?? today
  const neighbour = (distance: number) => dayjs(shown).add(distance, 'day').format(DATE)
  const isFirst = !!productTime && shown <= dayjs(productTime).format(DATE)
  return (
    <Card title="功率曲线" titleDesc={dayjs(shown).format('M月D日')}>
      <LoadFrame request={request} onRetry={onRetry}>
        <DevicePowerCurveChart sourceData={request.data?.data?.dataList ?? none} date={shown} />
      </LoadFrame>
      {!isFirst && <Arrow label="前一天" style={styles.before} onPress={() => onChange(neighbour(-1))} />}
      {shown < today && <Arrow label="后一天" style={styles.after} onPress={() => onChange(neighbour(1))} />}
    </Card>
  )
}

interface ArrowProps {
  label: string
  style: typeof styles.before | typeof styles.after
  onPress: () => void
}

const Arrow = ({ label, style, onPress }: ArrowProps) => (
  <Pressable role="button" aria-label={label} onPress={onPress} style={[styles.arrow, style]}>
    <Image source={arrow} fadeDuration={0} />
  </Pressable>
)

const styles = StyleSheet.create({
  // Beside the plot, at the edges of the card.
  arrow: { position: 'absolute', top: 48, height: 72, justifyContent: 'center' },
  before: { left: -16 },
  after: { right: -16, transform: [{ scaleX: -1 }] },
})
