import { emblem } from './kit/emblem'
import { glyph } from './kit/glyph'
import { ink } from './kit/palette'
import { landscape, tone } from './kit/scene'
import { words } from './kit/words'

export default {
  // A letter, whose text stands before its head.
  'report-top': landscape({ height: 280, tone: tone.paleBlue, horizon: 210, fade: 90, sight: 'field', panels: false }),
  'report-title': {
    width: 150,
    height: 40,
    body: words(0, 31, '月度报告', { size: 32, color: '#0A56C4', spacing: 2 }),
  },
  'report-icon': emblem('report', 84),
  assistant: emblem('assistant', 56),
  station: glyph('factory', { size: 14, color: ink.blue }),
}
