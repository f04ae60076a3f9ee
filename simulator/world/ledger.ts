import { deviceKinds } from './devices'
import type { Place } from './places'
import { inTurn } from './random'
import type { Station, System } from './stations'

/** Who makes the panels of a station. */
export const panelMakers = ['晴越光能', '曜州光伏', '初晖新能']

/** kW of one panel */
const PANEL = 0.55

export const panelsOf = ({ capacity }: System) => Math.round(capacity / PANEL)

/** Small systems feed into the low voltage. */
export const gridLevelOf = ({ capacity }: System) => (capacity < 400 ? '0.4kV' : '10kV')

export const noteOf = ({ station, type }: System) =>
  station.index % 3 === 0 && type === 'DistributedPV' ? '屋面分区检修，上屋顶前请联系业主安全员。' : undefined

interface Party {
  role: string
  company: string
  contact: string
  contactRole: string
  phone?: string
}

const party = (role: string, company: string, contact: string, contactRole: string, phone?: string): Party => ({
  role,
  company,
  contact,
  contactRole,
  phone,
})

/** Who has to do with a station, in the order in which they were entered. Few stations are insured. */
export function partiesOf({ index, owner, place }: Station) {
  const panels = inTurn(panelMakers, index)
  const [inverters] = inTurn(deviceKinds.Inverter.models, index)
  const parties = [
    party('epc', '迅安电站运维有限公司', '周启航', '运维主管', '13800000002'),
    party('epc', '迅安电站运维有限公司', '顾明川', '值班长'),
    party('device_after_sales', inverters, '方启明', '售后工程师'),
    party('device_after_sales', panels, '苏禾', '客户经理'),
    party('device_after_sales', inverters, '贺安然', '备件专员'),
    party('general_contractor', '筑光工程有限公司', '吴建松', '项目经理', '13800000012'),
    party('power_user', owner, '钟一白', '设备部主管'),
    party('power_supply_company', `${place.city}供电公司`, '纪长河', '并网专责'),
    party('property_owner', owner, '倪思齐', '行政主管'),
    ...(index % 4 === 1 ? [party('insurer', '安澜财产保险有限公司', '莫清扬', '理赔专员')] : []),
  ]
  return parties.map((one, position) => ({
    ...one,
    phone: one.phone ?? `1371${String(1000 * index + position).padStart(7, '0')}`,
  }))
}

const provinceCode = ({ code }: Place) => 10_000 * Math.floor(code / 10_000)
const districtCode = (place: Place, district: string) => place.code + 1 + place.districts.indexOf(district)

/** The administrative codes of all areas in which a station lies. */
export const areaCodesOf = ({ place, district }: Station) => [
  provinceCode(place),
  place.code,
  districtCode(place, district),
]

interface Area {
  label: string
  value: string
  children?: Area[]
}

/** Provinces, their cities and the districts of these, as far as there are stations. */
export function areasWith(stations: readonly Station[]): Area[] {
  const here = [...new Set(stations.map(({ place }) => place))]
  const cityOf = (place: Place): Area => ({
    label: place.city,
    value: String(place.code),
    children: place.districts
      .filter((name) => stations.some((station) => station.place === place && station.district === name))
      .map((name) => ({ label: name, value: String(districtCode(place, name)) })),
  })
  return [...new Set(here.map(provinceCode))].map((code) => {
    const places = here.filter((place) => provinceCode(place) === code)
    return { label: places[0]?.province ?? '', value: String(code), children: places.map(cityOf) }
  })
}
