import { pointsOrToday, powerCurveOptions } from './powerCurveOptions'
import { summaryOf, workingTime } from './summary'

test.each([
  [3725, '1小时2分钟5秒'],
  [60, '1分钟'],
  [90_000, '25小时'],
  [0, ''],
  [undefined, ''],
])('%s seconds of work read "%s"', (seconds, text) => expect(workingTime(seconds)).toBe(text))

test('the summary tells who repaired what, how fast, and how the devices are', () => {
  const assessment = {
    epcTenantName: '安达运维',
    processUserName: '李明',
    completionTime: '2026-06-15 16:20:00',
    deviceCount: 3,
    plannedCompletionTime: '4h',
    processSeconds: 3725,
    timeResult: '逾期',
    deviceStatusList: [
      { count: 2, status: 1000 },
      { count: 1, status: 1002 },
    ],
  }
  const sentences = summaryOf(assessment, '苏州一厂')
  expect(sentences.map((pieces) => pieces.map(({ text }) => text).join(''))).toEqual([
    '安达运维-李明于2026-06-15 16:20:00成功完成了苏州一厂光伏系统3台设备的故障检修任务。',
    '计划完成时间4小时，实际处理时长1小时2分钟5秒，逾期完成。经平台监测运维对象2台设备处于运行状态、1台设备处于故障状态。',
  ])
  const colorOf = (timeResult: string) =>
    summaryOf({ ...assessment, timeResult })[1]?.find(({ text }) => text === timeResult)?.color
  expect([colorOf('逾期'), colorOf('按时')]).toEqual(['#FF4848', '#09B47E'])
})

const points = ['08:00', '08:05', '08:10'].map((time, index) => ({
  dateTime: `2026-06-15 ${time}`,
  value: 750_000 * index,
}))

test('what happened stands at the next point of the curve, or at the last', () => {
  const events = ['07:00:00', '08:05:00', '08:30:00'].map((time) => ({ dateTime: `2026-06-15 ${time}`, key: 'alarm' }))
  const { series, yAxis } = powerCurveOptions(points, events)
  expect(series[0]?.markPoint.data.map(({ coord: [place] }) => place)).toEqual([0, 2, 2])
  expect(yAxis[0]?.name).toBe('MW')
})

test('without a point the curve is that of today, at 0', () => {
  jest.useFakeTimers({ now: new Date(2026, 5, 15, 12) })
  const day = pointsOrToday([])
  expect([day.length, day[0]?.dateTime, day.at(-1)?.dateTime]).toEqual([289, '2026-06-15 00:00', '2026-06-16 00:00'])
  expect(powerCurveOptions(day, []).yAxis[0]).toMatchObject({ name: 'kW', max: 10 })
  jest.useRealTimers()
})
