import type { PerWorkspace } from '@/workspace/types'

export interface GuaranteeLook {
  title: string
  /** What has fallen behind, before its number. */
  behind: string
  whiteHeader: boolean
  /** From so many kWh on the month is counted in 万kWh. */
  many: number
  /** The period stands above the month. */
  periodFirst: boolean
}

/** "3.0" follows each PV system, "2.0" each station. */
export const guaranteeLooks: PerWorkspace<GuaranteeLook> = {
  '3.0': { title: '考核追踪', behind: '当前落后进度的光伏系统:', whiteHeader: false, many: 1e4, periodFirst: true },
  '2.0': { title: '发电考核追踪', behind: '当前落后进度电站:', whiteHeader: true, many: 1e5, periodFirst: false },
}
