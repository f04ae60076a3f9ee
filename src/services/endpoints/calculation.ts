import type {
  ProvinceCityRecord,
  PvCalculationInput,
  PvCalculationListRow,
  PvCalculationResult,
} from './calculation.records'
import type { PageResult } from './paging'
import { get, post } from './types'

/** PV investment calculation. */
export const pvCalculation = {
  prefix: '/api/micro-grid/measurement/pv/',
  provinceCity: get<{ dataList?: ProvinceCityRecord[] }>('province_city'),
  /** 元/kWh */
  businessPrice: get<number | undefined>('business_price'),
  /** Answers the id of the calculation. */
  commit: post<string | number>('commit'),
  result: get<PvCalculationResult>('{id}/result'),
  page: post<PageResult<PvCalculationListRow>>('page'),
  projectInfo: get<PvCalculationInput>('project_info'),
  /** 元 a year */
  yearOpCost: get<number | undefined>('year_op_cost'),
}
