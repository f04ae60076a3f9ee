import type { IdentityCode } from '@/services/endpoints/account.records'
import { hubs } from './hubs'
import { sectionAt, sectionsOf } from './sections'

const permissions = (...ids: string[]) => ids.map((componentId) => ({ componentId, enable: true }))
const identities = (...codes: IdentityCode[]) => codes.map((code) => ({ code }))
const all = ['3.0', '2.0'] as const
const everything = permissions(
  ...all.flatMap((workspace) =>
    hubs[workspace].groups.flatMap(({ permission = '', entries }) => [permission, ...entries.map(({ id }) => id)]),
  ),
)
const placed = (sections: ReturnType<typeof sectionsOf>) =>
  sections.map(({ key, modules, cumulativeHeight }) => [key, modules.length, cumulativeHeight])

test('a service needs its own permission and that of its group', () => {
  const shown = (...ids: string[]) =>
    sectionsOf(hubs['3.0'], permissions(...ids)).map(({ label, modules }) => [label, modules.map(({ name }) => name)])
  expect(shown('AlarmPage', 'OMStats', 'PvCalculation')).toEqual([['增值服务', ['光伏测算']]])
  expect(shown('SmartOperation', 'AlarmPage', 'OMStats')).toEqual([['智慧运营', ['运维任务', '告警管理']]])
  expect(shown('SmartOperation')).toEqual([])
})

test.each([
  ['a partner', ['partner'], true],
  ['a platform manager who also invests', ['investorOwner', 'platformManager'], true],
  ['a partner in a demonstration', ['partner', 'demo'], false],
  ['an investor', ['investorOwner'], false],
] as const)('%s builds stations or not', (_, codes, builds) => {
  const [basics] = sectionsOf(hubs['2.0'], everything, identities(...codes))
  const names = basics?.modules.map(({ name }) => name)
  expect(names?.includes('项目收资')).toBe(builds)
  expect(names?.includes('快速建站')).toBe(builds)
})

test('each section begins where the rows of the one above end', () => {
  const ofOwner = permissions('BasicServices', 'MonthlyReport', 'NewUsers', 'SmartOperation', 'PvCalculation')
  const operation = hubs['3.0'].groups[1]?.entries.map(({ id }) => id) ?? []
  expect(placed(sectionsOf(hubs['3.0'], [...ofOwner, ...permissions(...operation)]))).toEqual([
    ['0', 2, 0],
    ['1', 5, 136],
    ['4', 1, 460],
  ])

  const withoutInvestment = everything.filter(
    ({ componentId }) => componentId !== 'IntegratedInvestmentAndConstruction',
  )
  const sections = sectionsOf(hubs['2.0'], withoutInvestment, identities('partner'))
  expect(placed(sections)).toEqual([
    ['0', 7, 0],
    ['2', 7, 258],
    ['3', 2, 516],
  ])
  const keys = [-20, 0, 257, 258, 300, 516, 900].map((offset) => sectionAt(sections, offset)?.key)
  expect(keys.join(' ')).toBe('0 0 0 2 2 3 3')
})
