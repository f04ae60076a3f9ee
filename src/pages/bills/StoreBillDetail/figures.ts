import type { StorageMeterInfo, StorageMeterPeriod } from '@/services/endpoints/storageStatement.records'
import { entriesOf } from '@/utils/entriesOf'
import { MISSING, s2n } from '@/utils/number'
import { inOrder, NONE, type Period } from '../statement/cells'

/** Here 0 is a figure, unlike in the statements of the sun's electricity. A text stands as it comes. */
export const figureText = (value: unknown, decimals = 2): string =>
  typeof value === 'number' ? value.toFixed(decimals) : value ? String(value) : NONE

/** "30%" for 0.3. No part at all counts as unknown. */
const percentText = (share: number | undefined) => `${share ? Number((100 * share).toFixed(2)) : MISSING}%`

/** How investor and site share a profit of which the investor gets a fraction. */
export function sharesOf(investorPart: unknown): { investor: string; site: string } {
  const part = s2n(investorPart)
  return { investor: percentText(part), site: percentText(part === undefined ? undefined : 1 - part) }
}

type PeriodInfo = Partial<StorageMeterPeriod>

/** A figure of a meter in each period of the day. */
const byPeriod = ({ periodInfos }: StorageMeterInfo, read: (info: PeriodInfo) => unknown) =>
  Object.fromEntries(inOrder(periodInfos).map((info) => [info.periodType, read(info)])) as Record<Period, unknown>

/** What a meter counted. */
export const energyRow = (meter: StorageMeterInfo) => byPeriod(meter, ({ e }) => e)

/** What a meter showed, and what it counted. */
export const readingRows = (meter: StorageMeterInfo) => [
  { empty: '上期电表\n示数', ...byPeriod(meter, ({ preReading }) => preReading) },
  { empty: '本期电表\n示数', ...byPeriod(meter, ({ currentReading }) => currentReading) },
  { empty: '电表示数\n增量', ...byPeriod(meter, ({ incrementReading }) => incrementReading) },
  { empty: '倍率', ...byPeriod(meter, () => meter.multiplier) },
  { empty: '电量', ...energyRow(meter) },
]

/** The readings of a meter that tells no periods apart. */
export const wholeReading = ({ periodInfos, multiplier }: StorageMeterInfo) => ({
  ...entriesOf(periodInfos).find(({ periodType }) => periodType === 'total'),
  multiplier,
})
