import { arcsOf } from './arcs'
import { getQueryConditions, getTabs } from './tabs'

const arcs = (running?: number, constructing?: number, debugging?: number) =>
  arcsOf({
    running: { countPercent: running },
    constructing: { countPercent: constructing },
    debugging: { countPercent: debugging },
  }).map(({ state, from, length }) => [state, Number(from.toFixed(4)), Number(length.toFixed(4))])

test.each([
  ['nothing is known', [undefined, undefined, undefined], [0, 0.3333, 0.6667], [0.3133, 0.3133, 0.3133]],
  ['all run', [100, 0, 0], [0], [0.98]],
  ['two states share the ring', [60, 40, 0], [0, 0.6], [0.58, 0.38]],
  ['a state has next to no stations', [99.5, 0.5, 0], [0, 0.975], [0.955, 0.005]],
  ['two small states stand side by side', [98, 1, 1], [0, 0.95, 0.975], [0.93, 0.005, 0.005]],
])('the ring when %s', (_, shares, starts, lengths) => {
  const drawn = arcs(...shares)
  expect(drawn.map(([, from]) => from)).toEqual(starts)
  expect(drawn.map(([, , length]) => length)).toEqual(lengths)
})

test('tabs tell how many stations they have, also when there are none', () => {
  expect(getTabs(12, 0, null).map(({ label }) => label)).toEqual(['运行中 12', '调试中', '建设中 0'])
})

test('a filter holds on every tab; only what is being built has a period', () => {
  const filter = { service: ['isFinance' as const, 'isQuality' as const], address: '江苏省无锡市' }
  const asked = (tab: 'running' | 'debugging' | 'building', chosen = filter) =>
    Object.fromEntries(
      getQueryConditions(tab, 'others', chosen).map(({ column, matchType, matchValue }) => [
        column,
        matchType === 'Equals' && matchValue,
      ]),
    )
  const filtered = { isFinance: 'true', isQuality: 'true', district: '江苏省无锡市' }
  expect(asked('running')).toEqual({ ...filtered, statusOfConstruction: 'running' })
  expect(asked('debugging')).toEqual({ ...filtered, statusOfConstruction: 'adjusting' })
  expect(asked('building')).toEqual({ ...filtered, periodCode: 'others', statusOfConstruction: 'construction' })
  expect(getQueryConditions('running', 'declaring', { service: [] })).toHaveLength(1)
})
