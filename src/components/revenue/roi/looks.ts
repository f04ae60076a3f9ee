import { Colors, token } from '@/theme/index'

export const looks = {
  blue: { panel: Colors.detailBgc, border: '#DCECFD', fill: [Colors.blue, Colors.blue] },
  dusk: { panel: '#FBFBFB', border: token.color.outline, fill: [token.color.linearMain, token.color.linearMainEnd] },
} as const

export type Look = (typeof looks)[keyof typeof looks]
