import { disc } from './kit/glyph'
import { ramp } from './kit/palette'
import { landscape, tone } from './kit/scene'

/** Beside the name of a system that is not in service yet. */
const stage = (name: string) => disc(name, { size: 24, colors: ramp.blue })

export default {
  'grid-bg': landscape({ height: 293, tone: tone.paleBlue, horizon: 96, fade: 150, sight: 'grid', panels: false }),
  construction: stage('hammer'),
  adjusting: stage('wrench'),
}
