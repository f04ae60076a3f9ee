import { type Choice, type ControlledInverter, filter, nothing, seen, toggle, toggleAll } from './selection'

const inverter = (code: string, status: string, able: 'open' | 'close'): ControlledInverter => ({
  code,
  status,
  canOpen: able === 'open',
  canClose: able === 'close',
})

const all = [inverter('A', '1002', 'close'), inverter('B', '1000', 'close'), inverter('C', '1003', 'open')]

const ticked = (choice: Choice) => seen(all, choice).ticked.map(({ code }) => code)
const visible = (choice: Choice) => seen(all, choice).visible.map(({ code }) => code)
const tick = (...codes: string[]) => codes.reduce(toggle, nothing)

test.each<[string, Choice, visible: string[], ticked: string[]]>([
  ['a second tap takes the tick off', tick('A', 'B', 'A'), ['A', 'B', 'C'], ['B']],
  ['a tab shows what can do as it says', { ...tick('A', 'C'), tab: 'openable' }, ['C'], ['C']],
  ['a status hides the others with their ticks', filter(all, tick('A', 'B'), ['1002']), ['A'], ['A']],
  ['what shows again is not ticked', filter(all, filter(all, tick('A', 'B'), ['1002']), []), ['A', 'B', 'C'], ['A']],
  ['"all" means those in sight', toggleAll(all, { ...nothing, statuses: ['1000', '1003'] }), ['B', 'C'], ['B', 'C']],
  ['"all" twice is none', toggleAll(all, toggleAll(all, nothing)), ['A', 'B', 'C'], []],
  ['"all" completes what is ticked', toggleAll(all, tick('C')), ['A', 'B', 'C'], ['A', 'B', 'C']],
])('%s', (_, choice, expectedVisible, expectedTicked) => {
  expect([visible(choice), ticked(choice)]).toEqual([expectedVisible, expectedTicked])
})

test('an inverter that has gone since is no longer ticked, and of none not all are', () => {
  expect(seen([], tick('A'))).toMatchObject({ ticked: [], allTicked: false })
})
