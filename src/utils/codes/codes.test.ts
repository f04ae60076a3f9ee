import { DEVICE_CODE_MAP } from './device'
import {
  DEVICE_STATISTIC_STATUS_MAP,
  getSummaryDict,
  STANDARD_RUNNING_STATUS_MAP,
  STATION_STATISTIC_STATUS_MAP,
  StandardRunningStatusEnum,
} from './status'

test('a status is found by its code as a number or as text', () => {
  expect(DEVICE_STATISTIC_STATUS_MAP['1002']).toBe(DEVICE_STATISTIC_STATUS_MAP[1002])
  expect(DEVICE_STATISTIC_STATUS_MAP[1001]).toMatchObject({
    label: '待机',
    color: '#FAAB0C',
    backgroundColor: '#FAAB0C10',
  })
  expect(STATION_STATISTIC_STATUS_MAP[3002]).toMatchObject({
    label: '通讯异常',
    color: '#6B6B6B',
    bgColor: '#6B6B6B1A',
  })
})

test('device statuses are listed by code, whatever their order', () => {
  const labels = Object.values(DEVICE_STATISTIC_STATUS_MAP).map(({ label }) => label)
  expect(labels).toEqual(['运行', '待机', '故障', '停机', '休眠', '离线', '异常'])
})

test('equal names of running states differ by colour, and none is left out', () => {
  const colors = [12040, 23040, 36040, 23031, 36105].map((code) => STANDARD_RUNNING_STATUS_MAP[code]?.color)
  expect(colors).toEqual(['#FF2A2A', '#FF9B2A', '#FF9B2A', '#00B1A1', '#6B6B6B'])
  const codes = Object.values(StandardRunningStatusEnum).filter((value) => typeof value === 'number')
  expect(Object.keys(STANDARD_RUNNING_STATUS_MAP).map(Number)).toEqual(codes.sort())
})

test('counts of devices are named by their status', () => {
  const summary = [
    { status: 1000, count: 3 },
    { status: '1011', count: 1 },
    { status: 9999, count: 5 },
  ]
  expect(getSummaryDict(summary)).toEqual({ working: 3, abnormal: 1 })
  expect(getSummaryDict(undefined)).toEqual({})
})

test('a meter is a collector with a picture in the ledger alone', () => {
  expect(DEVICE_CODE_MAP.ElectricMeter).toEqual({ name: '智能终端采集器', icon: expect.anything() })
  expect(DEVICE_CODE_MAP.Battery_Stack).toEqual({ name: '电池堆' })
})

test.each([
  [false, [10, 20, 30, 40, 50, 60, 70]],
  [true, [10, 20, 30, 40, 50, 60, 80, 70]],
])('the Tamsu brand (%s) has a task type more', (isTamsu, values) => {
  jest.resetModules()
  jest.doMock('@/config/brand', () => ({ configAssets: { isTamsu } }))
  const { TASK_OPTIONS } = require('./task') as typeof import('./task')
  expect(TASK_OPTIONS.map(({ value }) => value)).toEqual(values)
})
