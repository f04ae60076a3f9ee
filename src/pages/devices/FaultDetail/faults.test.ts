import { byGravity, troubledSince } from './faultDevices'
import { lastedSince, occurredAt, picturesIn } from './faultTexts'

test('the gravest devices stand first; one that only gives too little tells since when it does', () => {
  const device = (deviceName: string, statisticStatus?: number) => ({
    deviceName,
    deviceStatusInfo: { statisticStatus, statisticTime: 'status', healthTime: 'health' },
  })
  const devices = [device('a', 1005), device('b', 1000), device('c', 1011), device('d', 1002), device('e', 1000)]
  expect(byGravity(devices).map((one) => [one.deviceName, troubledSince(one)])).toEqual([
    ['d', 'status'],
    ['c', 'status'],
    ['b', 'health'],
    ['e', 'health'],
    ['a', 'status'],
  ])
})

test.each([
  ['2026-06-14 09:54:59', '2026.06.14 09:54', '1天2时5分'],
  ['2026-06-15 11:10:00', '2026.06.15 11:10', '0天0时50分'],
  [undefined, '--', '--'],
])('what began at %s', (time, occurred, lasted) => {
  jest.useFakeTimers({ now: new Date('2026-06-15T12:00:00') })
  expect([occurredAt(time), lastedSince(time)]).toEqual([occurred, lasted])
})

test.each([undefined, 'no JSON', 'null', '7', '{"picUrlArray":{"a":1}}', '{"picUrlArray":[null,7]}'])(
  'no pictures in %s',
  (payload) => expect(picturesIn(payload)).toEqual([]),
)
