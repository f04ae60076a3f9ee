/*
 * Checks the pure functions behind the ledger tabs, without rendering a component: facts, parties,
 * system cards and device counts. Small builders make attributes, persons and systems, and the
 * results are mostly joined to short texts, so one comparison covers wording, order and missing
 * values.
 */
import type { LedgerAttribute } from '@/services/endpoints/ledger.records'
import { deviceGroups, devicesQuery, devicesTitle, pvSystemIds } from './deviceGroups'
import { stationFacts } from './facts'
import { partyFacts } from './parties'
import { systemCard } from './systemCards'

const attribute = (attributeName: string, attributeValue: string | number): LedgerAttribute => ({
  attributeName,
  attributeValue,
})

test('a station is told in six facts, whatever of them is missing', () => {
  // Name and address are left out on purpose: their rows must remain, as '-- --'.
  const facts = stationFacts({
    stationElements: { attributeName: '场站要素', attributeValue: 'pv', attributeValueName: '光伏' },
    projCap: 1250,
    longitude: attribute('经度', '121.5'),
    latitude: attribute('纬度', 31.1234567),
  })
  expect(facts.map(({ title, content }) => `${title} ${content}`)).toEqual([
    '-- --',
    '场站要素 光伏',
    '变压器容量 1.25 MVA',
    '-- --',
    '经度 121.500000',
    '纬度 31.123456',
  ])
})

test('all who answer for a party stand below its name, also when another one was entered in between', () => {
  const person = (name: string, contact: string) => ({
    role: 'epc',
    name,
    contact,
    contactRole: '经理',
    phone: contact,
  })
  // The party 甲 comes first and fourth, with 乙 and an insurer in between. The insurer has another
  // role and must not appear; the last entry has neither name nor contact.
  const told = partyFacts(
    [person('甲', 'A'), person('乙', 'B'), { role: 'insurer', name: '丙' }, person('甲', 'C'), { role: 'epc' }],
    'epc',
  )
  // The pattern keeps the rows for party and contact and skips those for role and phone, which do
  // not end in 负责人 or a digit. Numbers appear only for 甲, who has two contacts.
  expect(
    told.filter(({ title }) => /名称|负责人\d?$/.test(title)).map(({ title, content }) => title + content),
  ).toEqual(['关联方名称甲', '负责人1A', '负责人2C', '关联方名称乙', '负责人B', '关联方名称--', '负责人'])
})

/**
 * Sets no attributeValueName, so the project type of these systems reads '--'.
 */
const system = (systemType: string, facts: Record<string, string | number | null>) => ({
  systemId: 1,
  systemType,
  attributes: Object.entries(facts).map(([attributeCode, attributeValue]) => ({ attributeCode, attributeValue })),
})

test.each([
  [{ FinishedPowerCapacity: 500_000 }, '装机容量500kW'],
  [{ FinishedPowerCapacity: '2500000' }, '装机容量2.5MW'],
  [{ FinishedPowerCapacity: 1_000_700 }, '装机容量1.0007MW'],
  [{ FinishedPowerCapacity: null }, '装机容量--W'],
])('a PV system of %j has the tag %s', (facts, tag) => {
  // 1,000,700 W must keep its last digit as 1.0007MW, and a missing capacity keeps the base unit
  // behind '--'.
  const { tags, lines } = systemCard(system('DistributedPV', facts))
  expect(tags).toEqual(['--', tag])
  expect(lines).toEqual([{ label: '并网时间', value: '--' }])
})

test.each([
  ['10kV', '10', 'kV'],
  ['0.4kV', '0.4', 'kV'],
  ['', '--', ''],
])('a storage tells its capacity, and the level %s as %s %s', (GridLevel, value, unit) => {
  // The capacity is given in kWh, so 1500 becomes 1.5MWh. ChargeRate is left out and has to show
  // '--' in the first column.
  const card = systemCard(
    system('Ess_Station', { RatedCapacity: 1500, GridLevel, ProductionTime: '2025-03-01 08:00:00' }),
  )
  expect(card.tags[1]).toBe('装机容量1.5MWh')
  expect(card.columns.map((column) => column.value)).toEqual(['--', '2025/03/01', value])
  expect(card.columns[2]?.unit).toBe(unit)
})

test('each figure of devices leads to the devices that it counts', () => {
  const summary = {
    componentMaterial: [{ brandName: '丁', count: 900 }],
    inverterBrandCountSummary: [{ brandName: '甲,乙', count: 3 }],
    auxiliaryDeviceCountSummary: [{ type: 'TerminalCollector', count: 2 }],
  }
  // The summary holds PV devices only, so without PV no group is left.
  expect(deviceGroups(summary, false)).toEqual([])
  // Each of the three kinds has a single count, so the flattened list has one entry per kind.
  const [group] = deviceGroups(summary, true)
  const [panels, inverters, auxiliaries] = group?.kinds.flatMap(({ counts }) => counts) ?? []
  expect(panels?.deviceType).toBeUndefined()

  const pvSystems = pvSystemIds([
    { systemId: 11, systemType: 'DistributedPV' },
    { systemId: 12, systemType: 'Ess_Station' },
  ])
  // The station id is compared too: a brand query carries it, whereas an auxiliary query goes by
  // system ids, here 11 but not the storage system 12.
  const asked = [inverters, auxiliaries].map((count) => {
    const { stationId, queryConditions = [] } = devicesQuery(count ?? { label: '' }, 1, pvSystems)
    return [devicesTitle(count ?? { label: '' }), stationId, ...queryConditions.map(({ matchValue }) => matchValue)]
  })
  expect(asked).toEqual([
    ['甲,乙逆变器', 1, ['甲', '乙'], ['Inverter']],
    ['智能终端采集器', undefined, [11], ['DataCollector', 'ElectricMeter']],
  ])
})
