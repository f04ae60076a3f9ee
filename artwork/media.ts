import { disc, glyph } from './kit/glyph'
import { ink, ramp } from './kit/palette'

const onBlack = (name: string) => glyph(name, { size: 24, color: ink.white })

export default {
  'flash-on': onBlack('zap'),
  'flash-off': onBlack('zap-off'),
  'switch-camera': onBlack('switch-camera'),
  close: onBlack('x'),
  'arrow-down': glyph('chevron-down', { size: 14, color: ink.white }),
  trash: onBlack('trash-2'),
  'icon-success': disc('check', { size: 18, colors: ramp.blue }),
  'icon-white-circle': onBlack('circle'),
  'icon-add-pic': glyph('plus', { size: 60, color: ink.hint }),
  'remove-picture': disc('x', { size: 16, colors: ramp.grey }),
}
