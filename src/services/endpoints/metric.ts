/** A figure with the tag under which the platform keeps it. */
export interface MetricValue {
  value?: number | string | null
  tag: string
}
