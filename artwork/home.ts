import { type EmblemName, emblem } from './kit/emblem'
import { disc, glyph } from './kit/glyph'
import { medal } from './kit/medal'
import { ink, ramp } from './kit/palette'
import { type Picture, stack } from './kit/picture'
import { landscape, type Tone, tone } from './kit/scene'
import { stage } from './kit/stage'

/** Figures on the coloured ground. */
const onGround = (name: string) => glyph(name, { size: 24, color: ink.white, fill: '#ffffff33' })

/** A tinted card with its emblem in the lower corner, behind the texts of a tile. */
const saving = (name: EmblemName, tint: string): Picture =>
  stack(
    {
      width: 98,
      height: 108,
      body: `<defs><linearGradient id="tint" x1="0" y1="0" x2="1" y2="1"><stop stop-color="${tint}" stop-opacity=".07"/><stop offset="1" stop-color="${tint}" stop-opacity=".2"/></linearGradient></defs><rect width="98" height="108" rx="8" fill="url(#tint)"/>`,
    },
    { picture: emblem(name, 30), x: 62, y: 72 },
  )

/** The sight stands beside the total; below it the ground is calm and dark enough for a row of small white figures. */
const head = (colors: Tone, sight: 'wind' | 'grid' | 'park') =>
  landscape({ height: 400, tone: colors, horizon: 152, fade: 130, sight, panels: false })

export default {
  // Grounds of the homes
  'bg-assets-manage': head({ ...tone.blue, bottom: '#1C72E4' }, 'wind'),
  'bg-care': head({ ...tone.azure, bottom: '#147FD2' }, 'grid'),
  'bg-powermonitor': head({ ...tone.ocean, bottom: '#0E82A4' }, 'park'),
  'bg-overview': landscape({ height: 400, tone: tone.violet, horizon: 205, fade: 130, sight: 'none' }),

  // Product apps
  'icon-switch-assetsmanage': emblem('assets', 44),
  'icon-switch-care': emblem('care', 44),
  'icon-switch-powermonitor': emblem('park', 44),
  'icon-top-switch-assetsmanage': glyph('chart-pie', { size: 18, color: ink.white, fill: '#ffffff33' }),
  'icon-top-switch-care': glyph('settings', { size: 18, color: ink.white, fill: '#ffffff33' }),
  'icon-top-switch-powermonitor': glyph('leaf', { size: 18, color: ink.white, fill: '#ffffff33' }),

  'banner-switch': onGround('arrow-right-left'),
  station: onGround('building-complex'),
  'station-power': onGround('panel'),
  'energy-consumption': onGround('battery-charging'),
  customers: onGround('handshake'),
  'pv-rate': onGround('house-plug'),
  'pv-income': onGround('coins'),
  'ess-soc': onGround('battery-medium'),
  'ess-income': onGround('hand-coins'),
  'green-rate': onGround('leaf'),
  'co2-reduction': onGround('cloud-check'),

  // Cards
  alarm: emblem('bell', 44),
  pv: emblem('pv', 24),
  collector: emblem('collector', 24),
  'icon-performance-ranking-no1': medal(1),
  'icon-performance-ranking-no2': medal(2),
  'icon-performance-ranking-no3': medal(3),
  'p-billing': emblem('receipt', 60),
  cos: emblem('gauge', 60),
  'run-task': emblem('task', 60),
  'create-power': emblem('target', 60),
  'run-analysis': emblem('analysis', 60),
  goSurvey: disc('chevron-right', { size: 13, colors: ramp.blue, share: 0.8 }),
  coal: saving('coal', '#F2701F'),
  co2: saving('co2', '#0A75EE'),
  tree: saving('tree', '#2FAE60'),

  // Curve card
  rate: glyph('plug-zap', { size: 16, color: ink.blue }),
  money: emblem('money', 32),
  energy: emblem('energy', 32),
  'arrow-up': glyph('chevrons-up', { size: 16, color: ink.faint }),

  questionnaire: stage('survey', { width: 83, height: 85, bright: true }),
}
