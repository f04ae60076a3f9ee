import { scaleFont } from './scale'

const type = (fontSize: number, lineHeight: number, fontWeight: 'bold' | '400') => ({
  fontSize,
  lineHeight,
  fontWeight,
})

export const token = {
  color: {
    primary: '#0A75EE',
    danger: '#ff4848',
    dangerContainer: '#ff48481a',
    caution: '#FAAB0C',
    great: '#23B8A9',
    surface: '#fff',
    surfaceDim: '#f6f7f9',
    text: '#212121',
    textLow: '#646566',
    linearMain: '#4D51D5',
    linearMainEnd: '#C84773',
    outline: '#eaeaea',
    elevation: '#60A4FF0C',
  },
  shape: {
    radius: {
      none: 0,
      extraSmall: scaleFont(2),
      small: scaleFont(4),
      medium: scaleFont(8),
      large: scaleFont(12),
    },
  },
  /** Unscaled: `Text` scales them when it draws. */
  typography: {
    typescale: {
      title: { large: type(20, 28, 'bold'), medium: type(16, 22, 'bold'), small: type(14, 20, 'bold') },
      body: { large: type(16, 24, '400'), medium: type(14, 20, '400'), small: type(12, 16, '400') },
      label: { large: type(14, 20, '400'), medium: type(12, 16, '400'), small: type(11, 14, '400') },
    },
  },
  space: {
    none: 0,
    tiny: scaleFont(2),
    extraSmall: scaleFont(4),
    small: scaleFont(8),
    medium: scaleFont(12),
    large: scaleFont(16),
    extraLarge: scaleFont(20),
  },
} as const
