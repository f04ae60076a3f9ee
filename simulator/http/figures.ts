import type { MetricValue } from '@/services/endpoints/metric'

export const round = (value: number, decimals = 2) => Number(value.toFixed(decimals))

export const figure = (tag: string, value: number, decimals?: number): MetricValue => ({
  tag,
  value: round(value, decimals),
})
