import { groups } from '@/services/endpoints/groups'
import { failure } from '../../http/answers'
import { round } from '../../http/figures'
import { serve } from '../../http/routes'
import { type SpanKind, wholeSpans } from '../../world/calendar'
import { momentAt, timeText } from '../../world/clock'

const { stationV3Profit } = groups['3.0']

/** Of one system, or of all that a station has. */
serve(
  stationV3Profit.curves,
  ({ world: { clock, energy }, systems, text, list }) => {
    const asked = systems.filter(({ id, station }) => [id, station.id].includes(text('id')))
    if (!asked.length) throw failure('A0404', '系统不存在')
    const range = { from: momentAt(text('startTime')), to: momentAt(text('endTime')) }
    const spans = wholeSpans(clock, text('dimension') as SpanKind, range).filter(({ to }) =>
      asked.some(({ since }) => since < to),
    )
    return {
      dataList: list('queryTags').map((tag) => ({
        tag: String(tag),
        curves: spans.map((span) => ({
          dateTime: timeText(span.from),
          value: round(energy.stationTag(String(tag), asked, span), 4),
        })),
      })),
    }
  },
  { ignores: ['identityCode'] },
)
