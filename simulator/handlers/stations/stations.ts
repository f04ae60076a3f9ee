import { groups } from '@/services/endpoints/groups'
import type { PageResult } from '@/services/endpoints/paging'
import type { DistrictOption, QuickAccessStation, SystemListEntry } from '@/services/endpoints/stations.records'
import type { Call } from '../../http/call'
import { figure } from '../../http/figures'
import { elsewhere, matching, pageOf, valueFor } from '../../http/paging'
import { serve } from '../../http/routes'
import { spanAgo } from '../../world/calendar'
import { dateText, dayOf } from '../../world/clock'
import type { Meter } from '../../world/energy'
import type { Account } from '../../world/people'
import { peakPowerOf, type Station, type System, type SystemType, systemKinds } from '../../world/stations'
import { serviceColumns, servicesOf } from './stationHome'

const { newAssets, stations } = groups['3.0']

const columns = {
  stationName: ({ name }: Station) => name,
  stationElements: ({ systems }: Station) => systems.map(({ type }) => systemKinds[type]),
  statusOfConstruction: ({ systems }: Station) => systems.map(({ phase }) => phase),
  areaName: ({ place, district }: Station) => `${place.province}${place.city}${district}`,
}

serve(newAssets.list, (call) => {
  const [from = '', to = ''] = [valueFor(call.page, 'productionTime') ?? []].flat().map(String)
  const isConnected = ({ systems }: Station) =>
    systems.map(({ connected }) => dateText(dayOf(connected))).some((date) => date >= from && date <= to)
  const found = matching(call.stations, call.page, { ...columns, productionTime: elsewhere }).filter(
    (station) => !from || isConnected(station),
  )
  const page = pageOf(found, call.page)
  const statusOf = call.world.condition.statusOf(page.dataList)
  return {
    ...page,
    dataList: page.dataList.map((station) => {
      const entriesOf = (wanted: SystemType) =>
        station.systems.filter(({ type }) => type === wanted).map((system) => entryOf(system, call, statusOf(system)))
      return {
        stationId: station.id,
        stationName: station.name,
        stationStatusDetail: { statusList: statusOf(station) },
        pvSystemList: entriesOf('DistributedPV'),
        esSystemList: entriesOf('Ess_Station'),
      }
    }),
  }
})

function entryOf(system: System, { world }: Call, status: number[]): SystemListEntry {
  const { energy, clock } = world
  const today = (meter: Meter) => energy.read(meter, [system], spanAgo(clock, 'day'))
  const entry = {
    systemId: system.id,
    systemName: system.name,
    sysRunningStatus: system.phase,
    sysStatusList: status,
    productionTime: system.phase === 'InConstruction' ? undefined : dateText(dayOf(system.connected)),
    areaName: system.station.district,
    realTimePower: figure('realTimePower', energy.power(system, clock.now())),
  }
  if (system.type === 'Ess_Station')
    return {
      ...entry,
      esPowerCapacity: system.capacity,
      todayEp: figure('todayEp', today('charge')),
      todayE: figure('todayE', today('discharge')),
    }
  const generation = today('generation')
  return {
    ...entry,
    pvPowerCapacity: 1000 * system.capacity,
    todayTotalE: figure('todayTotalE', generation),
    todayEpgHourCount: figure('todayEpgHourCount', generation / system.capacity),
  }
}

/** Provinces with their cities, as far as the user has stations there. */
function areasOf(call: Call): PageResult<DistrictOption> {
  const here = [...new Set(call.stations.map(({ place }) => place))]
  const provinces = [...new Set(here.map(({ province }) => province))]
  return {
    dataList: provinces.map((province) => ({
      label: province,
      value: province,
      children: here.filter((place) => place.province === province).map(({ city }) => ({ label: city, value: city })),
    })),
  }
}

serve(stations.getArea, areasOf)
serve(stations.getDistrict, areasOf)
serve(stations.getStationsDistrict, areasOf)

/** The stations that a query asks for, with what the user keeps at hand among them. */
function quickAccess({ world, account, stations: all, page }: Call, rows = all): PageResult<QuickAccessStation> {
  const { dataList, ...rest } = pageOf(matching(rows, page, { name: ({ name }) => name, ...serviceColumns }), page)
  const stateOf = world.condition.runStateOf(dataList)
  return {
    ...rest,
    dataList: dataList.map((station) => ({
      id: station.id,
      name: station.name,
      status: stateOf(station),
      isQuickAccess: world.quickAccess.has(pinOf(account, station)),
      location: { adm1: station.place.province, adm2: station.place.city },
      powerCapacity: 1000 * peakPowerOf(station.systems),
      ...servicesOf(station),
    })),
  }
}

const pinOf = (account: Account, station: Station) => `${account.id} ${station.id}`

serve(stations.getAllStationListNew, (call) => quickAccess(call))
serve(stations.setQuickStationNew, (call) =>
  quickAccess(
    call,
    call.stations.filter((station) => call.world.quickAccess.has(pinOf(call.account, station))),
  ),
)
serve(stations.setQuickStation, ({ world, account, station }) => {
  world.quickAccess.add(pinOf(account, station('station_id')))
})
serve(stations.deleteQucickStations, ({ world, account, station }) => {
  world.quickAccess.delete(pinOf(account, station('station_id')))
})
