import { groups } from '@/services/endpoints/groups'
import type { Call } from '../../http/call'
import { round } from '../../http/figures'
import { serve } from '../../http/routes'
import { spanAgo } from '../../world/calendar'
import { startOf, timeText } from '../../world/clock'
import { deviceStatus } from '../../world/condition'
import { peakPowerOf, type System } from '../../world/stations'
import { powerCurves, statusCounts } from '../devices/pvMonitor'
import { returnsOf } from '../stations/appVersion'

const { assetsList } = groups['3.0']

serve(assetsList.ids, ({ stations }) => ({ dataList: stations.map(({ id }) => id) }))

serve(
  assetsList.info,
  ({ world, station }) => {
    const asked = station('id')
    const { name, place, systems } = asked
    const { clock, energy } = world
    const today = (tag: string) => round(energy.tag(tag, systems, spanAgo(clock, 'day')))
    const { totalReturnInfo, currMonthReturnInfo } = returnsOf(world, asked)
    return {
      name,
      ready: systems.every(({ phase }) => phase !== 'Adjusting'),
      weatherInfo: { icon: energy.sky.weather(place, clock.now()) },
      locationInfo: { adm1: place.province, adm2: place.city },
      attributeInfos: { PowerCapacity: 1000 * peakPowerOf(systems) },
      dayProfit: today('profitTotalPVTenant'),
      dayE: today('eTotalHold'),
      totalReturnInfo,
      currMonthReturnInfo,
    }
  },
  { ignores: ['attributeCodes'] },
)

/** An inverter that is asleep or stands by gives nothing; one with an alarm goes on. */
const inverterStatus: Record<number, string> = {
  [deviceStatus.fault]: 'break',
  [deviceStatus.offline]: 'offline',
  [deviceStatus.stopped]: 'stop',
  [deviceStatus.asleep]: 'stop',
  [deviceStatus.standby]: 'stop',
  [deviceStatus.running]: 'online',
  [deviceStatus.abnormal]: 'online',
}

function invertersOf(call: Call, systems: readonly System[]) {
  const counts = statusCounts(call, systems, 'Inverter')
  return ['break', 'offline', 'stop', 'online'].map((status) => ({
    status,
    count: counts.reduce((sum, one) => sum + (inverterStatus[one.status] === status ? one.count : 0), 0),
  }))
}

serve(assetsList.relation, (call) => {
  const { clock } = call.world
  const systems = call.station('id').systems.filter(({ type }) => type === 'DistributedPV')
  const { actual } = powerCurves(call, systems, timeText(startOf(clock.today())), timeText(clock.now()))
  return {
    inverterStatusSummary: invertersOf(call, systems),
    targetCurveInfos: [{ historyValueInfos: actual.map(({ value }) => ({ value })) }],
  }
})
