import type {
  BuildCycle,
  DataCheckReport,
  DeviceEntry,
  EnteredDevices,
  MeterType,
  MountingDraft,
  QuickBuildStatus,
  TopologyDraft,
} from '@/services/endpoints/builds.records'
import { draftOf } from './buildDraft'
import type { Moment } from './clock'
import { type Build, type Entry, isInverter, isMain, mountedIn } from './quickBuild'

const order: readonly QuickBuildStatus[] = [10, 20, 30, 40, 50, 0]

/** How far a status is on the way from the first device to the end. */
export const placeOf = (status: QuickBuildStatus) => order.indexOf(status)

export const stepAfter = (status: QuickBuildStatus) => order[placeOf(status) + 1] ?? 0

/** A step of a build as the platform hands it out. */
export function stepOf(build: Build, status: QuickBuildStatus, now: Moment): BuildCycle {
  // Both stand for the same step, which begins with the first device.
  const shown = status === 0 ? 50 : status <= 20 ? (build.status === 10 ? 10 : 20) : status
  return {
    latestStatus: build.status,
    currStatus: shown,
    allowVisitFlag: true,
    finishFlag: placeOf(build.status) > placeOf(shown),
    content: JSON.stringify(contentOf(build, shown, now)),
  }
}

function contentOf(build: Build, status: QuickBuildStatus, now: Moment) {
  if (status === 30) return topologyOf(build)
  if (status === 40) return mountingOf(build)
  if (status === 50) return reportOf(build, now)
  return devicesOf(build)
}

const devicesOf = ({ entries }: Build): EnteredDevices => ({
  inverters: entries.filter(isInverter).map(asListed),
  electricMeters: entries.filter((entry) => !isInverter(entry)).map(asListed),
})

/** As the list of devices shows an entry: only meters have to be configured and checked. */
const asListed = ({ id, code, templateCode, isConfigured, isChecked }: Entry): DeviceEntry => ({
  id,
  name: `${{ Inverter: '逆变器', ElectricMeter: '电能表', DataCollector: '红外数据采集器' }[templateCode]}${code.slice(-4)}`,
  code,
  templateCode,
  ...(templateCode !== 'Inverter' && {
    configureWriteFlag: isConfigured,
    // A collector has no data that anybody could check.
    dataCheckFlag: templateCode === 'DataCollector' || isChecked,
  }),
})

const isBackup = (entry: Entry) => !isInverter(entry) && !isMain(entry)

function topologyOf({ entries, transformers }: Build): TopologyDraft {
  const count = (test: (entry: Entry) => boolean) => entries.filter(test).length
  const ofType = (type: MeterType) => count((entry) => isMain(entry) && entry.type === type)
  return {
    transformers,
    generateElectricMeterCount: ofType('AccessFeederListMeter'),
    gridElectricMeterCount: ofType('OutletGatewayMeter'),
    loadElectricMeterCount: ofType('LoadMeter'),
    inverterCount: count(isInverter),
    backupMeterCount: count(isBackup),
  }
}

function mountingOf(build: Build): MountingDraft {
  const mounted = mountedIn(build)
  const countsOf = (test: (entry: Entry) => boolean) => {
    const entered = build.entries.filter(test)
    return { mountedCount: entered.filter(({ id }) => mounted.has(id)).length, inputCount: entered.length }
  }
  return {
    deviceMountInfos: [
      { type: 'Inverter', ...countsOf(isInverter) },
      { type: 'ElectricMeter', ...countsOf(isMain) },
      { type: 'BackupElectricMeter', ...countsOf(isBackup) },
    ],
    topologyDraftInfo: { id: `D${build.station.id}`, draftNodeInfo: draftOf(build) },
  }
}

export function reportOf({ audit, status }: Build, now: Moment): DataCheckReport {
  if (!audit) return { isChecking: false, isOk: status === 0, detailList: [] }
  const isChecking = now < audit.ends
  return {
    isChecking,
    isOk: !isChecking && audit.findings.every(({ level }) => level === 'normal'),
    detailList: isChecking ? [] : audit.findings,
  }
}
