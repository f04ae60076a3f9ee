import { groups } from '@/services/endpoints/groups'
import { failure } from '../../http/answers'
import { round } from '../../http/figures'
import { serve } from '../../http/routes'
import { DAY, dayOf, MINUTE, momentAt, startOf, timeText } from '../../world/clock'
import { devicesOf } from '../../world/devices'
import { stringCurrents } from '../../world/strings'

const { alarmStatic } = groups['3.0']

serve(alarmStatic.curves, ({ world, systems, text }) => {
  const device = systems.flatMap((system) => devicesOf(system)).find(({ id }) => id === text('deviceId'))
  if (!device) throw failure('A0404', '设备不存在')
  const from = momentAt(text('beginDateTime'))
  const to = startOf(dayOf(momentAt(text('endDateTime'))) + 1)
  const minutes = to - from > DAY ? 30 : 5
  const count = Math.ceil((Math.min(to, world.clock.now()) - from) / (minutes * MINUTE))
  const moments = Array.from({ length: Math.max(0, count) }, (_, index) => from + index * minutes * MINUTE)
  return {
    sectionDate: { beginDateTime: timeText(from), endDateTime: timeText(to) },
    minuteIntervalsNumber: minutes,
    curveTagInfos: [
      { unitCode: 'A', values: stringCurrents(world, device, moments).map((value) => ({ value: round(value) })) },
    ],
  }
})
