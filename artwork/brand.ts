import { glyph, tile } from './kit/glyph'
import { ink, ramp } from './kit/palette'
import { backdrop } from './kit/scene'

export default {
  // Logos
  'tavio-logo': tile('sun', { size: 60, colors: ramp.blue }),
  'icon-logo': glyph('sun', { size: 24, color: ink.hint }),
  'monitor-logo': tile('solar-panel', { size: 60, colors: ramp.blue }),
  'monitor-logo-grey': tile('solar-panel', { size: 60, colors: ramp.grey }),
  'qxr-logo': tile('wind', { size: 60, colors: ramp.teal }),
  'qxr-footer': glyph('wind', { size: 24, color: ink.hint }),
  'qxr-stone': tile('wind', { size: 60, colors: ramp.green }),
  'qxr-stone-grey': tile('wind', { size: 60, colors: ramp.grey }),
  // Backgrounds
  'login-bg': backdrop(375, 207, 'blue'),
  'qxr-login-bg': backdrop(375, 207, 'teal'),
  lightBg: backdrop(375, 203, 'blue'),
  'qxr-light-bg': backdrop(375, 203, 'teal'),
  newheaderbg: backdrop(375, 240, 'blue'),
  'qxr-bg': backdrop(375, 240, 'teal'),
  'station-detail-header-bg': backdrop(375, 300, 'blue'),
  'qxr-station-detail-header-bg': backdrop(375, 300, 'teal'),
  personHeaderBackgroundImg: backdrop(375, 240, 'blue'),
  'qxr-personHeaderBackgroundImg': backdrop(375, 240, 'teal'),
}
