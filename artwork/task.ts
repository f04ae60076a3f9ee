import { glyph } from './kit/glyph'
import { ink } from './kit/palette'

/** Before a fact of a task; those that an alarm tells too stand with it. */
const sign = (name: string) => glyph(name, { size: 16, color: ink.faint })

export default {
  initiator: sign('user-round-pen'),
  processor: sign('hard-hat'),
  planned: sign('calendar-clock'),
  received: sign('inbox'),
  source: sign('signpost'),
  remark: sign('message-square-text'),
}
