import type { PerformanceRankEntry } from './home.records'
import type { PageResult } from './paging'

/** The stations of one month, the best first unless another order is asked for. */
export interface PerformanceRanking extends PageResult<PerformanceRankEntry> {
  /** A day of that month. */
  date?: string | null
}

interface Region {
  name: string
  /** Administrative code. */
  adcode: string | number
}

export interface Province extends Region {
  citydistrictList?: Region[] | null
}

export interface ProvinceList {
  dataList?: Province[] | null
}
