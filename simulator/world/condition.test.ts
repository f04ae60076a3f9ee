/*
 * Checks that what is told of single devices agrees with what is told of their systems and
 * stations: identity, power, energy, counts and states. Each test builds its own World at a fixed
 * moment, so switching inverters or freezing the clock in one leaves the others alone. Many
 * expected values are a second way to the same figure, such as a system's meter beside the sum
 * over its devices.
 */
import { MINUTE, startOf } from './clock'
import { deviceStatus } from './condition'
import { allDevicesOf, type Device, findDevice, productionTypes } from './devices'
import { WEAK_STRING } from './incidents'
import { World } from './world'

/**
 * The offset keeps this at 11 in the morning in China wherever the tests run. The tests of the
 * weak string and of switching need running inverters, and those sleep before sunrise and after
 * sunset.
 */
const now = '2026-06-16T11:00+08:00'
const sum = (values: readonly number[]) => values.reduce((total, value) => total + value, 0)

const systemsOf = ({ stations }: World) => stations.flatMap((station) => station.systems)

test('devices have ids and serial numbers of their own, hang in one tree, and each is found', () => {
  const systems = systemsOf(new World({ now }))
  const devices = systems.flatMap(allDevicesOf)
  // Ids and codes go into one set, so an id that equals any code fails as well: findDevice takes
  // either and could not tell them apart.
  expect(new Set(devices.flatMap(({ id, code }) => [id, code])).size).toBe(2 * devices.length)
  for (const device of devices) {
    expect([findDevice(systems, device.id), findDevice(systems, device.code)]).toEqual([device, device])
    const top = allDevicesOf(device.system).filter(({ parent }) => parent === undefined)
    expect(top.map(({ type }) => type)).toEqual(['ElectricMeter'])
    // The parent is sought in the device's own system only, so a tree that reaches into another
    // system fails.
    if (device.parent) expect(findDevice([device.system], device.parent)).toBeDefined()
  }
})

test.each([now, '2026-06-16T23:30+08:00', '2026-12-24T12:20+08:00'])(
  'at %s what devices give adds up to the power of their system',
  (time) => {
    const world = new World({ now: time })
    // The world's clock runs on, so both moments are taken once and used on both sides of the
    // comparison.
    const moments = [world.clock.now(), world.clock.now() - 300 * MINUTE]
    for (const system of systemsOf(world)) {
      const [first] = world.condition.devicesOf([system])
      const devices = world.condition.devicesOf([system], ['Inverter', 'Store_PCS'])
      if (!first || devices.length === 0) continue
      const powers = devices.map((device) => world.condition.powerOf(device, moments))
      moments.forEach((moment, index) => {
        // Shares are outputs divided by their sum: outputs of 1, 1 and 0 give 0.5, 0.5 and 0,
        // which still make up the whole system.
        expect(sum(powers.map((power) => power[index] ?? 0))).toBeCloseTo(world.energy.power(system, moment), 3)
      })
      const today = { from: startOf(world.clock.today()), to: moments[0] ?? 0 }
      // Here energyOf has to cut the day wherever a loss begins or ends, and the pieces must still
      // add up.
      for (const meter of ['generation', 'charge'] as const)
        expect(sum(devices.map((device) => world.condition.energyOf(meter, device, today)))).toBeCloseTo(
          world.energy.read(meter, [system], today),
          3,
        )
    }
  },
)

test('on the day of the journeys there is a device in every state, and somebody has a weak string', () => {
  const { condition, stations, strings, incidents } = new World({ now })
  const counts = condition.countDevices(stations)
  const { running, fault, offline, abnormal } = deviceStatus
  for (const status of [running, fault, offline, abnormal]) expect(counts.get(status)).toBeGreaterThan(0)
  const statusOf = condition.deviceStatus()
  const systems = stations.flatMap((station) => station.systems)
  for (const type of productionTypes) {
    const devices = condition.devicesOf(systems, [type])
    // countDevices takes the usual state for all and corrects the few exceptions; this compares it
    // with asking each device.
    for (const [status, count] of condition.countDevices(stations, [type]))
      expect(devices.filter((device) => statusOf(device).statisticStatus === status)).toHaveLength(count)
  }
  expect(condition.countDevices(stations, ['TerminalCollector']).get(offline)).toBeGreaterThan(0)
  // A station without any system in operation has no run state, hence undefined.
  expect(new Set(stations.map(condition.runStateOf(stations)))).toEqual(
    new Set(['normal', 'offline', 'abnormal', undefined]),
  )

  const weak = incidents.open().find(({ name }) => name === WEAK_STRING)
  const [inverter] = weak?.devices ?? []
  if (!weak?.string || !inverter) throw new Error('No string is weak')
  expect(condition.deviceStatus()(inverter)).toMatchObject({ statisticStatus: running, healthStatus: 2002 })
  expect(strings.weakIn(inverter)).toContain(weak.string)
  const neighbour = condition
    .devicesOf([inverter.system], ['Inverter'])
    .find((device) => condition.deviceStatus()(device).incidents.length === 0)
  if (!neighbour) throw new Error('All its neighbours are in trouble')
  const [weakened = 0, full = 0] = [inverter, neighbour].map((device) => condition.powerOf(device)[0])
  // Both shares have the same divisor, so it cancels out and leaves the outputs, 0.95 to 1. The
  // tolerance of two decimals also covers the clock moving between the two calls.
  expect(weakened / full).toBeCloseTo(0.95)
  const moment = [weak.start + MINUTE]
  // Compares with the next string, kept within 1 to 12: 5 gives 6, and 12 gives 1.
  const [low = 0, usual = 0] = [weak.string, 1 + (weak.string % 12)].map(
    (string) => strings.currents(inverter, string, moment)[0],
  )
  expect(low).toBeLessThanOrEqual(usual / 2)
})

test('an inverter that is switched off stands a minute later, and its system gives less, until it is on again', () => {
  const world = new World({ now })
  const { commands, condition, clock, energy } = world
  const [inverter] = condition
    .devicesOf(systemsOf(world), ['Inverter'])
    .filter((device) => condition.deviceStatus()(device).statisticStatus === deviceStatus.running)
  if (!inverter) throw new Error('By day some inverter runs')
  const { system } = inverter
  const seen = (device: Device) => ({
    status: condition.deviceStatus()(device).statisticStatus,
    stopped: condition.countDevices([system.station]).get(deviceStatus.stopped),
    power: Math.round(condition.powerOf(device)[0] ?? 0) > 0,
  })
  const running = { status: deviceStatus.running, stopped: 0, power: true }
  const begun = clock.now()
  // Minutes count from the first moment, not from the previous call. The clock's today() follows
  // too, as it asks now().
  const at = (minutes: number) => jest.spyOn(clock, 'now').mockReturnValue(begun + minutes * MINUTE)

  at(0)
  commands.send('off', [inverter])
  expect(seen(inverter)).toEqual(running)
  at(10)
  expect(seen(inverter)).toEqual({ status: deviceStatus.stopped, stopped: 1, power: false })
  // The first inverter is already off and gets no second stop, so a single "on" ends its only one.
  commands.send('off', condition.devicesOf([system], ['Inverter']))
  at(20)
  expect(energy.power(system, clock.now())).toBeCloseTo(0)
  commands.send('on', condition.devicesOf([system], ['Inverter']))
  at(30)
  expect(seen(inverter)).toEqual(running)
})
