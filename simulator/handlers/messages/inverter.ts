import { groups } from '@/services/endpoints/groups'
import { failure } from '../../http/answers'
import { round } from '../../http/figures'
import { serve } from '../../http/routes'
import { MINUTE, startOf, timeText } from '../../world/clock'
import { deviceStatus } from '../../world/condition'
import { findDevice } from '../../world/devices'

const { monitor } = groups['2.0']

const names: Record<number, string> = {
  [deviceStatus.fault]: 'fault',
  [deviceStatus.offline]: 'abnormal',
  [deviceStatus.asleep]: 'dormancy',
  [deviceStatus.stopped]: 'dormancy',
  [deviceStatus.standby]: 'dormancy',
}

serve(
  monitor.runningData,
  ({ world, systems, text }) => {
    const { clock, condition, energy } = world
    const device = findDevice(systems, text('code'))
    if (!device) throw failure('A0404', '设备不存在')
    const { statisticStatus, since } = condition.deviceStatus()(device)
    const isOffline = statisticStatus === deviceStatus.offline
    const now = clock.now()
    const start = startOf(clock.today())
    const heard = isOffline ? Math.max(start, since) : now
    const steps = Math.floor((heard - start) / (5 * MINUTE))
    const moments = Array.from({ length: steps + 1 }, (_, index) => start + index * 5 * MINUTE)
    const powers = condition.powerOf(device, moments)
    const [power = 0] = condition.powerOf(device)
    const outside = energy.sky.temperature(device.system.station.place, now)
    return {
      code: device.code,
      thingId: device.id,
      deviceName: device.name,
      deviceStatus: names[statisticStatus] ?? 'working',
      // Nobody knows what an inverter does that is out of reach.
      ...(!isOffline && {
        realTimePower: round(power),
        internalTemperature: round(outside + 4 + (30 * power) / (device.ratedPower || 1)),
      }),
      todayPowerGeneration: round(condition.energyOf('generation', device, { from: start, to: heard })),
      timeAndValueList: moments.map((moment, index) => ({
        dateTime: timeText(moment),
        value: round(powers[index] ?? 0),
      })),
    }
  },
  { ignores: ['isPowerCurve'] },
)
