import type { CascadeOption, CascadeValue } from '@/components/form/date/cascade'
import type { QueryCondition } from '@/services/endpoints/paging'
import type { Province } from '@/services/endpoints/ranking.records'
import { SYSTEM_TYPE_ENUM, SYSTEM_TYPE_MAP } from '@/utils/codes/system'
import { monthOfYesterday } from '@/utils/dates'
import { entriesOf } from '@/utils/entriesOf'

/** What the ranking is about; each member from the top down. */
export interface RankingQueryValue {
  /** Year and month, as "2026" and "06". */
  time: CascadeValue
  /** The names of province and city. */
  region: CascadeValue
  system: CascadeValue
}

const YEARS = 10
const ALL = '全部'

export function firstQuery(): RankingQueryValue {
  const month = monthOfYesterday()
  return {
    time: [month.format('YYYY'), month.format('MM')],
    region: [ALL, ALL],
    system: [SYSTEM_TYPE_ENUM.DistributedPV],
  }
}

/** Ten years with their months, the latest first: a month counts once a day of it is over. */
export function getTimeColumns(): CascadeOption[] {
  const last = monthOfYesterday()
  return Array.from({ length: YEARS }, (_, before) => {
    const year = last.year() - before
    const months = before === 0 ? last.month() + 1 : 12
    return {
      label: `${year}年`,
      value: String(year),
      children: Array.from({ length: months }, (_, index) => months - index).map((month) => ({
        label: `${month}月`,
        value: String(month).padStart(2, '0'),
      })),
    }
  })
}

const named = ({ name }: { name?: string | null }) => (name ? [{ label: name, value: name }] : [])
const all = { label: ALL, value: ALL }

export const getRegionColumns = (provinces?: readonly Province[] | null): CascadeOption[] => [
  { ...all, children: [all] },
  ...entriesOf(provinces).flatMap((province) =>
    named(province).map((option) => ({
      ...option,
      children: [all, ...entriesOf(province.citydistrictList).flatMap(named)],
    })),
  ),
]

export const systemColumns: CascadeOption[] = [SYSTEM_TYPE_ENUM.DistributedPV, SYSTEM_TYPE_ENUM.EssStation].map(
  (type) => ({ label: SYSTEM_TYPE_MAP[type]?.name ?? type, value: type }),
)

export function conditionsOf({ time, region, system }: RankingQueryValue): QueryCondition[] {
  const area = region.filter((name) => name !== ALL).join('')
  return [
    { column: 'month', matchType: 'Equals', matchValue: time.join('-') },
    ...(area ? [{ column: 'areaBelong', matchType: 'Like', matchValue: area } as const] : []),
    { column: 'systemType', matchType: 'Equals', matchValue: system.join() },
  ]
}

/** How the choice reads; the whole of a province needs no word. */
export const titlesOf = ({ time, region, system }: RankingQueryValue) => ({
  time: time.join('/'),
  region: region.join(',').replace(`,${ALL}`, ''),
  system: SYSTEM_TYPE_MAP[system.join()]?.name,
})
