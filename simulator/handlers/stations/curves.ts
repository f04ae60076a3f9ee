import type { MetricCurve } from '@/services/endpoints/profit.records'
import type { Span } from '../../world/calendar'
import { timeText } from '../../world/clock'
import type { System } from '../../world/stations'
import type { World } from '../../world/world'

/** What the services of a station know under a tag, for each of some spans. */
export const curveOf = (
  { energy }: World,
  tag: string,
  systems: readonly System[],
  spans: readonly Span[],
): MetricCurve => ({
  tag,
  curves: spans.map((span) => ({
    dateTime: timeText(span.from),
    value: Number(energy.stationTag(tag, systems, span).toFixed(4)),
  })),
})
