import type { PerWorkspace } from './types'

const shared = {
  KWH: 'kWh',
  WKWH: 'MWh',
  GKWH: 'GWh',
  KW: 'kW',
  MW: 'MW',
  GW: 'GW',
  W: 'W',
  VAR: 'Var',
  KVAR: 'kVar',
  MVAR: 'MVar',
  WM2: 'W/㎡',
  KG: 'kg',
  C: '℃',
  WIND: 'm/s',
  A: 'A',
  V: 'V',
  HZ: 'Hz',
  DEG: '°',
  KE: '棵',
  KKE: '千棵',
  EQHOUR: 'h',
  MJM2: 'MJ/m²',
}

/** Labels of the figures' units. */
export const units = {
  '3.0': {
    ...shared,
    MWH: 'MWh',
    GWH: 'GWh',
    YUAN: '元',
    WYUAN: '万元',
    YYUAN: '亿元',
    CNY: 'CNY',
    WCNY: '万CNY',
    T: '吨',
    KT: '千吨',
    MV: 'mV',
    AMOUNT: '',
    AMOUNTW: '万',
    AMOUNTY: '亿',
    PERCENT: '%',
  },
  '2.0': { ...shared, YUAN: 'CNY', WYUAN: '万CNY', T: 'ton' },
} satisfies PerWorkspace<Record<string, string>>

export type Units = (typeof units)['2.0']
