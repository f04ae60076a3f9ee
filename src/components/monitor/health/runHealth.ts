import { source } from '@/hooks/useSource'
import { groups } from '@/services/endpoints/groups'
import type { RunHealth as HealthRecord } from '@/services/endpoints/pvMonitor.records'
import { s2n } from '@/utils/number'

type Site = { id: string | number }

/** Hours at full power, and the performance ratio as a fraction. */
export type RunHealth = ReturnType<typeof healthOf>

const healthOf = (record: HealthRecord, hours: unknown, performanceRatio: unknown) => ({
  hours: s2n(hours) ?? 0,
  lowerLimit: s2n(record.avgELowerLimit) ?? 0,
  upperLimit: s2n(record.avgEUpperLimit) ?? 0,
  performanceRatio: s2n(performanceRatio),
  status: record.healthyStatus,
  unsupported: record.unsupportedTags ?? [],
  stationName: record.stationName,
  region: `${record.firstLevelName ?? ''} · ${record.secondLevelName ?? ''}`,
})

export const runHealth = {
  '3.0': source(
    groups['3.0'].pvMonitor.thirtyDaysRunHealthy,
    ({ id }: Site) => ({ id }),
    (record) => healthOf(record, record.equivalentHours?.value, record.performanceRatio?.value),
  ),
  '2.0': source(
    groups['2.0'].monitor.thirtydaysrunhealthy,
    ({ id }: Site) => ({ stationId: id }),
    (record) => healthOf(record, record.equivalentHours, record.performanceRatio ?? 0),
  ),
}
