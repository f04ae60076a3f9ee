import type { DeviceAlarmMessage } from '@/services/endpoints/messages.records'
import { pageBehind } from './AlarmNotification/pageBehind'
import { factsOf } from './AlarmNotification/StationAlarmNoticeCard'
import { byEvent } from './MsStationDetail/eventGroups'

const facts = (alarm: Parameters<typeof factsOf>[0]) => factsOf(alarm).map(({ content }) => content)

test('a notice sums up the alarms of all systems; each kind of trouble is named once', () => {
  const fault = { notifyName: '绝缘阻抗低', exceptionType: 1, deviceName: '1#逆变器' }
  const systemAlarmList = [
    { deviceAlarmList: [fault, { exceptionType: 4, deviceName: '2#逆变器' }] },
    { deviceAlarmList: [{ ...fault, deviceName: '1#储能' }, { exceptionType: 9 }] },
  ]
  const occurTime = String(new Date(2026, 5, 16, 9, 5).getTime())
  expect(facts({ systemAlarmList, occurTime, durationTp: 5_400_000 })).toEqual([
    '绝缘阻抗低',
    '发电故障,通讯异常',
    '1#逆变器,2#逆变器,1#储能',
    '2026.06.16 09:05:00',
    '1小时30分钟',
  ])
  expect(facts({ durationTp: 40_000 })).toEqual(['--', '--', '--', '--', '--'])
})

test.each([
  [{}, undefined, undefined],
  [{ activeTab: 'deviceAlarm', alarmId: '17-202606', stationId: 5 }, 'AlarmDetail', 'AlarmDetail'],
  [{ activeTab: 'deviceAlarm', stationId: 5 }, undefined, undefined],
  [{ activeTab: 'alarm', alarmId: '17-202606', stationId: 5 }, undefined, 'MsStationDetail'],
] as const)('a notification about %j opens %s, in "2.0" %s', (link, route, routeV2) => {
  expect(pageBehind(link, '3.0')?.route).toBe(route)
  expect(pageBehind(link, '2.0')?.route).toBe(routeV2)
})

test('the alarms of one event stand together; numbered events come first, in rising order', () => {
  const message = (eventCode?: string): DeviceAlarmMessage => ({ messageInfo: { eventCode } })
  const groups = byEvent([message('constructor'), message('30'), message('4'), message('30'), {}, message()])
  expect(groups.map(([eventCode, alarms]) => [eventCode, alarms.length])).toEqual([
    ['4', 1],
    ['30', 2],
    ['constructor', 1],
    ['', 1],
  ])
})
