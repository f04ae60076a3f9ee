import type { CurvePoint } from './assets.records'

/** The course of one figure. */
export interface MetricCurve {
  tag: string
  curves?: CurvePoint[]
}

export interface MetricCurves {
  dataList?: MetricCurve[]
}
