import { spanAgo } from './calendar'
import { type Clock, DAY, type Day, dateOf, dayAt, HOUR, type Moment, startOf } from './clock'
import { type Place, places } from './places'
import { between, inTurn, pick, type Roll, rolls } from './random'

export type SystemType = 'DistributedPV' | 'Ess_Station' | 'Charging_Station'
export type Phase = 'InService' | 'Adjusting' | 'InConstruction'

export const systemKinds: Record<SystemType, string> = {
  DistributedPV: '光伏',
  Ess_Station: '储能',
  Charging_Station: '充电桩',
}

/** A part of a station that makes, keeps or hands out electricity. */
export interface System {
  id: string
  station: Station
  name: string
  type: SystemType
  phase: Phase
  /** kWp of a PV system, kWh of a storage, kW of a charging station. */
  capacity: number
  /** When it was or is to be connected to the grid; it is tried out before it goes into operation. */
  connected: Moment
  /** When it went or is to go into operation. */
  since: Moment
  /** What the system makes of the sun that it gets, or a storage of its capacity. */
  performance: number
  /** The share of its electricity that stays on the site on a working day, at most. */
  ownUse: number
  /** What a user has entered when he built it. All other devices follow from the size. */
  entered?: readonly EnteredDevice[]
}

export interface EnteredDevice {
  type: 'Inverter' | 'ElectricMeter' | 'TerminalCollector'
  /** The serial number. */
  code: string
  /** Of a meter: what it measures. */
  name?: string
}

export interface Station {
  index: number
  id: string
  name: string
  /** The company on whose site it stands. */
  owner: string
  place: Place
  district: string
  address: string
  latitude: number
  longitude: number
  /** When its contract was signed and a loan was asked for. */
  signed: Moment
  systems: System[]
  /** kWh that the site takes from the grid on a working day. */
  readonly consumption: number
}

/** The capacity in service, in the unit of the type. */
export const capacityOf = (systems: readonly System[], type: SystemType) =>
  systems.reduce((sum, system) => {
    return system.type === type && system.phase === 'InService' ? sum + system.capacity : sum
  }, 0)

/** kWp of the PV systems, also of those that are not in service yet. */
export const peakPowerOf = (systems: readonly System[]) =>
  systems.reduce((sum, { type, capacity }) => sum + (type === 'DistributedPV' ? capacity : 0), 0)

export const pvOf = (systems: readonly System[]) => systems.filter(({ type }) => type === 'DistributedPV')

/** Those of which something was connected to the grid in the present month or the three, or so many, before it. */
export function connectedLately(stations: readonly Station[], clock: Clock, months = 3) {
  const { from } = spanAgo(clock, 'month', months)
  return stations.filter(({ systems }) => systems.some(({ connected }) => connected >= from && connected < clock.now()))
}

/** The system with an id; for the id of a station its first one. */
export const siteAt = (stations: readonly Station[], id: string) =>
  stations.find((station) => station.id === id)?.systems[0] ??
  stations.flatMap(({ systems }) => systems).find((system) => system.id === id)

const words = (text: string) => text.split(/\s+/)

const brands = words(`锦溪 云澜 恒岭 瑞禾 景澄 兰汀 远岫 青砚 澄湖 知山 明澈 沐禾 启岸 鸿屿 朗汐
  星野 晴川 墨林 桐远 砺石 南舟 越明 听涛 柏然 新榆 拾光 长禾 望江 棠梨 雁北`)
const trades = words(
  '精密制造 电子 新材料 食品 纺织 汽车部件 物流园 冷链 医药 家居 包装 机械 产业园 数据中心 陶瓷 印刷',
)
const roads = words('创新路 科技大道 兴业路 工业一路 迎宾路 学海路 临港大道 滨湖路')
const roofs = words('屋顶光伏 厂房光伏 车棚光伏')
const stages = words('一期 二期')

/** What stands on ten stations in a row. */
const mixtures: readonly (readonly SystemType[])[] = [
  ['DistributedPV'],
  ['DistributedPV', 'Ess_Station'],
  ['DistributedPV'],
  ['DistributedPV'],
  ['DistributedPV', 'Ess_Station', 'Charging_Station'],
  ['DistributedPV'],
  ['DistributedPV', 'DistributedPV'],
  ['Ess_Station'],
  ['DistributedPV'],
  ['DistributedPV', 'Ess_Station'],
]

