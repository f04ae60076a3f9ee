import { addition, change, isWhole, keptKeys, type LogForm } from './logForm'

const form: LogForm = {
  stationId: 1,
  stationName: '一号电站',
  maintainType: 100,
  startDate: '2026-06-01',
  endDate: '2026-06-02',
  deviceSimpleInfoList: [{ code: 'a', name: '逆变器' }],
  maintainDesc: '停机',
  resolved: false,
  resolvedDesc: '已更换',
}

test('a record holds what its type and outcome ask for, and nothing that was written for another', () => {
  const { endDate, resolvedDesc, ...open } = form
  expect(addition(form)).toEqual(open)
  expect(addition({ ...form, resolved: true })).toEqual({ ...form, resolved: true })
  const { resolved, deviceSimpleInfoList, resolvedDesc: _, ...cleaning } = { ...form, maintainType: 300 }
  expect(addition({ ...form, maintainType: 300 })).toEqual(cleaning)
  const { stationId, stationName, maintainType, ...changeable } = open
  expect(change(form, 7, ['k'])).toEqual({ ...changeable, id: 7, pictureKeyList: ['k'] })
})

test.each<[boolean, Partial<LogForm>]>([
  [true, {}],
  [false, { maintainType: null }],
  [false, { deviceSimpleInfoList: [] }],
  [true, { deviceSimpleInfoList: [], maintainType: 300 }],
  [false, { resolved: true, resolvedDesc: '' }],
])('is whole: %s with %o', (whole, part) => expect(isWhole({ ...form, ...part })).toBe(whole))

test('stored pictures stay unless the user has seen and deleted them', () => {
  const shown = [{ uri: 'x', key: 'a' }]
  expect(keptKeys(['a', 'b'], shown, [{ uri: 'new' }])).toEqual(['b'])
  expect(keptKeys(['a', 'b'], [], [{ uri: 'new' }])).toEqual(['a', 'b'])
})
