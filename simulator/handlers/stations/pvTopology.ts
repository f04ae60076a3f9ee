import { groups } from '@/services/endpoints/groups'
import type { DeviceTopology, TopologyNode } from '@/services/endpoints/monitoring.records'
import { failure } from '../../http/answers'
import type { Call } from '../../http/call'
import { round } from '../../http/figures'
import { serve } from '../../http/routes'
import { type Span, spanAgo, untilNow } from '../../world/calendar'
import { deviceStatus } from '../../world/condition'
import { type Device, type DeviceType, deviceKinds } from '../../world/devices'
import type { System } from '../../world/stations'
import { LEVEL } from '../devices/v4devices'

const shown: DeviceType[] = ['ElectricMeter', 'TerminalCollector', 'Inverter', 'EnvironmentalTester']

/** Here collectors go by another name. */
const templateCodes: { [Type in DeviceType]?: string } = { TerminalCollector: 'DataCollector' }

/** What the transformers before a meter divide by. A collector reports what it hears. */
const coefficients: { [Type in DeviceType]?: number } = { ElectricMeter: 80, TerminalCollector: 1 }

function topologyOf(systems: readonly System[], { world }: Call): DeviceTopology {
  const { condition, clock, energy } = world
  const statusOf = condition.deviceStatus()
  const devices = condition.devicesOf(systems, shown)
  const below = (device: Device) => devices.filter(({ parent }) => parent === device.id)
  const invertersBelow = (device: Device): Device[] =>
    device.type === 'Inverter' ? [device] : below(device).flatMap(invertersBelow)

  function readingsOf(device: Device): Record<string, number> {
    if (device.type === 'EnvironmentalTester') {
      const sun = energy.irradiance(device.system.station.place, clock.now())
      return { irradiance: LEVEL * sun, irrTilt: sun }
    }
    const inverters = invertersBelow(device)
    const made = (span: Span) =>
      inverters.reduce((sum, inverter) => sum + condition.energyOf('generation', inverter, span), 0)
    return {
      e: made(untilNow(clock)),
      eDay: made(spanAgo(clock, 'day')),
      p: inverters.reduce((sum, inverter) => sum + (condition.powerOf(inverter)[0] ?? 0), 0),
    }
  }

  function nodeOf(device: Device): TopologyNode {
    const { id, name, code, type } = device
    const { statisticStatus, communicateStatus } = statusOf(device)
    const coefficient = coefficients[type]
    return {
      id,
      currNodeId: id,
      nodeDeviceDisplayName: deviceKinds[type].name,
      deviceThing: {
        id,
        name,
        code,
        templateCode: templateCodes[type] ?? type,
        v2deviceStatus: { statisticStatus },
        deviceAttributes: coefficient ? [{ code: 'Coefficient', value: coefficient }] : [],
      },
      realTimeTagInfos: Object.entries(readingsOf(device)).map(([tag, value]) => ({
        tag,
        value: round(value),
        needJudgeOfflineFlag: true,
        offlineFlag: communicateStatus === deviceStatus.offline,
      })),
      leafDeviceNodes: below(device).map(nodeOf),
    }
  }

  return { topologyDeviceNodes: devices.filter(({ parent }) => parent === undefined).map(nodeOf) }
}

serve(groups['3.0'].pvTopology.devices, (call) => {
  const system = call.systems.find(({ id }) => id === call.text('id'))
  if (!system) throw failure('A0404', '光伏系统不存在')
  return topologyOf([system], call)
})

serve(groups['2.0'].appVersion.topology, (call) =>
  topologyOf(
    call.station('stationId').systems.filter(({ type }) => type === 'DistributedPV'),
    call,
  ),
)
