import type { StatusCount } from '@/services/endpoints/devices.records'
import type { DeviceStatusSummary } from '@/services/endpoints/pvMonitor.records'
import type { StationRunningStatus } from '@/services/endpoints/stations.records'
import { getSummaryDict } from '@/utils/codes/status/device'
import { DEVICE_STATISTIC_STATUS_CODE_ENUM as Status } from '@/utils/codes/status/enums'
import { entriesOf } from '@/utils/entriesOf'
import { sumOf } from '@/utils/number'

/** How many devices are how, by the names of the counters. */
export interface DeviceCounts {
  inverter: Readonly<Record<string, number>>
  collector: Readonly<Record<string, number>>
  envtest: Readonly<Record<string, number>>
}

const shownAlone: readonly number[] = [Status.WORKING, Status.FAULT, Status.DORMANCY]

/** Inverters in any status without a counter of its own are counted as others. */
function inverterCounts(summary?: StatusCount[] | null) {
  const others = entriesOf(summary).filter(({ status }) => !shownAlone.includes(Number(status)))
  return { ...getSummaryDict(summary), other: sumOf(...others.map(({ count }) => count)) ?? 0 }
}

export function countsOfSystem({ deviceStatusSummaries }: DeviceStatusSummary): DeviceCounts {
  const of = (type: string) =>
    entriesOf(deviceStatusSummaries).find(({ deviceType }) => deviceType === type)?.statusSummaries
  return {
    inverter: inverterCounts(of('Inverter')),
    collector: getSummaryDict(of('TerminalCollector')),
    envtest: getSummaryDict(of('EnvironmentalTester')),
  }
}

export const countsOfStation = (status: StationRunningStatus): DeviceCounts => ({
  inverter: inverterCounts(status.inverterInfo?.statusSummary),
  collector: getSummaryDict(status.dataCollectorInfo?.statusSummary),
  envtest: getSummaryDict(status.envMonitorInfo?.statusSummary),
})
