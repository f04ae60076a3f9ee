import { Fragment } from 'react'
import Svg, { Line } from 'react-native-svg'
import { type PricedHours, periodColor, sharesOfDay } from './tariffPeriods'

const HEIGHT = 6

/** Colours the hours of a day by the price of their electricity. */
export function TariffStrip({ periods }: { periods: readonly PricedHours[] }) {
  let begin = 0
  return (
    <Svg width="100%" height={HEIGHT}>
      {sharesOfDay(periods).map((share, index) => {
        const [from, to] = [begin, begin + share]
        begin = to
        return <Segment key={from} from={from} to={to} color={periodColor(periods[index]?.name ?? '')} />
      })}
    </Svg>
  )
}

/** A dotted line between the two ends of a period. */
function Segment({ from, to, color }: { from: number; to: number; color: string }) {
  const [left, right] = [`${from}%`, `${to}%`]
  return (
    <Fragment>
      <Line x1={left} x2={left} y1={0} y2={HEIGHT} stroke={color} strokeWidth={2} />
      <Line x1={left} x2={right} y1={HEIGHT / 2} y2={HEIGHT / 2} stroke={color} strokeDasharray="5 2" />
      <Line x1={right} x2={right} y1={0} y2={HEIGHT} stroke={color} strokeWidth={2} />
    </Fragment>
  )
}
