import { disc, glyph } from './kit/glyph'
import { ink, ramp } from './kit/palette'
import { type Picture, stack } from './kit/picture'

const onBlack = (name: string) => glyph(name, { size: 24, color: ink.white })

const addTile: Picture = stack(
  {
    width: 72,
    height: 72,
    body: '<rect x=".5" y=".5" width="71" height="71" rx="7.5" fill="#F6F7F9" stroke="#DCDEE0" stroke-dasharray="4 3"/>',
  },
  { picture: glyph('camera', { size: 28, color: ink.faint }) },
)

export default {
  'flash-on': onBlack('zap'),
  'flash-off': onBlack('zap-off'),
  'switch-camera': onBlack('switch-camera'),
  close: onBlack('x'),
  'arrow-down': glyph('chevron-down', { size: 14, color: ink.white }),
  trash: onBlack('trash-2'),
  'trash-dark': glyph('trash-2', { size: 24, color: ink.text }),
  'icon-success': disc('check', { size: 18, colors: ramp.blue }),
  'icon-white-circle': onBlack('circle'),
  'icon-add-pic': addTile,
  upload: glyph('upload', { size: 20, color: ink.faint }),
  'file-pdf': glyph('file-text', { size: 28, color: ink.red }),
  'file-text': glyph('file-text', { size: 28, color: ink.blue }),
  'file-sheet': glyph('file-spreadsheet', { size: 28, color: ink.teal }),
  'remove-picture': disc('x', { size: 16, colors: ramp.grey }),
}
