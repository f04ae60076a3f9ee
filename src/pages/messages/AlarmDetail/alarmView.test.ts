import { taskOfAlarm } from '@/components/task/editorParams'
import { persistentText, toAlarm, toAlarmV2 } from './alarmView'

const titles = ({ facts, notes }: ReturnType<typeof toAlarm>) => [...facts, ...notes].map(({ title }) => title).join('')
const isOffered = ({ taskPlace }: ReturnType<typeof toAlarm>) => taskPlace !== undefined

test.each([
  [{ status: 1 }, true, /恢复时间.*可能原因解决方法$/],
  [{ status: 1, toDoFlag: true }, false, /恢复时间.*可能原因解决方法$/],
  [{ status: 0 }, false, /恢复时间.*备注$/],
  [{ status: -1 }, false, /发生时间：备注$/],
  [{}, false, /发生时间：可能原因解决方法$/],
])('an alarm with %j offers a task: %s', (record, offered, shown) => {
  const alarm = toAlarm(record)
  expect(isOffered(alarm)).toBe(offered)
  expect(titles(alarm)).toMatch(shown)
})

test.each([
  [{ recoveredFlag: false, faultPersistentMinutes: 5 }, true, /故障持续时间.*发生时间：可能原因解决方法$/],
  [{ recoveredFlag: true, faultPersistentMinutes: 0 }, false, /^(?!.*故障持续).*恢复时间：备注$/],
])('an alarm of "2.0" with %j offers a task: %s', (record, offered, shown) => {
  const alarm = toAlarmV2(record)
  expect(isOffered(alarm)).toBe(offered)
  expect(titles(alarm)).toMatch(shown)
})

test('only inverters and testers have a page; a curve needs its string, also the one of number 0', () => {
  const record = { deviceId: 7, curveFlag: true, occurrenceTime: '2026-06-15 10:00:00' }
  expect(toAlarm({ ...record, deviceTemplateCode: 'Camera' }).facts[0]?.link).toBeUndefined()
  expect(toAlarm({ ...record, deviceTemplateCode: 'Inverter', deviceSn: 'SG1' }).facts[0]?.link).toEqual({
    route: 'DeviceDetail',
    params: { deviceType: 'inverter', code: 'SG1', deviceId: 7 },
  })
  expect(toAlarm(record).curve).toBeUndefined()
  expect(toAlarm({ ...record, extraInfo: { stringNumber: 0 } }).curve?.string).toBe(0)
})

test.each([
  [5, '5分钟'],
  [90, '1小时30分钟'],
  [1445, '1天0小时5分钟'],
  [1500, '1天1小时0分钟'],
])('%d minutes read %s', (minutes, text) => expect(persistentText(minutes)).toBe(text))

test.each([
  [0, 40],
  [3, 10],
  [undefined, 40],
])('an alarm of level %s becomes a task of importance %d', (level, importance) =>
  expect(taskOfAlarm({ level }).alarmLevel).toBe(importance),
)
