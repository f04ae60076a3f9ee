import { groups } from '@/services/endpoints/groups'
import { serve } from '../../http/routes'
import { dateText, dayOf } from '../../world/clock'
import { type Trouble, troubles } from '../../world/incidents'
import { peakPowerOf } from '../../world/stations'
import { servicesOf } from './stationHome'

const { singleStationInfo } = groups['2.0']

/** What "2.0" calls each trouble of a station. */
const abnormalTypes: Record<Trouble, string> = {
  fault: 'powerGenerationFault',
  offline: 'communicationFailure',
  inefficient: 'powerGenerationLowEfficiency',
  hazard: 'safetyHazard',
}

serve(singleStationInfo.basic, ({ world, station }) => {
  const found = station('id')
  const { place, systems } = found
  const inTrouble = new Set(world.condition.troublesOf([found]).map(({ trouble }) => trouble))
  const known = Object.keys(troubles) as Trouble[]
  return {
    alias: found.name,
    name: found.name,
    weatherIcon: world.energy.sky.weather(place, world.clock.now()),
    province: place.province,
    city: place.city,
    address: found.address,
    latitude: found.latitude,
    longitude: found.longitude,
    powerCapacity: 1000 * peakPowerOf(systems),
    productDate: dateText(dayOf(Math.min(...systems.map(({ since }) => since)))),
    ...servicesOf(found),
    isInWhitelist: found.index % 6 === 0,
    stationAbnormalTypeList: known.filter((trouble) => inTrouble.has(trouble)).map((trouble) => abnormalTypes[trouble]),
    epcName: '筑光工程有限公司',
    electricityPriceType: '分时电价',
    isReady: world.builds.isReady(found) ? '已就绪' : '未就绪',
  }
})
