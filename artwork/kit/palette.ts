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
  blue: ['#5CB0FF', '#0A75EE'],
  sky: ['#7ADBFF', '#22A0F2'],
  teal: ['#5FE0CC', '#17A596'],
  green: ['#8BE28F', '#2FAE60'],
  amber: ['#FFD466', '#FA9F0A'],
  orange: ['#FFB07C', '#F2701F'],
  red: ['#FF8F8F', '#EA3346'],
  violet: ['#9A9DFF', '#5A5CE0'],
  rose: ['#F796B0', '#D04B7C'],
  dusk: ['#4D51D5', '#C84773'],
  grey: ['#C9D0DA', '#97A1B2'],
} as const satisfies Record<string, readonly [string, string]>

export type Ramp = readonly [string, string]
