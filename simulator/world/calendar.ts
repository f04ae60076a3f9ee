import { type Clock, type Day, dateOf, dayAt, dayOf, type Moment, startOf } from './clock'

export interface Span {
  from: Moment
  to: Moment
}

export type SpanKind = 'day' | 'month' | 'year'

const begin = (today: Day, kind: SpanKind, ago: number) => {
  const { year, month, date } = dateOf(today)
  if (kind === 'year') return startOf(dayAt(year - ago, 1))
  return startOf(kind === 'month' ? dayAt(year, month - ago) : dayAt(year, month, date - ago))
}

/** The day, month or year that began so long ago; the present one (0) goes until now. */
export const spanAgo = (clock: Clock, kind: SpanKind, ago = 0): Span => ({
  from: begin(clock.today(), kind, ago),
  to: ago === 0 ? clock.now() : begin(clock.today(), kind, ago - 1),
})

/** So many days, months or years up to the present one, the oldest first. */
export const lastSpans = (clock: Clock, kind: SpanKind, count: number) =>
  Array.from({ length: count }, (_, index) => spanAgo(clock, kind, count - 1 - index))

export const untilNow = (clock: Clock): Span => ({ from: 0, to: clock.now() })

/** "截至昨日": such figures end where today began. */
export const untilYesterday = (clock: Clock): Span => ({ from: 0, to: startOf(clock.today()) })

/** The month of yesterday, as far as its days are over: on the 1st this is the whole last month. */
export const monthOfYesterday = (clock: Clock): Span => ({
  from: begin(clock.today() - 1, 'month', 0),
  to: startOf(clock.today()),
})

/** The whole month or year, … that a day belongs to. */
export const spanAround = (day: Day, kind: SpanKind): Span => ({ from: begin(day, kind, 0), to: begin(day, kind, -1) })

/** Every day, month or year that a range touches, from its beginning and up to yesterday, or to another end. */
export function wholeSpans(clock: Clock, kind: SpanKind, range: Span, end = startOf(clock.today())): Span[] {
  const spans: Span[] = []
  let span = spanAround(dayOf(range.from), kind)
  while (span.from <= range.to && span.from < end) {
    spans.push({ from: span.from, to: Math.min(span.to, end) })
    span = spanAround(dayOf(span.to), kind)
  }
  return spans
}

/** What "today", "this month", "this year" and "in all" mean for figures that are not said to end yesterday. */
export const presentSpans = (clock: Clock) => ({
  today: spanAgo(clock, 'day'),
  month: spanAgo(clock, 'month'),
  year: spanAgo(clock, 'year'),
  ever: untilNow(clock),
})
