import { disc, tinted } from './kit/glyph'
import { ramp } from './kit/palette'
import { drawing } from './kit/picture'
import { landscape, tone } from './kit/scene'
import { stage } from './kit/stage'

export default {
  portrait: disc('user-round', { size: 46, colors: ramp.sky }),
  certifiedIcon: disc('badge-check', { size: 16, colors: ramp.amber }),
  'icon-project': tinted('folder-open', { size: 20 }),
  setting: tinted('settings', { size: 20 }),
  aboutUs: tinted('info', { size: 20 }),
  download: tinted('download', { size: 20 }),
  'icon-feedback': tinted('message-square-text', { size: 20 }),
  'project-card-bg': landscape({ width: 365, height: 160, tone: tone.paleBlue, horizon: 120 }),
  'self-into': drawing('self-into'),
  developing: stage('crane', { width: 160, height: 120 }),
}
