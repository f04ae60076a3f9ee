import type { MetricValue } from '@/services/endpoints/metric'

export const round = (value: number) => Number(value.toFixed(2))

export const figure = (tag: string, value: number): MetricValue => ({ tag, value: round(value) })
