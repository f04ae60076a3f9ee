import { groups } from '@/services/endpoints/groups'
import type { BrandCount, LedgerSite, LedgerStationDetail, LedgerSystem } from '@/services/endpoints/ledger.records'
import { failure } from '../../http/answers'
import { elsewhere, matching, pageOf } from '../../http/paging'
import { serve } from '../../http/routes'
import { dateText, dayOf, timeText } from '../../world/clock'
import type { Condition } from '../../world/condition'
import { type Device, findDevice } from '../../world/devices'
import { areaCodesOf, areasWith, gridLevelOf, noteOf, panelMakers, panelsOf, partiesOf } from '../../world/ledger'
import { transformersOf } from '../../world/peaks'
import { INVESTOR } from '../../world/people'
import { inTurn } from '../../world/random'
import { capacityOf, pvOf, type Station, type System, siteAt, systemKinds } from '../../world/stations'

const { ledger, ledgerV2 } = groups['3.0']

const attribute = (attributeName: string, attributeValue: string | number, attributeValueName = attributeValue) => ({
  attributeName,
  attributeValue,
  attributeValueName: String(attributeValueName),
})

/** All systems of a station are built together. */
const phaseOf = ({ systems }: Station) => systems[0]?.phase

/** W; what is still being built has none. */
const finishedPower = (systems: readonly System[]) => 1000 * capacityOf(systems, 'DistributedPV') || undefined

serve(ledger.stations, ({ stations, page }) => {
  const found = matching(stations, page, {
    statusOfConstruction: phaseOf,
    adcode: areaCodesOf,
    stationName: ({ name }) => name,
  })
  const { dataList, ...rest } = pageOf(found, page)
  return {
    ...rest,
    dataList: dataList.map((station) => ({
      stationId: station.id,
      stationName: station.name,
      statusOfConstruction: phaseOf(station),
      locationName: `${station.place.province}${station.place.city}${station.district}`,
      finishedPowerCapacity: finishedPower(station.systems),
    })),
  }
})

serve(ledger.areas, ({ stations }) => ({ dataList: areasWith(stations) }))

serve(ledger.stationLedgerBasicInfo, ({ station }) => headOf(station('station_id')))

const headOf = (station: Station) => ({ stationName: station.name, statusOfConstruction: phaseOf(station) })

const siteOf = (station: Station): LedgerSite => ({
  stationAlia: attribute('电站简称', station.name.slice(0, 4)),
  projCap: transformersOf(station),
  stationAddress: attribute('电站地址', station.address),
  longitude: attribute('经度', station.longitude),
  latitude: attribute('纬度', station.latitude),
})

serve(ledgerV2.systemInfo, (call) => {
  const station = call.station()
  const types = [...new Set(station.systems.map(({ type }) => type))]
  return {
    ...headOf(station),
    ...siteOf(station),
    stationElements: attribute('场站要素', types.join(), types.map((type) => systemKinds[type]).join('、')),
    systemList: station.systems.map(systemOf),
  }
})

function systemOf(system: System): LedgerSystem {
  const { id, name, type, phase, capacity, connected } = system
  const fact = (attributeCode: string, value: string | number | undefined, valueName = value) => ({
    attributeCode,
    attributeValue: value,
    attributeValueName: valueName === undefined ? undefined : String(valueName),
  })
  return {
    systemId: id,
    systemName: name,
    systemType: type,
    attributes: [
      fact('StatusOfConstruction', phase),
      fact('ProductionTime', phase === 'InConstruction' ? undefined : timeText(connected)),
      fact('GridLevel', gridLevelOf(system)),
      fact('Note', noteOf(system)),
      ...(type === 'DistributedPV'
        ? [fact('FinishedPowerCapacity', finishedPower([system])), fact('ProjectType', 'roof', '工商业屋顶')]
        : [fact('RatedCapacity', capacity), fact('ChargeRate', '0.5'), fact('ProjectType', 'userSide', '用户侧储能')]),
    ],
  }
}

/** What the ledger calls the devices; a battery stack is what holds the clusters of one cabinet. */
const codeOf = ({ type }: Device) => (type === 'TerminalCollector' ? 'DataCollector' : type)

const stackOf = (cluster: Device) => ({
  ...cluster,
  name: cluster.name.replace('电池簇', '电池堆'),
  code: `${cluster.code}S`,
})

function listedDevices(condition: Condition, systems: readonly System[]) {
  const devices = condition.devicesOf(systems)
  const stacks = devices.filter(({ type }) => type === 'Store_BMS').map(stackOf)
  return [
    ...devices.map((device) => ({ device, code: codeOf(device) })),
    ...stacks.map((device) => ({ device, code: 'Battery_Stack' })),
  ]
}

function countMakers(devices: readonly Pick<Device, 'maker'>[]): BrandCount[] {
  const makers = [...new Set(devices.map(({ maker }) => maker))]
  return makers.map((brandName) => ({ brandName, count: devices.filter(({ maker }) => maker === brandName).length }))
}

const auxiliaryTypes = { TerminalCollector: ['DataCollector', 'ElectricMeter'], EnvironmentalTester: [], Camera: [] }

