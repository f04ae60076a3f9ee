import { routeAddress } from './routeAddress'

const here = { lat: 31.2, lng: 121.5, addr: '' }
const station = { lat: 31.3, lng: 120.6, addr: '苏州 1&2号' }
const ROUTE =
  'sourceApplication=Tavio&slat=31.2&slon=121.5&sname=&dlat=31.3&dlon=120.6&dname=%E8%8B%8F%E5%B7%9E%201%262%E5%8F%B7&dev=0&t=0'

test.each([
  ['AMap', 'android', `amapuri://route/plan/?${ROUTE}`],
  ['AMap', 'ios', `iosamap://path?${ROUTE}`],
  ['AppleMap', 'ios', 'https://maps.apple.com/?daddr=%E8%8B%8F%E5%B7%9E%201%262%E5%8F%B7'],
] as const)('%s on %s gets the way in its own form', (app, system, address) => {
  expect(routeAddress(app, system, here, station)).toBe(address)
})
