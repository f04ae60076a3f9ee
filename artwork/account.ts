import { disc, glyph, tinted } from './kit/glyph'
import { ramp } from './kit/palette'
import { backdrop } from './kit/scene'

export default {
  portrait: disc('user-round', { size: 46, colors: ramp.sky }),
  certifiedIcon: disc('badge-check', { size: 16, colors: ramp.amber }),
  'icon-project': tinted('folder-open', { size: 20 }),
  setting: tinted('settings', { size: 20 }),
  aboutUs: tinted('info', { size: 20 }),
  download: tinted('download', { size: 20 }),
  'icon-feedback': tinted('message-square-text', { size: 20 }),
  'project-card-bg': backdrop(365, 160, 'blue'),
  'self-into': glyph('tag', { size: 17 }),
}
