/** How well a station ran in the last thirty days, beside others of its region. */
export type StationHealth = 'excellent' | 'good' | 'inefficient' | Unanalysed

/** Stations and systems have a code of their own for the same. */
type Unanalysed = 'unableAnalyze' | 'unAnalysis'

export const STATION_HEALTHY_STATUS_NAME: Readonly<Record<StationHealth, string>> = {
  unableAnalyze: '暂无法分析',
  unAnalysis: '暂无法分析',
  excellent: '优秀',
  good: '正常',
  inefficient: '需关注',
}

export const STATION_HEALTHY_STATUS_COLOR: Readonly<Record<StationHealth, string>> = {
  unableAnalyze: 'rgba(120, 120, 120, 1)',
  unAnalysis: 'rgba(120, 120, 120, 1)',
  excellent: 'rgba(0, 195, 216, 1)',
  good: 'rgba(37, 177, 80, 1)',
  inefficient: 'rgba(227, 142, 60, 1)',
}

/** The same for the status of an early warning. */
export function healthOfWarning(status?: number | null): StationHealth {
  if (status === 0) return 'inefficient'
  return status === 100 ? 'excellent' : 'good'
}
