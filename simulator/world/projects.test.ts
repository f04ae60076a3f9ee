import { PROJECT_DOCUMENT_KINDS } from '@/utils/codes/project'
import { World } from './world'

const world = new World({ now: '2026-06-16T11:00+08:00' })
const { projects, loans, contracts, builds, companies, people, stations, planned } = world
const [running, building, adjusting] = [0, 13, 15].map((index) => stations[index]) as [never, never, never]

test('a project needs each kind of document once, and a publication delivers one', () => {
  const codes = projects.mattersOf(running).flatMap(({ subMatters }) => subMatters.map(({ code }) => code))
  expect(codes.toSorted()).toEqual(Object.keys(PROJECT_DOCUMENT_KINDS).toSorted())
  expect([planned[0] as never, building, adjusting, running].map((station) => projects.periodOf(station).key)).toEqual([
    'declaring',
    'building',
    'netting',
    'delivering',
  ])

  const open = () =>
    projects.mattersOf(building, 2).flatMap(({ subMatters }) => subMatters.filter((it) => !it.fileKeys.length))
  const [first] = open()
  const before = open().length
  const publication = { businessDate: '2026-06-15', userName: '吴建松' }
  const publish = (added: string[], removed: string[]) =>
    projects.publish(building, first?.id ?? '', { ...publication, added, removed })
  expect(publish(['a.png', 'b.pdf'], [])).toMatchObject({ ...publication, fileKeys: ['a.png', 'b.pdf'] })
  expect(publish(['c.png'], ['a.png'])?.fileKeys).toEqual(['b.pdf', 'c.png'])
  expect(open()).toHaveLength(before - 1)
})

test('the dates of a project run in its order', () => {
  const schedule = projects.scheduleOf(running)
  expect(schedule.map(({ finishTime }) => finishTime)).toEqual(schedule.map(({ finishTime }) => finishTime).toSorted())
  expect(projects.scheduleOf(adjusting).map(({ finishTime }) => finishTime !== '')).toEqual([true, true, false, false])
  projects.schedule(building, 'finishTime', new Map([[2, '2026-06-16']]))
  expect(projects.scheduleOf(building)[1]?.finishTime).toBe('2026-06-16')
})

test('a bank approves, grants and refuses loans, and the platform remembers it', () => {
  const of = (stage: string) => loans.of(stations).filter((loan) => loan.stage === stage)
  const stages = ['todo', 'reviewing', 'passed', 'building', 'onGrid', 'finished', 'rejected']
  expect(stages.filter((stage) => of(stage).length === 0)).toEqual([])
  const [first, second] = of('todo')
  if (!first || !second) throw new Error('Some are to be decided')
  loans.approve(first)
  loans.approve(first)
  loans.grant(first, 1_200_000)
  loans.reject(second, '资料不完整')
  expect(of('passed')).toContainEqual(expect.objectContaining({ id: first.id, amount: 1_200_000 }))
  expect(of('rejected')).toContainEqual(expect.objectContaining({ id: second.id, reason: '资料不完整' }))
})

test('a contract with a new company: its user can log in, and the contract can be changed and deleted', () => {
  const company = companies.create('新禾食品有限公司', { name: '何新', phone: '13700000001' })
  expect(people.byPhone('13700000001')).toMatchObject({ name: '何新', company: company.name })
  const [example] = contracts.of(stations)
  if (!example) throw new Error('Each station has a contract')
  const { id, canDelete, ...form } = example
  const plans = planned.length
  const added = contracts.save({ ...form, code: 'XN20260616001', ownerTenantId: company.id })
  expect(contracts.of(stations)[0]).toMatchObject({ code: 'XN20260616001', canDelete: true })
  const buildOf = (code: string) => builds.of(stations).find(({ station }) => contracts.codeOf(station) === code)
  const build = buildOf('XN20260616001')
  const other = buildOf(example.code)
  if (!build || !other) throw new Error('Whatever has a contract can be built')
  const inverter = { code: 'A'.repeat(16), templateCode: 'Inverter', attributes: {} } as const
  builds.enter(build, [inverter])
  contracts.save({ ...form, code: 'XN20260616002' }, example)
  expect(contracts.of(stations).filter((contract) => contract.id === id)).toMatchObject([
    { code: 'XN20260616002', canDelete },
  ])
  // Neither a second time nor for what is built does another plan go.
  for (const one of [added, added, ...contracts.of(stations).slice(-1)]) contracts.delete(one.id)
  expect(buildOf('XN20260616001')).toBeUndefined()
  expect(builds.enter(other, [inverter])).toBeUndefined()
  expect(planned).toHaveLength(plans)
})
