import { auxiliaryCounts, inverterCounts } from './deviceCounts'

const made = (name: string, attributeValueName?: string | null) => ({ name, manufacturer: { attributeValueName } })

test('a brand leads to its inverters, "--" to those of an unknown one', () => {
  const counts = inverterCounts({
    deviceStaticsBasic: { inverterBrandCountSummary: [{ brandName: '甲', count: 1 }, { count: 3 }] },
    inverters: [made('1#', '甲'), made('2#', null), made('3#', '--'), { name: '4#' }],
  })
  expect(counts.map(({ title, devices }) => [title, ...devices.map(({ name }) => name)])).toEqual([
    ['甲逆变器', '1#'],
    ['--逆变器', '2#', '3#', '4#'],
  ])
})

test('meters are listed among the collectors, with a picture of their own', () => {
  const [collectors, unknown] = auxiliaryCounts({
    deviceStaticsBasic: { auxiliaryDeviceCountSummary: [{ type: 'TerminalCollector', count: 2 }, { type: 'Robot' }] },
    terminalCollectors: [{ name: '表', templateCode: 'ElectricMeter' }, { name: '采集器' }],
  })
  const [meter, collector] = collectors?.devices ?? []
  expect(collectors?.label).toBe('采集终端')
  expect([meter?.name, collector?.name]).toEqual(['表', '采集器'])
  expect(meter?.icon).not.toEqual(collector?.icon)
  expect(unknown).toEqual({ label: '--', title: '--', count: 0, devices: [] })
})
