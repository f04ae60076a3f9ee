import type { BuildContent, BuildCycle } from '@/services/endpoints/builds.records'
import { type Cycle, DataCheckStatus, refreshCycle } from './cycle'
import { faultOf } from './faultOf'

const record = (change: Partial<BuildCycle>, content: BuildContent = {}): BuildCycle => ({
  latestStatus: 30,
  currStatus: 30,
  allowVisitFlag: true,
  finishFlag: false,
  content: JSON.stringify(content),
  ...change,
})
const detailList = [{ sn: 'A', desc: '数据正常', level: 'normal' as const }]

test.each<[string, BuildCycle, Partial<Cycle>]>([
  [
    'a new build',
    record({ currStatus: 10, latestStatus: 10, content: null }),
    { currStep: 0, latestStep: 0, content: {} },
  ],
  ['a step behind the latest', record({ latestStatus: 50 }), { currStep: 1, latestStep: 3, write: true }],
  ['a committed step', record({ latestStatus: 40, finishFlag: true }), { currStep: 1, latestStep: 2, write: false }],
  [
    'a finished build',
    record({ currStatus: 50, latestStatus: 0 }),
    { currStep: 3, latestStep: 4, dataCheckStatus: DataCheckStatus.BuildFinished },
  ],
  ['a finished build that names no step', record({ currStatus: 0, latestStatus: 0 }), { currStep: 3 }],
  [
    'a content with empty values',
    record({ content: '{"transformers":null,"detailList":[null,{"sn":null}]}' }),
    { content: { detailList: [{}] } },
  ],
  ['a content that is no more than "null"', record({ content: 'null' }), { currStep: 1, content: {} }],
  ['a content that cannot be read', record({ content: '{"a' }), { currStep: 1, content: undefined }],
  [
    'a report that cannot be read',
    record({ currStatus: 50, latestStatus: 50, content: '{"a' }),
    { currStep: 3, content: {}, dataCheckStatus: DataCheckStatus.NotAsked },
  ],
])('%s', (_, answer, expected) => {
  expect(refreshCycle(undefined, answer)).toMatchObject(expected)
})

test.each<[DataCheckStatus, BuildContent]>([
  [DataCheckStatus.NotAsked, {}],
  [DataCheckStatus.NotAsked, { isChecking: false, isOk: false, detailList: [] }],
  [DataCheckStatus.Checking, { isChecking: true, isOk: false }],
  [DataCheckStatus.Failed, { isChecking: false, isOk: false, detailList }],
  [DataCheckStatus.Passed, { isOk: true, detailList: [] }],
  [DataCheckStatus.Unclear, { isChecking: true, isOk: true }],
])('the data check stands at %s after %j', (expected, report) => {
  const answer = record({ currStatus: 50, latestStatus: 50 }, report)
  expect(refreshCycle(undefined, answer).dataCheckStatus).toBe(expected)
})

test('changed rows and the choice to edit outlast other steps, until theirs is committed', () => {
  const draft = [{ electricMeterType: 'grid' as const, gridCabinetCount: 2 }]
  const edited: Cycle = { ...refreshCycle(undefined, record({})), draft, write: false }
  expect(refreshCycle(edited, record({}))).toMatchObject({ draft, write: false })
  const before = refreshCycle(edited, record({ currStatus: 20, finishFlag: true }))
  expect(refreshCycle(before, record({}))).toMatchObject({ draft, write: true })
  expect(refreshCycle(before, record({ finishFlag: true }))).toMatchObject({ draft: undefined, write: false })
})

const inverters = [{ id: 1 }]
const meter = { id: 2, configureWriteFlag: true, dataCheckFlag: true }
test.each<[string | undefined, Partial<Cycle>]>([
  ['缺少逆变器！', { currStep: 0, content: { electricMeters: [meter] } }],
  ['电能表配置未完成！', { currStep: 0, content: { inverters, electricMeters: [meter, { id: 3 }] } }],
  ['电能表数据未校核！', { currStep: 0, content: { inverters, electricMeters: [{ ...meter, dataCheckFlag: false }] } }],
  [undefined, { currStep: 0, content: { inverters, electricMeters: [meter] } }],
  [undefined, { currStep: 0, content: { inverters } }],
  [undefined, { currStep: 0, finishFlag: true, content: {} }],
  ['有并网表未分配!', { currStep: 1, finishFlag: true, content: { generateElectricMeterCount: 1 } }],
  [undefined, { currStep: 1, content: { generateElectricMeterCount: 0 } }],
  [undefined, { currStep: 2, content: {} }],
])('what is missing: %s', (expected, cycle) => {
  expect(faultOf({ currStep: 0, finishFlag: false, ...cycle })).toBe(expected)
})
