import { glyph } from './kit/glyph'
import { ink } from './kit/palette'
import type { Picture } from './kit/picture'
import { words } from './kit/words'

/** Before a fact of a task; those that an alarm tells too stand with it. */
const sign = (name: string) => glyph(name, { size: 16, color: ink.faint })

/** Set on the record of some work, a little askew. */
const stamp = (text: string, color: string): Picture => ({
  width: 46,
  height: 46,
  body: `<g transform="rotate(-18 23 23)" opacity=".8"><circle cx="23" cy="23" r="21" fill="none" stroke="${color}" stroke-width="1.5"/><circle cx="23" cy="23" r="18" fill="none" stroke="${color}" stroke-width=".75" stroke-dasharray="2 1.5"/>${words(23, 27, text, { size: 11, color, align: 'middle' })}</g>`,
})

export default {
  initiator: sign('user-round-pen'),
  processor: sign('hard-hat'),
  planned: sign('calendar-clock'),
  received: sign('inbox'),
  source: sign('signpost'),
  remark: sign('message-square-text'),
  phone: sign('phone'),
  calendar: sign('calendar-days'),
  add: glyph('circle-plus', { size: 16, color: ink.blue }),
  'stamp-solved': stamp('已解决', ink.teal),
  'stamp-completed': stamp('已完成', ink.blue),
  'stamp-unsolved': stamp('未解决', ink.red),
}
