import Svg from 'react-native-svg'
import type { DailyProfitSegment } from '@/services/endpoints/profit.records'
import { shareOf } from '@/utils/number'
import { HalfRing } from './HalfRing'

const RADIUS = 100
const RING = 25

/** From the outer ring to the inner one. */
const colors = [
  { color: '#499CFA', rest: '#E5EFFA' },
  { color: '#FECB26', rest: '#FEF2CD' },
  { color: '#FF3A3E', rest: '#FFE3E3' },
]

/** A day's self-use rate, and how much of the expected energy was used on site and fed to the grid. */
export function TodayCharts({ profitDetail = {}, expectE }: Pick<DailyProfitSegment, 'profitDetail' | 'expectE'>) {
  const { selfUseRate, selfUseE, gridE } = profitDetail
  const expected = expectE ?? 1
  const shares = [shareOf(selfUseRate, 100), shareOf(selfUseE, expected), shareOf(gridE, expected)]
  return (
    <Svg width={2 * RADIUS} height={RADIUS}>
      {colors.map((ring, place) => (
        <HalfRing
          key={ring.color}
          centre={{ x: RADIUS, y: RADIUS }}
          radius={RADIUS - 34 * place}
          width={RING}
          share={shares[place] ?? 0}
          {...ring}
        />
      ))}
    </Svg>
  )
}