/** Of twenty stations one is being built and one is being tried out. */
const phases: Partial<Record<number, Phase>> = { 13: 'InConstruction', 15: 'Adjusting' }

/** Builds the stations of a world, each from its number alone. */
export class StationBuilder {
  private readonly roll: Roll
  /** Stations grow older with the months, not with each start of the simulator. */
  private readonly month: Day
  private count = 0

  constructor(seed: number, clock: Clock) {
    this.roll = rolls(seed, 'station')
    const { year, month } = dateOf(clock.today())
    this.month = dayAt(year, month)
  }

  /** One that is only planned has no more than a roof; what somebody has told of it wins. */
  station(plan?: Partial<Station>): Station {
    const index = this.count++
    const share = (subject: number) => this.roll(index, subject)
    const hour = (9 + (index % 8)) * HOUR
    const demand = share(7)
    const place = pick(places, share(1))
    const round = Math.floor(index / brands.length)
    // No two of the first 480 stations have the same name.
    const trade = inTurn(trades, 7 * index + round)
    const plant = Math.floor(round / trades.length)
    const name = `${place.city.slice(0, 2)}${inTurn(brands, index)}${trade}${plant ? `${plant + 1}厂` : ''}`
    const district = pick(place.districts, share(2))
    const road = `${pick(roads, share(3))}${1 + Math.floor(280 * share(4))}号`
    const station: Station = {
      index,
      id: String(10001 + index),
      name,
      owner: `${name}有限公司`,
      place,
      district,
      address: `${place.province}${place.city}${district}${road}`,
      latitude: place.latitude + between(-0.15, 0.15, share(5)),
      longitude: place.longitude + between(-0.15, 0.15, share(6)),
      signed: startOf(this.month - 6 - (index % 9)) + hour,
      systems: [],
      get consumption() {
        return this.systems.reduce((sum, system) => sum + demandBeside(system, demand), 0)
      },
      ...plan,
    }
    const types: readonly SystemType[] = plan ? ['DistributedPV'] : inTurn(mixtures, index)
    const phase = plan ? 'InConstruction' : (phases[index % 20] ?? 'InService')
    station.systems = types.map((type, position) => this.system(station, type, position, phase))
    if (!plan) station.signed = Math.min(...station.systems.map(({ since }) => since)) - 150 * DAY + hour
    return station
  }

  private system(station: Station, type: SystemType, position: number, phase: Phase): System {
    const share = (subject: number) => this.roll(station.index, subject, position)
    const age = Math.ceil(60 * this.roll(station.index, 8) ** 1.3)
    // Whatever is added to a station comes later.
    const months = phase !== 'InService' ? -2 : position === 0 ? age : Math.ceil(age * share(11))
    const { year, month } = dateOf(this.month)
    const since = startOf(dayAt(year, month - months, 1 + Math.floor(28 * share(14))))
    const trial = Math.ceil(between(3, 25, share(17)))
    const hasStages = inTurn(mixtures, station.index)[1] === 'DistributedPV'
    const names = {
      DistributedPV: `${pick(roofs, share(12))}${hasStages ? stages[position] : ''}`,
      Ess_Station: '储能',
      Charging_Station: '充电站',
    }
    const capacities = {
      DistributedPV: Math.round(30 * 18 ** share(13)) * 10,
      Ess_Station: Math.ceil(16 * share(13) ** 2) * 215,
      Charging_Station: Math.ceil(12 * share(13)) * 120,
    }
    return {
      id: `${station.id}${position + 1}`,
      station,
      // The station may be renamed.
      get name() {
        return `${station.name.slice(2, 4)}${names[type]}`
      },
      type,
      phase,
      capacity: capacities[type],
      connected: phase === 'Adjusting' ? startOf(this.month - trial) : since - trial * DAY,
      since,
      performance: type === 'DistributedPV' ? between(0.74, 0.87, share(15)) : between(0.84, 0.94, share(15)),
      ownUse: between(0.72, 1, share(16)),
    }
  }
}

/** kWh of a working day at a site that has use for such a system. */
function demandBeside({ type, capacity }: System, share: number) {
  if (type === 'DistributedPV') return capacity * between(6, 14, share)
  return type === 'Ess_Station' ? capacity * 5 : capacity * 2
}
