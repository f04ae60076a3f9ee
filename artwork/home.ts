import { disc, glyph, tile, tinted } from './kit/glyph'
import { ink, ramp } from './kit/palette'
import { backdrop } from './kit/scene'

const onBlue = (name: string) => glyph(name, { size: 24, color: ink.white })

export default {
  // Grounds of the homes
  'bg-assets-manage': backdrop(375, 320, 'blue'),
  'bg-care': backdrop(375, 320, 'blue'),
  'bg-powermonitor': backdrop(375, 320, 'blue'),
  'bg-overview': backdrop(375, 260, 'blue'),
  // Product apps
  'icon-switch-assetsmanage': tile('chart-pie', { size: 44, colors: ramp.blue }),
  'icon-switch-care': tile('wrench', { size: 44, colors: ramp.teal }),
  'icon-switch-powermonitor': tile('leaf', { size: 44, colors: ramp.green }),
  'icon-top-switch-assetsmanage': glyph('chart-pie', { size: 18, color: ink.white }),
  'icon-top-switch-care': glyph('wrench', { size: 18, color: ink.white }),
  'icon-top-switch-powermonitor': glyph('leaf', { size: 18, color: ink.white }),
  // Figures on the coloured ground
  'banner-switch': onBlue('arrow-right-left'),
  station: onBlue('building-complex'),
  'station-power': onBlue('solar-panel'),
  'energy-consumption': onBlue('battery-charging'),
  customers: onBlue('handshake'),
  'pv-rate': onBlue('house-plug'),
  'pv-income': onBlue('coins'),
  'ess-soc': onBlue('battery-medium'),
  'ess-income': onBlue('hand-coins'),
  'green-rate': onBlue('leaf'),
  'co2-reduction': onBlue('cloud-check'),
  // Cards
  alarm: disc('siren', { size: 40, colors: ramp.red }),
  pv: tinted('solar-panel', { size: 20 }),
  collector: tinted('router', { size: 20 }),
  'icon-performance-ranking-no1': disc('medal', { size: 23, colors: ramp.amber }),
  'p-billing': tile('receipt-japanese-yen', { size: 60, colors: ramp.blue }),
  cos: tile('gauge', { size: 60, colors: ramp.violet }),
  'run-task': tile('clipboard-check', { size: 60, colors: ramp.teal }),
  'create-power': tile('target', { size: 60, colors: ramp.amber }),
  'run-analysis': tile('chart-no-axes-combined', { size: 60, colors: ramp.sky }),
  goSurvey: disc('chevron-right', { size: 13, colors: ramp.blue }),
  // Social contribution
  coal: tinted('mountain', { size: 60, color: ink.amber }),
  co2: tinted('cloud', { size: 60, color: ink.blue }),
  tree: tinted('tree-deciduous', { size: 60, color: ink.teal }),
  // Curve card
  rate: tinted('plug-zap', { size: 16 }),
  money: disc('japanese-yen', { size: 28, colors: ramp.amber }),
  energy: disc('zap', { size: 28, colors: ramp.blue }),
  'arrow-up': glyph('chevrons-up', { size: 16, color: ink.faint }),
  // Survey
  questionnaire: tinted('clipboard-list', { size: 120 }),
}
