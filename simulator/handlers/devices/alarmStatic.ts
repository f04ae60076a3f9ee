import { groups } from '@/services/endpoints/groups'
import { failure } from '../../http/answers'
import { round } from '../../http/figures'
import { serve } from '../../http/routes'
import { DAY, dayOf, MINUTE, momentAt, startOf, timeText } from '../../world/clock'
import { findDevice } from '../../world/devices'

const { alarmStatic } = groups['3.0']

serve(alarmStatic.curves, ({ world, systems, text }) => {
  const device = findDevice(systems, text('deviceId'))
  if (!device) throw failure('A0404', '设备不存在')
  const from = momentAt(text('beginDateTime'))
  const to = startOf(dayOf(momentAt(text('endDateTime'))) + 1)
  const minutes = to - from > DAY ? 30 : 5
  const count = Math.ceil((Math.min(to, world.clock.now()) - from) / (minutes * MINUTE))
  const moments = Array.from({ length: Math.max(0, count) }, (_, index) => from + index * minutes * MINUTE)
  // The tag of the first string is "i1".
  const currents = world.strings.currents(device, Number(text('tags').slice(1)), moments)
  return {
    sectionDate: { beginDateTime: timeText(from), endDateTime: timeText(to) },
    minuteIntervalsNumber: minutes,
    curveTagInfos: [{ unitCode: 'A', values: currents.map((value) => ({ value: round(value) })) }],
  }
})