function countAuxiliary(condition: Condition, systems: readonly System[]) {
  const codes = listedDevices(condition, pvOf(systems)).map(({ code }) => code)
  return Object.entries(auxiliaryTypes)
    .map(([type, parts]) => ({ type, count: codes.filter((code) => [type, ...parts].includes(code)).length }))
    .filter(({ count }) => count > 0)
}

serve(ledgerV2.deviceInfo, (call) => {
  const { systems, index } = call.station()
  const { condition } = call.world
  const devices = listedDevices(condition, systems)
  const brands = (wanted: string) =>
    countMakers(devices.filter(({ code }) => code === wanted).map(({ device }) => device))
  const panels = pvOf(systems)
    .filter(({ phase }) => phase !== 'InConstruction')
    .reduce((sum, system) => sum + panelsOf(system), 0)
  return {
    componentMaterial: panels ? [{ brandName: inTurn(panelMakers, index), count: panels }] : [],
    inverterBrandCountSummary: brands('Inverter'),
    auxiliaryDeviceCountSummary: countAuxiliary(condition, systems),
    pcsBrandCountSummary: brands('Store_PCS'),
    cabinetBrandCountSummary: brands('EleStoringEquipment'),
    batteryStackBrandCountSummary: brands('Battery_Stack'),
    storeBmsBrandCountSummary: brands('Store_BMS'),
  }
})

serve(ledgerV2.devicePage, ({ world, stations, text, page }) => {
  const wanted = text('stationId')
  const systems = stations.filter(({ id }) => !wanted || id === wanted).flatMap((station) => station.systems)
  const ids = page.queryConditions?.find(({ column }) => column === 'systemIds')?.matchValue
  const asked = Array.isArray(ids) ? systems.filter(({ id }) => ids.map(String).includes(id)) : systems
  const found = matching(listedDevices(world.condition, asked), page, {
    manufacturer: ({ device }) => device.maker,
    deviceType: ({ code }) => code,
    systemIds: elsewhere,
  })
  const { dataList, ...rest } = pageOf(found, page)
  return { ...rest, dataList: dataList.map(({ device }) => ({ name: device.name, sn: device.code })) }
})

// "3.0" asks by a system, "2.0" by a station.
serve(ledger.stationV2LedgerDetail, ({ world, stations, text }): LedgerStationDetail => {
  const site = siteAt(stations, text('systemId'))
  if (!site) throw failure('A0404', '电站不存在')
  const { station } = site
  const [pv] = pvOf(station.systems)
  const ofPv = (name: string, value: (system: System) => string) => attribute(name, pv ? value(pv) : '')
  const devices = world.condition.devicesOf(pvOf(station.systems))
  const listed = (...types: Device['type'][]) =>
    devices
      .filter(({ type }) => types.includes(type))
      .map((device) => ({ name: device.name, code: device.code, templateCode: codeOf(device), maker: device.maker }))
  const plain = (type: Device['type']) => listed(type).map(({ name, code }) => ({ name, code }))
  return {
    stationBasicInfo: {
      ...siteOf(station),
      stationType: attribute('电站类型', 'distributed', '分布式'),
      projectNo: attribute('项目编号', `GF-${station.id}`),
    },
    stationStakeholders: partiesOf(station).map(({ company, ...one }) => ({ ...one, name: company })),
    stationDPVInfo: {
      dpvType: ofPv('光伏类型', () => '工商业分布式'),
      roofType: ofPv('屋顶类型', () => (station.index % 2 ? '混凝土屋顶' : '彩钢瓦屋顶')),
      productionTime: ofPv('并网时间', ({ phase, connected }) =>
        phase === 'InConstruction' ? '' : timeText(connected),
      ),
      gridLevel: ofPv('并网电压等级', gridLevelOf),
    },
    operateInfo: {
      consumptionType: attribute('消纳方式', 'self', '自发自用，余电上网'),
      projectCompanyName: INVESTOR,
    },
    deviceSummary: {
      deviceStaticsBasic: {
        inverterBrandCountSummary: countMakers(listed('Inverter')),
        auxiliaryDeviceCountSummary: countAuxiliary(world.condition, station.systems),
      },
      inverters: listed('Inverter').map(({ name, code, maker }) => ({
        name,
        code,
        manufacturer: attribute('厂家', maker),
      })),
      terminalCollectors: listed('TerminalCollector', 'ElectricMeter').map(({ name, code, templateCode }) => ({
        name,
        code,
        templateCode,
      })),
      environmentalTesters: plain('EnvironmentalTester'),
      cameras: plain('Camera'),
    },
  }
})

serve(ledger.inverterLedgerDetail, ({ systems, text }) => {
  const inverter = findDevice(systems, text('inverterId'))
  if (!inverter) throw failure('A0404', '设备不存在')
  const { system, model, maker, ratedPower, since } = inverter
  return {
    stationName: system.station.name,
    model: attribute('型号', model),
    ratedPower: attribute('额定功率', ratedPower, `${ratedPower / 1000}kW`),
    manufacturer: attribute('厂家', maker),
    runningDate: attribute('投产日期', dateText(dayOf(since))),
    warrantyPeriod: attribute('质保期', 5, '5年'),
  }
})
