import { groups } from '@/services/endpoints/groups'
import type { BatteryAnalysis, BatteryTreeNode } from '@/services/endpoints/storage.records'
import { failure } from '../../http/answers'
import type { Call } from '../../http/call'
import { figure, round } from '../../http/figures'
import { serve } from '../../http/routes'
import { agree, type Cluster, clustersOf, spreadOf } from '../../world/batteries'
import { spanAgo, untilNow } from '../../world/calendar'
import { timeText } from '../../world/clock'
import type { DeviceType } from '../../world/devices'
import { type System, siteAt } from '../../world/stations'
import { percent } from '../../world/tags'
import { alarmCount } from '../devices/pvMonitor'
import { momentsOf, spansOf } from '../devices/storageDevice'

const { storageMonitor } = groups['3.0']

function storageOf({ stations, text }: Call): System {
  const system = siteAt(stations, text('id'))
  if (system?.type !== 'Ess_Station') throw failure('A0404', '储能系统不存在')
  return system
}

serve(storageMonitor.basicInfo, (call) => {
  const { energy, clock } = call.world
  const system = storageOf(call)
  const read = (meter: 'charge' | 'discharge', span = spanAgo(clock, 'day')) => energy.read(meter, [system], span)
  const ever = untilNow(clock)
  return {
    todayEp: figure('todayEp', read('charge')),
    todayE: figure('todayE', read('discharge')),
    todayCycleCount: figure('todayCycleCount', (read('charge') + read('discharge')) / (2 * system.capacity)),
    efficiency: figure('efficiency', percent(read('discharge', ever), read('charge', ever))),
    soc: figure('soc', energy.stateOfCharge(system.station.place, clock.now())),
    realTimePower: figure('realTimePower', energy.power(system, clock.now())),
  }
})

/** The platform's own names for the kinds of devices in a storage. */
const kinds: Record<string, DeviceType> = {
  cabinet: 'EleStoringEquipment',
  pcs: 'Store_PCS',
  bms: 'Store_BMS',
  dataCollector: 'TerminalCollector',
  vedioChannel: 'Camera',
}

serve(storageMonitor.statistic, (call) => {
  const { condition } = call.world
  const system = storageOf(call)
  const statusOf = condition.deviceStatus()
  return {
    deviceStatisticList: Object.entries(kinds).map(([deviceType, type]) => ({
      deviceType,
      deviceBasicInfoList: condition
        .devicesOf([system], [type])
        .map((device) => ({ statisticStatus: statusOf(device).statisticStatus })),
    })),
    alarmCount: alarmCount(call, [system]),
  }
})

serve(storageMonitor.electricity, (call) => {
  const system = storageOf(call)
  const { energy } = call.world
  return {
    electricityList: spansOf(call).map((span) => ({
      dateTime: timeText(span.from),
      ep: figure('ep', energy.read('charge', [system], span)),
      e: figure('e', energy.read('discharge', [system], span)),
    })),
  }
})

serve(storageMonitor.powerCurve, (call) => {
  const system = storageOf(call)
  return {
    powerCurve: momentsOf(call).map((moment) => ({
      dateTime: timeText(moment),
      value: round(call.world.energy.power(system, moment)),
    })),
  }
})

interface Node extends BatteryTreeNode {
  children: Node[]
  clusters: Cluster[]
}

/** All batteries of a storage. Some storages tell of these only in the names of their clusters. */
function batteryTree({ world }: Call, system: System): Node {
  const hasCabinets = system.station.index % 2 === 0
  const batteries = world.condition.devicesOf([system], ['Store_BMS']).map((device, index): Node => {
    const clusters = clustersOf(world.batteries.of(device)).map((cluster, place) => ({
      ...cluster,
      name: hasCabinets ? `${index + 1}-${place + 1}#电池簇` : `${index + 1}号储能柜电池簇A${place + 1}`,
    }))
    const leaves = clusters.map((cluster) => ({
      id: cluster.id,
      name: cluster.name,
      type: 'cluster',
      children: [],
      clusters: [cluster],
    }))
    return { id: device.id, name: `${index + 1}#储能柜`, type: 'battery', children: leaves, clusters }
  })
  return {
    id: system.id,
    name: '全部电池簇',
    type: 'system',
    children: hasCabinets ? batteries : batteries.flatMap(({ children }) => children),
    clusters: batteries.flatMap(({ clusters }) => clusters),
  }
}

const nodeRecord = ({ id, name, type, children }: Node): BatteryTreeNode => ({
  id,
  name,
  type,
  children: children.map(nodeRecord),
})

serve(storageMonitor.tree, (call) => ({ dataList: [nodeRecord(batteryTree(call, storageOf(call)))] }))

const withAllBelow = (node: Node): Node[] => [node, ...node.children.flatMap(withAllBelow)]

serve(storageMonitor.analyze, (call): BatteryAnalysis => {
  const id = call.text('id')
  const system = call.systems.find((one) => one.type === 'Ess_Station' && id.startsWith(one.id))
  const node = system && withAllBelow(batteryTree(call, system)).find((one) => one.id === id)
  if (!node || node.type !== call.text('type')) throw failure('A0404', '电池簇不存在')
  if (node.type === 'cluster') return { type: 'single', bmsResult: agreement(node.clusters) }
  return { type: 'more', bmsDataList: node.children.map(({ name, clusters }) => ({ name, ...spreads(clusters) })) }
})

const cellsOf = (clusters: readonly Cluster[]) => clusters.flatMap(({ packs }) => packs.flatMap(({ cells }) => cells))

/** How far apart the cells of some clusters are: mV and ℃. */
function spreads(clusters: readonly Cluster[]) {
  const cells = cellsOf(clusters)
  return {
    voltage: figure('voltage', 1000 * spreadOf(cells, 'voltage')),
    temperature: figure('temperature', spreadOf(cells, 'temperature')),
  }
}

function agreement(clusters: readonly Cluster[]) {
  const { voltage, temperature } = spreads(clusters)
  const verdict = (reading: 'voltage' | 'temperature') => (agree(cellsOf(clusters), reading) ? '正常' : '偏差较大')
  return {
    ucellData: { conformity: verdict('voltage'), difference: voltage },
    tcellData: { conformity: verdict('temperature'), difference: temperature },
  }
}
