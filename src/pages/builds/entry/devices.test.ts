import { addSn, BLANK, type DeviceKind, type EntryForm, kinds, thingsOf } from './devices'

const form = (change: Partial<EntryForm>): EntryForm => ({ ...BLANK, ...change })
const [first, second] = ['LM110K2024060001', 'lm 10K2024060002']

test.each<[DeviceKind, Partial<EntryForm>, object]>([
  ['inverter', {}, { fault: '请录入SN!' }],
  ['inverter', { sn: first.slice(1) }, { fault: 'SN号无法识别!' }],
  ['inverter', { sn: `${first}7` }, { fault: 'SN号无法识别!' }],
  ['inverter', { sn: second, snList: [first] }, { snList: [first, second] }],
  ['inverter', { sn: first, snList: [first, second] }, { snList: [first, second] }],
  ['meter', { sn: '2', snList: ['1'] }, { snList: ['2'] }],
  ['collector', { snList: ['1'] }, { fault: '请录入SN!' }],
])('the number in the field of an %s, %j, comes to the list: %j', (kind, change, result) => {
  expect(addSn(kind, form(change))).toEqual(result)
})

test.each<[DeviceKind, Partial<EntryForm>, string | false]>([
  ['inverter', { sn: first }, '至少录入一台逆变器'],
  ['meter', { sn: '1' }, '请录入SN!'],
  ['meter', { snList: ['1'] }, false],
  ['collector', {}, '请选择电表厂家'],
  ['collector', { manufacturer: 'CET' }, '请录入SN!'],
  ...['80倍', '1,5', '-2', 'Infinity'].map((coefficient): [DeviceKind, Partial<EntryForm>, string] => [
    'collector',
    { manufacturer: 'CET', snList: ['1'], coefficient },
    '倍率只能是数字，请重新录入',
  ]),
  ['collector', { manufacturer: 'CET', snList: ['1'], coefficient: '1.5' }, false],
])('an %s sheet with %j is sent unless: %s', (kind, change, fault) => {
  expect(kinds[kind].faultOf(form(change))).toBe(fault)
})

test('the platform gets each device with the attributes of its kind', () => {
  const values = (kind: DeviceKind, change: Partial<EntryForm>) =>
    thingsOf(kind, form({ snList: ['1'], ...change }))[0]?.attributeValues?.map((pair) => Object.values(pair))

  expect(thingsOf('inverter', form({ snList: [first, second] }))).toEqual([
    { code: first, templateCode: 'Inverter' },
    { code: second, templateCode: 'Inverter' },
  ])
  expect(values('meter', {})).toEqual([
    ['Manufacturer', ''],
    ['MeterModel', ''],
    ['NEMN', null],
  ])
  expect(values('collector', { manufacturer: 'CET', coefficient: '0' })).toEqual([['Manufacturer', 'CET']])
  expect(values('collector', { manufacturer: 'CET', coefficient: '1.5', meterSn: '77' })).toEqual([
    ['Manufacturer', 'CET'],
    ['Coefficient', '1.5'],
    ['NEMN', '77'],
  ])
})
