import { Colors, token } from '@/theme/index'

export const looks = {
  blue: {
    panel: Colors.detailBgc,
    border: '#DCECFD',
    fill: [Colors.blue, Colors.blue],
    bubble: { height: 20, borderRadius: 4 },
  },
  dusk: {
    panel: '#FBFBFB',
    border: token.color.outline,
    fill: [token.color.linearMain, token.color.linearMainEnd],
    bubble: { height: 22, borderRadius: 12 },
  },
} as const

export type Look = (typeof looks)[keyof typeof looks]
