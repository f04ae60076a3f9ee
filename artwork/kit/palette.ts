import { Colors } from '../../src/theme/colors'

/** Single colours for line glyphs. */
export const ink = {
  text: Colors.txtDark,
  soft: Colors.txtLight,
  faint: Colors.txtDesc,
  hint: Colors.txtHint,
  white: Colors.white,
  blue: Colors.blue,
  teal: Colors.green,
  amber: Colors.yellow,
  orange: Colors.orange,
  red: Colors.red,
  violet: '#4D51D5',
  rose: '#C84773',
} as const

/** Two ends of a gradient, light to deep, for tiles and discs. */
export const ramp = {
  blue: ['#4AA3FF', '#0A75EE'],
  sky: ['#6FD0FF', '#1E9BEF'],
  teal: ['#4FD9C6', '#17A596'],
  green: ['#7FD98B', '#2FAE60'],
  amber: ['#FFCB52', '#F79A0A'],
  orange: ['#FFA36B', '#F06A1D'],
  red: ['#FF7A7F', '#E92C41'],
  violet: ['#7F83F7', '#4D51D5'],
  rose: ['#F0809F', '#C84773'],
  dusk: ['#4D51D5', '#C84773'],
  grey: ['#C4CAD4', '#98A1B0'],
} as const satisfies Record<string, readonly [string, string]>

export type Ramp = readonly [string, string]
