import { type Clock, dateOf, dayAt, type Moment, startOf } from './clock'

export interface Span {
  from: Moment
  to: Moment
}

export type SpanKind = 'day' | 'month' | 'year'

const begin = (clock: Clock, kind: SpanKind, ago: number) => {
  const { year, month, date } = dateOf(clock.today())
  if (kind === 'year') return startOf(dayAt(year - ago, 1))
  return startOf(kind === 'month' ? dayAt(year, month - ago) : dayAt(year, month, date - ago))
}

/** The day, month or year that began so long ago; the present one (0) goes until now. */
export const spanAgo = (clock: Clock, kind: SpanKind, ago = 0): Span => ({
  from: begin(clock, kind, ago),
  to: ago === 0 ? clock.now() : begin(clock, kind, ago - 1),
})

/** So many days, months or years up to the present one, the oldest first. */
export const lastSpans = (clock: Clock, kind: SpanKind, count: number) =>
  Array.from({ length: count }, (_, index) => spanAgo(clock, kind, count - 1 - index))

export const untilNow = (clock: Clock): Span => ({ from: 0, to: clock.now() })
