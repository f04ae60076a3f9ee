/*
 * Makes up the state of a half-finished build for a station, so that it looks as if someone had
 * worked up to the given status. The status is turned into a place among the steps, and each
 * threshold passed adds more: typed meters, then transformers, then what is mounted where.
 */
import type { QuickBuildStatus } from '@/services/endpoints/builds.records'
import { rowId } from './buildDraft'
import { placeOf } from './buildSteps'
import { deviceCount } from './devices'
import { type Build, type Entry, newEntry } from './quickBuild'
import type { Station } from './stations'

/** A build as its builder left it at a status. */
export function begunBuild(station: Station, status: QuickBuildStatus): Build {
  const reached = placeOf(status)
  const build: Build = {
    station,
    status,
    isHistory: status === 0 && station.index % 3 === 0,
    entries: [],
    transformers: [],
    mounts: { meters: new Map(), inverters: new Map() },
  }
  // At this status nothing has been entered yet, so the lists stay empty.
  if (status === 10) return build
  // Each new entry is made in view of those before it, and the extra fields then override its
  // defaults.
  const add = (code: string, more: Omit<Partial<Entry>, 'code'>) => {
    const entry = newEntry(station, build.entries, { code, templateCode: 'Inverter', attributes: {} })
    build.entries.push({ ...entry, ...more })
  }
  const isDone = reached > 1
  const meter = { templateCode: 'ElectricMeter', attributes: { Manufacturer: 'CET', MeterModel: 'PMC350_S5' } } as const
  add(`2406${station.id}01`, { ...meter, type: 'OutletGatewayMeter', isConfigured: true, isChecked: true })
  for (const number of [2, 3])
    add(`2406${station.id}0${number}`, {
      ...meter,
      type: isDone ? 'AccessFeederListMeter' : undefined,
      isConfigured: isDone,
      isChecked: isDone,
    })
  const [system] = station.systems
  // At most eight, and two for a station without systems.
  const inverters = Math.min(8, system ? deviceCount(system) : 2)
  for (let number = 1; number <= inverters; number++) add(`LM110K${station.id}${String(number).padStart(5, '0')}`, {})

  if (reached > 2) build.transformers = [{ electricMeterType: 'grid', gridCabinetCount: 2 }]
  if (reached > 3) {
    const root = rowId(station, 0)
    // Relies on the order of adding: three meters first, then the inverters.
    const [gateway = '', first = '', second = '', ...others] = build.entries.map(({ id }) => id)
    // An odd one goes to the first half: five inverters split into three and two.
    const half = Math.ceil(others.length / 2)
    build.mounts.meters = new Map([
      [root, [gateway]],
      [`${root}-1`, [first]],
      [`${root}-2`, [second]],
    ])
    build.mounts.inverters = new Map([
      [`${root}-1`, others.slice(0, half)],
      [`${root}-2`, others.slice(half)],
    ])
  }
  return build
}
