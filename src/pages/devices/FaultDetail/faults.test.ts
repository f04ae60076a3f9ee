import { byGravity, troubledSince } from './faultDevices'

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
