import { Dimension } from '@/theme'

export interface BillTableColumn<Key extends string> {
  name: string
  /** Which field of a row stands in it. */
  key: Key
  width: number
}

/** Of a card of the statement, from edge to edge. */
const CARD = Dimension.deviceW - 32

/** No column is narrower than a fifth of the card. */
export const LABEL_WIDTH = Math.max(70, CARD / 5)

const alike = <Key extends string>(
  width: number,
  columns: readonly (readonly [name: string, key: Key])[],
): BillTableColumn<Key>[] => columns.map(([name, key]) => ({ name, key, width }))

const periods = [
  ['(尖)', 'critical'],
  ['(峰)', 'peak'],
  ['(平)', 'flat'],
  ['(谷)', 'valley'],
  ['(深谷)', 'deep'],
  ['(总)', 'total'],
] as const

/** What each period of the day brought or cost. */
export const gainsColumns = [
  { name: '时段', key: 'periodType' as const, width: LABEL_WIDTH },
  ...alike((CARD - LABEL_WIDTH) / 3, [
    ['单价(元)', 'price'],
    ['电量(kWh)', 'e'],
    ['金额(元)', 'profit'],
  ]),
]

/** The readings of a meter for each period. */
export const hasPointsColumns = alike(LABEL_WIDTH, [['', 'empty'], ...periods])

/** Its energies alone. */
export const noPointsColumns = alike(CARD / 4, periods)

/** The readings of a meter as a whole. */
export const noAttachPointsColumns = alike(CARD / 4, [
  ['上期电表示数', 'preReading'],
  ['本期电表示数', 'currentReading'],
  ['电表示数增量', 'incrementReading'],
  ['倍率', 'multiplier'],
])
