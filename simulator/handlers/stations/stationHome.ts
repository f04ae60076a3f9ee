import { groups } from '@/services/endpoints/groups'
import { failure } from '../../http/answers'
import type { Call } from '../../http/call'
import { serve } from '../../http/routes'
import { dateText, dayOf } from '../../world/clock'
import { samples } from '../../world/files'
import { rightsAt } from '../../world/rights'
import { capacityOf, type Station } from '../../world/stations'

const { stationHome, appVersion } = groups['3.0']

serve(stationHome.basic, ({ world, account, station }) => {
  const found = station()
  const { place, systems } = found
  return {
    stationName: found.name,
    stationWeatherIcon: world.energy.sky.weather(place, world.clock.now()),
    stationProvince: place.province,
    stationCity: place.city,
    pvFinishedPowerCapacity: 1000 * capacityOf(systems, 'DistributedPV'),
    essRatedCapacity: capacityOf(systems, 'Ess_Station'),
    ...servicesOf(found),
    systemList: systems
      .filter(({ phase }) => phase === 'InService')
      .map(({ id, name, type, since }) => ({
        systemId: Number(id),
        systemName: name,
        systemType: type,
        productionTime: dateText(dayOf(since)),
      })),
    permissions: rightsAt(account, found),
  }
})

/** What the platform does for a station beside showing it. */
export const servicesOf = ({ index }: Station) => ({ isFinance: index % 3 !== 2, isQuality: index % 4 === 0 })

/** By these services and by region the station lists are filtered; a province alone stands for all its cities. */
export const serviceColumns = {
  isFinance: (station: Station) => servicesOf(station).isFinance,
  isQuality: (station: Station) => servicesOf(station).isQuality,
  district: ({ place: { province, city } }: Station) => [province, `${province}${city}`],
}

/** Some stations have had a photo of their own for long. */
function background(call: Call, { id, index }: Station) {
  const key = call.world.stationPictures.get(id) ?? (index % 5 === 2 ? samples.pictures[0] : undefined)
  return { fileUrl: key && call.file(key).url }
}

function replaceBackground({ world, uploads: [picture] }: Call, { id }: Station) {
  if (!picture) throw failure('A0421', '请选择要上传的图片')
  world.stationPictures.set(id, world.uploads.keep(picture))
}

serve(stationHome.getBackground, (call) => background(call, call.station()))
serve(appVersion.getBackground, (call) => background(call, call.station('id')))
serve(stationHome.uploadBg, (call) => replaceBackground(call, call.station()))
serve(appVersion.uploadBg, (call) => replaceBackground(call, call.station('id')))
