import { troubleOf } from './troubleOf'

const anything = '可能原因为：安全出现隐患、设备故障、设备低效发电、通讯异常等，请查看逆变器设备详情并联系运维商'

test.each([
  [['communicationFailure', 'odd', 'safetyHazard'], '原因：通讯异常、安全出现隐患，请查看逆变器设备详情并联系运维商'],
  [[], anything],
  [['odd'], anything],
  [undefined, ''],
])('%j is explained by "%s"', (codes, text) => {
  expect(troubleOf(codes)).toBe(text)
})
