import type { PowerFactorMonthOverview } from '@/services/endpoints/powerFactor.records'
import { entriesOf } from '@/utils/entriesOf'

/** In which groups stations are counted, in the order shown. */
export const powerFactorGroups = [
  {
    key: 'riskCount',
    label: '功率因数需关注',
    color: 'rgba(247, 147, 0, 1)',
    borderColor: 'rgba(247, 147, 0, 1)',
    backgroundColor: 'rgba(247, 147, 0, 0.1)',
  },
  {
    key: 'noRiskCount',
    label: '功率因数正常',
    color: 'rgba(35, 184, 169, 1)',
    borderColor: 'rgba(0, 187, 169, 1)',
    backgroundColor: 'rgba(0, 187, 169, 0.06)',
  },
  {
    key: 'noPfCount',
    label: '暂无法获取',
    color: 'rgba(150, 151, 153, 1)',
    borderColor: 'rgba(150, 151, 153, 1)',
    backgroundColor: 'rgba(150, 151, 153, 0.11)',
  },
] as const

export type GroupKey = (typeof powerFactorGroups)[number]['key']

/** The stations of the chosen groups: `null` for all, nothing while the groups are not known. */
export function stationsIn(overview: PowerFactorMonthOverview | undefined, chosen: readonly GroupKey[]) {
  if (chosen.length === 0) return null
  if (!overview) return undefined
  return powerFactorGroups
    .filter(({ key }) => chosen.includes(key))
    .flatMap(({ key }) => entriesOf(overview[key]?.stationIdList))
}
