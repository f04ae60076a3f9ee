import { type EmblemName, emblem } from './kit/emblem'
import { glyph } from './kit/glyph'
import { ink, ramp } from './kit/palette'
import { type Picture, stack } from './kit/picture'
import { landscape, tone } from './kit/scene'
import { words } from './kit/words'

const entry = (name: EmblemName) => emblem(name, 56)

/** Invites to the survey, in the sizes of the banner that it takes turns with. */
function survey(width: number, height: number, title: number): Picture {
  const sign = 54
  const [x, y] = [width - sign - 16, height - sign - 10]
  const { top, bottom } = tone.violet
  return stack(
    {
      width,
      height,
      body: `<defs><linearGradient id="ground" x1="0" y1="0" x2="1" y2="1"><stop stop-color="${top}"/><stop offset="1" stop-color="${bottom}"/></linearGradient></defs>
        <rect width="${width}" height="${height}" fill="url(#ground)"/>
        <g fill="#fff" fill-opacity=".1" transform="translate(${x + sign / 2} ${y + sign / 2})"><circle r="${sign * 0.75}"/><circle r="${sign * 1.1}"/></g>
        ${words(16, 2 * title, '满意度调查', { size: title, color: ink.white })}
        ${words(16, 3.3 * title, '您的意见，我们在意', { size: title * 0.6, color: '#ffffffcc' })}`,
    },
    { picture: emblem('survey', sign), x, y },
  )
}

export default {
  // The totals stand in its middle.
  bg: landscape({
    height: 434,
    tone: { ...tone.blue, bottom: '#1C72E4' },
    horizon: 250,
    fade: 130,
    sight: 'field',
    panels: false,
  }),

  // Entries
  stations: entry('station'),
  brain: entry('brain'),
  'new-grid': entry('pylon'),
  bills: entry('receipt'),
  alarms: entry('siren'),
  'power-factor-error': emblem('gauge', 56, [ramp.red, ramp.orange]),
  'power-factor-normal': emblem('gauge', 56, [ramp.teal, ramp.sky]),
  'power-factor-nodata': emblem('gauge', 56, [ramp.grey, ramp.grey]),

  // Announcement
  speaker: glyph('megaphone', { size: 12, color: ink.white }),
  close: glyph('x', { size: 9, color: ink.white, stroke: 1.2 }),

  flip: glyph('arrow-right-left', { size: 14, color: ink.soft }),
  'questionnaire-short': survey(160, 127, 18),
  questionnaire: survey(335, 90, 20),
}
