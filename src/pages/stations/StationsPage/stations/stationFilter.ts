import dayjs from 'dayjs'
import type { QueryCondition } from '@/services/endpoints/paging'
import type { DistrictOption } from '@/services/endpoints/stations.records'
import { type ConstructionCode, ConstructionStatusMap } from '@/utils/codes/construction'

/** What of the stations is wanted; nothing chosen means all. */
export interface StationFilter {
  /** In the order in which they were chosen. */
  elements: readonly string[]
  /** Connected to the grid within so many months. */
  months?: number
  construction?: string
  /** A province, then a city of it. */
  region: readonly DistrictOption[]
}

export const everyStation = (): StationFilter => ({ elements: [], region: [] })

export const stationElementOptions = ['光伏', '储能', '充电桩', '用能', '风电', '用水'].map((label) => ({
  label,
  value: label,
}))

export const gridTimeOptions = [
  { label: '近1个月', value: 1 },
  { label: '近3个月', value: 3 },
  { label: '近6个月', value: 6 },
  { label: '近1年', value: 12 },
]

const constructionStatuses: ConstructionCode[] = ['InService', 'InConstruction', 'Adjusting']

export const statusOfConstructionOptions: { label: string; value: string }[] = constructionStatuses.map((value) => ({
  label: ConstructionStatusMap[value].name,
  value,
}))

export const countChosen = ({ elements, months, construction, region }: StationFilter) =>
  elements.length + [months, construction, region[0]].filter(Boolean).length

export function conditionsFor({ elements, months, construction, region }: StationFilter): QueryCondition[] {
  const conditions: QueryCondition[] = []
  if (elements.length > 0) conditions.push({ column: 'stationElements', matchType: 'In', matchValue: elements })
  if (months) {
    const today = dayjs()
    const days = [today.subtract(months, 'month'), today].map((day) => day.format('YYYY-MM-DD'))
    conditions.push({ column: 'productionTime', matchType: 'In', matchValue: days })
  }
  if (construction) conditions.push({ column: 'statusOfConstruction', matchType: 'Equals', matchValue: construction })
  if (region.length > 0) {
    const place = region.map(({ value }) => value).join('')
    conditions.push({ column: 'areaName', matchType: 'Like', matchValue: place })
  }
  return conditions
}
