import { groups } from '@/services/endpoints/groups'
import { codes, failure } from '../../http/answers'
import type { Call } from '../../http/call'
import { pageOf } from '../../http/paging'
import { serve } from '../../http/routes'
import { COMMAND_PASSWORD, WRONG_PASSWORD } from '../../world/commands'
import { type Device, findDevice } from '../../world/devices'
import { recordOf } from './v4devices'

const { control } = groups['3.0']

serve(control.pvSystem, ({ world, stations, text }) => {
  const { systems = [] } = stations.find(({ id }) => id === text('stationId')) ?? {}
  const controlled = systems.filter((system) => world.condition.devicesOf([system], ['Inverter']).length > 0)
  return { dataList: controlled.map(({ id, name }) => ({ systemId: id, name })) }
})

serve(
  control.list,
  (call) => {
    const { condition } = call.world
    const statusOf = condition.deviceStatus()
    const wanted = call.list('deviceStatus').map(Number)
    const inverters = condition
      .devicesOf(
        call.systems.filter(({ id }) => id === call.text('systemId')),
        ['Inverter'],
      )
      .filter((device) => wanted.length === 0 || wanted.includes(statusOf(device).statisticStatus))
    const page = pageOf(inverters, call.page)
    return {
      inverterList: { ...page, dataList: page.dataList.map((device) => recordOf(device, statusOf(device), call)) },
    }
  },
  // It lists nothing else.
  { ignores: ['deviceType'] },
)

const button = ({ world, systems, text }: Call) => {
  const inverter = findDevice(systems, text('thingId'))
  const command = inverter && world.condition.deviceStatus()(inverter).command
  return { buttonOn: command === 'on', buttonOff: command === 'off' }
}

function update({ world, systems, params, text, list }: Call) {
  if (text('password') !== COMMAND_PASSWORD) throw failure(codes.refused, WRONG_PASSWORD)
  const inverters = list('thingCodes').map((code) => findDevice(systems, String(code)))
  const { command } = params
  if (inverters.length === 0 || inverters.includes(undefined) || (command !== 'on' && command !== 'off'))
    throw failure(codes.refused, '设备或指令不存在')
  world.commands.send(command, inverters as Device[])
}

// Each workspace has addresses of its own for these.
for (const group of [control, groups['2.0'].control]) {
  serve(group.button, button)
  serve(group.update, update)
}
