import type { AbnormalType, StationAbnormality } from '@/services/endpoints/assets.records'
import { groups } from '@/services/endpoints/groups'
import { DEVICE_STATISTIC_STATUS_MAP } from '@/utils/codes/status/device'
import type { Call } from '../../http/call'
import { round } from '../../http/figures'
import { matching, pageOf } from '../../http/paging'
import { serve } from '../../http/routes'
import { spanAgo } from '../../world/calendar'
import { timeText } from '../../world/clock'
import type { Incident, Trouble } from '../../world/incidents'
import { capacityOf, type Station } from '../../world/stations'

const { asset } = groups['2.0']

const typeOf: Record<Trouble, AbnormalType> = {
  hazard: 'safetyHazard',
  fault: 'powerGenerationFault',
  offline: 'communicationFailure',
  inefficient: 'powerGenerationLowEfficiency',
}

const typesOf = (incidents: readonly Incident[]) => [...new Set(incidents.map(({ trouble }) => typeOf[trouble]))]

serve(asset.status, (call) => {
  const { world, stations, page } = call
  const stateOf = world.condition.runStateOf(stations)
  const incidents = world.condition.troublesOf(stations)
  const rows = stations
    .filter((station) => stateOf(station) !== undefined)
    .map((station) => ({ station, types: typesOf(incidents.filter(({ system }) => system.station === station)) }))
  const found = matching(rows, page, {
    stationName: ({ station }) => station.name,
    status: ({ types }) => (types.length > 0 ? 'abnormal' : 'normal'),
    abnormalType: ({ types }) => (types.length > 0 ? types : ''),
  })
  const { dataList, ...rest } = pageOf(found, page)
  return {
    ...rest,
    dataList: dataList.map(({ station, types }) => ({
      stationId: station.id,
      stationName: station.name,
      isNormal: types.length === 0,
      ...(types.length > 0
        ? { abnormalList: abnormalitiesOf(call, station) }
        : { runningInfo: todayOf(call, station) }),
    })),
    abnormalStatusStatistics: Object.values(typeOf).map((abnormalType) => ({
      abnormalType,
      abnormalCount: rows.filter(({ types }) => types.includes(abnormalType)).length,
    })),
  }
})

/** What a station has made today, and under which sky. */
export function todayOf({ world: { clock, energy } }: Call, { systems, place }: Station) {
  const capacity = capacityOf(systems, 'DistributedPV')
  const electricity = energy.tag('eTotalHold', systems, spanAgo(clock, 'day'))
  return {
    weatherIcon: energy.sky.weather(place, clock.now()),
    provinceName: place.province,
    cityName: place.city,
    powerCapacity: 1000 * capacity,
    todayElectricity: round(electricity),
    equivalentElectricity: capacity > 0 ? round(electricity / capacity) : undefined,
  }
}

function abnormalitiesOf({ world: { clock, condition, incidents } }: Call, station: Station): StationAbnormality[] {
  const statusOf = condition.deviceStatus()
  const open = incidents.open().filter(({ system }) => system.station === station)
  return [...new Set(open.map(({ trouble }) => trouble))].map((trouble) => {
    const own = open.filter((incident) => incident.trouble === trouble)
    return {
      abnormalType: typeOf[trouble],
      duration: Math.round((clock.now() - Math.min(...own.map(({ start }) => start))) / 1000),
      abnormalDeviceList: own.flatMap(({ name, start, devices }) =>
        devices.map((device) => ({
          deviceName: device.name,
          latestAlarmPushTime: timeText(start),
          deviceStatusName: DEVICE_STATISTIC_STATUS_MAP[statusOf(device).statisticStatus]?.label,
          latestAlarmPushContent: name,
        })),
      ),
    }
  })
}
