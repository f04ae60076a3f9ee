import { groups } from '@/services/endpoints/groups'
import type { BatteryCluster, BatteryPack, StorageDeviceStatus } from '@/services/endpoints/storage.records'
import { figure, round } from '../../http/figures'
import { pageOf } from '../../http/paging'
import { serve } from '../../http/routes'
import {
  agree,
  type Cell,
  type Cluster,
  cellKind,
  clustersOf,
  type Pack,
  rankOf,
  spreadOf,
} from '../../world/batteries'
import { alarmsOf, capacityOf, energyToday, powerNow, storageDevice, storageStatus } from './storageDevice'

const { batterySystem } = groups['3.0']

export const average = (values: readonly number[]) => values.reduce((sum, value) => sum + value, 0) / values.length

/** How far the cells of a battery are apart. */
export const spreads = (cells: readonly Cell[]) => ({
  ucellDiff: { tag: 'ucellDiff', value: Number(spreadOf(cells, 'voltage').toFixed(4)) },
  tinCellDiff: figure('tinCellDiff', spreadOf(cells, 'temperature')),
})

const packRecord = ({ number, soc, cells }: Pack): BatteryPack => ({
  number,
  normal: agree(cells, 'voltage') && agree(cells, 'temperature'),
  soc: round(soc),
  ...spreads(cells),
  storeCellList: cells.map((cell) => {
    const [voltageStatus, temperatureStatus] = [rankOf(cell, cells, 'voltage'), rankOf(cell, cells, 'temperature')]
    return {
      number: cell.number,
      normal: voltageStatus === 2 && temperatureStatus === 2,
      voltage: Number(cell.voltage.toFixed(3)),
      temperature: round(cell.temperature),
      voltageStatus,
      temperatureStatus,
    }
  }),
})

/** A cluster with its share of the battery's power, in W. */
function clusterRecord({ name, packs }: Cluster, power: number, deviceStatus: StorageDeviceStatus): BatteryCluster {
  const cells = packs.flatMap((pack) => pack.cells)
  const voltage = cells.reduce((sum, cell) => sum + cell.voltage, 0)
  const [ucellConsistency, tinCellConsistency] = [agree(cells, 'voltage'), agree(cells, 'temperature')]
  return {
    name,
    normal: ucellConsistency && tinCellConsistency,
    deviceStatus,
    soc: round(average(packs.map(({ soc }) => soc))),
    soh: round(average(packs.map(({ soh }) => soh))),
    voltage: round(voltage),
    current: round(power / voltage),
    ucellConsistency,
    tinCellConsistency,
    ...spreads(cells),
    storePackList: packs.map(packRecord),
  }
}

serve(batterySystem.info, (call) => {
  const device = storageDevice(call, 'Store_BMS')
  const { system, ratedPower } = device
  const battery = call.world.batteries.of(device)
  const clusters = clustersOf(battery)
  const packs = clusters.flatMap((cluster) => cluster.packs)
  const cells = packs.flatMap((pack) => pack.cells)
  const deviceStatus = storageStatus(call)(device)
  const records = (own: readonly Cluster[]) =>
    own.map((cluster) => clusterRecord(cluster, powerNow(call, device) / clusters.length, deviceStatus))
  const { charge, discharge } = energyToday(call, device)
  return {
    bmsName: device.name,
    deviceCode: device.code,
    deviceStatus,
    manufacturer: device.maker,
    ratedCapacity: capacityOf(device),
    chargingPower: ratedPower / 1000,
    dischargePower: ratedPower / 1000,
    voltage: round((cellKind.voltage * cells.length) / clusters.length),
    storeBmsNum: clusters.length,
    storePackNum: packs.length,
    storeCellNum: cells.length,
    storeCellManufacturer: cellKind.maker,
    batteryType: cellKind.chemistry,
    stationName: system.station.name,
    systemName: system.name,
    soc: round(average(packs.map(({ soc }) => soc))),
    soh: round(average(packs.map(({ soh }) => soh))),
    todayCharge: charge,
    todayDischarge: discharge,
    ...('stacks' in battery
      ? {
          type: 1,
          storeStackList: battery.stacks.map(({ id, name, clusters: own }) => ({
            id,
            name,
            deviceStatus,
            storeBmsList: records(own),
          })),
        }
      : { type: 2, storeBmsList: records(battery.clusters) }),
  }
})

serve(batterySystem.alarms, (call) => pageOf(alarmsOf(call, storageDevice(call, 'Store_BMS')), call.page))
