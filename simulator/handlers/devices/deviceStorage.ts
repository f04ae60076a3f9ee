import { groups } from '@/services/endpoints/groups'
import type { AssistSystems } from '@/services/endpoints/storage.records'
import type { Call } from '../../http/call'
import { round } from '../../http/figures'
import { serve } from '../../http/routes'
import { cellKind, clustersOf } from '../../world/batteries'
import { timeText } from '../../world/clock'
import { type Device, devicesOf } from '../../world/devices'
import { inTurn } from '../../world/random'
import { average, spreads } from './batterySystem'
import {
  alarmsOf,
  capacityOf,
  curveOf,
  electricityOf,
  energyToday,
  powerNow,
  storageDevice,
  storageStatus,
} from './storageDevice'

const { deviceStorage } = groups['3.0']

/** What the cabinets of a station are set to do: one flag or several. */
const strategies: (string | string[])[] = [
  'ECOModeEnable',
  ['ECOModeEnable', 'DemandEnable'],
  ['SelfSupplyEnabled', 'BackupModeEnable'],
]

export const workModeOf = ({ system }: Device) => inTurn(strategies, system.station.index)

const COOLING = '液冷'

/** The converter or the battery in a cabinet. */
const partOf = (cabinet: Device, type: 'Store_PCS' | 'Store_BMS') =>
  devicesOf(cabinet.system).find((device) => device.type === type && device.parent === cabinet.id)

function batteryIn(cabinet: Device, { world }: Call) {
  const device = partOf(cabinet, 'Store_BMS')
  const clusters = device ? clustersOf(world.batteries.of(device)) : []
  const packs = clusters.flatMap((cluster) => cluster.packs)
  return { device, clusters, packs, cells: packs.flatMap((pack) => pack.cells) }
}

serve(deviceStorage.basicInfo, (call) => {
  const cabinet = storageDevice(call, 'EleStoringEquipment')
  const { system, since } = cabinet
  const { clusters, packs, cells } = batteryIn(cabinet, call)
  return {
    name: cabinet.name,
    deviceCode: cabinet.code,
    deviceStatus: storageStatus(call)(cabinet),
    workMode: workModeOf(cabinet),
    manufacturer: cabinet.maker,
    modelName: cabinet.model,
    ratedPower: cabinet.ratedPower,
    ratedE: capacityOf(cabinet),
    pcsCount: 1,
    batteryClusterCount: clusters.length,
    batteryPackCount: packs.length,
    batteryCellCount: cells.length,
    cellManufacturer: cellKind.maker,
    cellCapacity: Math.round((1000 * capacityOf(cabinet)) / (cells.length * cellKind.voltage)),
    warrantyPeriod: '10年',
    runningDate: timeText(since),
    coolingMode: COOLING,
    stationName: system.station.name,
    systemName: system.name,
  }
})

const stateOf = (device: Device, { world }: Call) => {
  const { statisticStatus } = world.condition.deviceStatus()(device)
  return { statisticStatus }
}

serve(deviceStorage.subSystemMonitor, (call) => {
  const cabinet = storageDevice(call, 'EleStoringEquipment')
  const converter = partOf(cabinet, 'Store_PCS')
  const { device: battery, packs, cells } = batteryIn(cabinet, call)
  const energy = converter && energyToday(call, converter)
  return {
    pcsSys: converter && {
      id: converter.id,
      status: stateOf(converter, call),
      realTimePower: powerNow(call, converter),
      todayCharge: energy?.charge,
      todayDischarge: energy?.discharge,
    },
    batterySys: battery && {
      id: battery.id,
      status: stateOf(battery, call),
      soc: round(average(packs.map(({ soc }) => soc))),
      soh: round(average(packs.map(({ soh }) => soh))),
      ...spreads(cells),
    },
    assistSys: battery && assistance(cabinet, battery, packs.length, call),
  }
})

/** What goes wrong with the temperature of a battery sets off the fire protection at its third pack. */
const HOT = ['柜体温度过高', '电池过温保护']
const HOT_PACK = 2

function assistance(cabinet: Device, battery: Device, packs: number, call: Call): AssistSystems {
  const state = stateOf(cabinet, call)
  const isHot = call.world.condition
    .deviceStatus()(battery)
    .incidents.some(({ name }) => HOT.includes(name))
  const load = Math.abs(powerNow(call, cabinet)) / cabinet.ratedPower
  return {
    liquidCooler: { ambientTemp: round(26 + 3 * load), inletTemp: 18.5, returnTemp: round(20 + 5 * load) },
    liquidStatus: state,
    // Where the air is damp, a conditioner dries it.
    ...(cabinet.system.station.index % 2 && {
      airCondition: { ambientTemp: round(26 + 3 * load), ambientHumidity: 48 },
      airStatus: state,
    }),
    antiFireStatus: state,
    antiFire: {
      storeBmsAntiFireStatus: isHot,
      storeBmsSmokeStatus: false,
      cellPackAntiFires: Array.from({ length: packs }, (_, index) => ({ status: isHot && index === HOT_PACK })),
    },
  }
}

serve(deviceStorage.alarms, (call) => alarmsOf(call, storageDevice(call, 'EleStoringEquipment')))
serve(deviceStorage.curve, (call) => curveOf(call, storageDevice(call, 'EleStoringEquipment')))
serve(deviceStorage.electricityData, (call) => electricityOf(call, storageDevice(call, 'EleStoringEquipment')))
