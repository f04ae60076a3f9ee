import { disc, glyph } from './kit/glyph'
import { ink, ramp } from './kit/palette'

const onGround = (name: string) => glyph(name, { size: 18, color: ink.white, fill: '#ffffff33' })

export default {
  'set-home': onGround('house-plus'),
  'switch-home': onGround('arrow-right-left'),

  // How stations run
  normal: disc('check', { size: 24, colors: ramp.teal }),
  abnormal: disc('triangle-alert', { size: 24, colors: ramp.red }),
}
