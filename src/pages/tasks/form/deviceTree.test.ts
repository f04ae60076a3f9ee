import { mergeMultiAlarms, transformToTree } from './deviceTree'
import { allToggled } from './taskForm'

const alarm = (alarmId: string, deviceId: string) => ({ alarmId, deviceId, title: `告警${alarmId}` })

test('alarms are merged by device', () => {
  const devices = mergeMultiAlarms([alarm('a', 'pv-7'), alarm('b', '12'), alarm('c', 'pv-7'), alarm('d', '3')])
  const alarmsOf = devices?.map(({ deviceId, deviceAlarmInfoList }) => [
    deviceId,
    deviceAlarmInfoList?.map(({ alarmId }) => alarmId).join(),
  ])
  expect(alarmsOf).toEqual([
    ['3', 'd'],
    ['12', 'b'],
    ['pv-7', 'a,c'],
  ])
  expect(mergeMultiAlarms(undefined)).toBeUndefined()
})

test('devices stand by type in the order of the types, those entered by hand last and always ticked', () => {
  const device = (deviceId: string, deviceType?: string, checked = false) => ({ deviceId, deviceType, checked })
  const groups = transformToTree(
    [device('1', 'Moon'), device('2', 'Camera', true), device('3', 'Inverter', true), device('4', 'Inverter')],
    [
      { deviceId: 'x', deviceType: 'Inverter' },
      { deviceId: 'y', deviceType: 'Cable' },
    ],
  )
  const rows = groups.map(({ name, checked, children }) => [
    name,
    checked,
    children.map(({ deviceId, checked }) => deviceId + (checked ? '✓' : '')).join(' '),
  ])
  expect(rows).toEqual([
    ['逆变器', false, '3✓ 4 x✓'],
    ['摄像头', true, '2✓'],
    ['电缆', true, 'y✓'],
    ['', false, '1'],
  ])
})

test.each([
  ['a group of which some are chosen', [9, 1], [1, 2], false, [9, 1, 2]],
  ['a group of which all are chosen', [1, 9, 2], [1, 2], true, [9]],
  ['what stands for no id', [9], [], true, [9]],
])('a tap on %s', (_, chosen, ids, wasTicked, next) => {
  expect(allToggled(chosen, ids, wasTicked)).toEqual(next)
})
