import {
  configurationOf,
  countSwitched,
  type Draft,
  draftOf,
  lackOf,
  propose,
  switchAll,
  switchOne,
  totalOf,
  type,
} from './draft'

/** An inverter with so many strings at each input, all connected. */
function inverter(...sizes: number[]) {
  let number = 0
  return draftOf({
    inverterMPPTDataList: sizes.map((size, index) => ({
      mpptNo: index + 1,
      current: 5,
      singleSeriesDatas: Array.from({ length: size }, () => {
        number += 1
        return { number, enable: true }
      }),
    })),
  })
}

const sizes = ({ mppts }: Draft) => mppts.map(({ singleSeriesDatas }) => singleSeriesDatas.length).join()
const numbers = (draft: Draft) => configurationOf(draft).flatMap(({ seriesEnableInfoList }) => seriesEnableInfoList)
const fields = ({ mpptCount, seriesCount }: Draft) => [mpptCount, seriesCount]

test.each([
  [
    [4, 4, 4],
    ['3', '4'],
  ],
  [
    [4, 4, 3],
    ['3', '4/4/3'],
  ],
  [[], ['0', '']],
])('an inverter with %j strings fills the fields with %j', (strings, expected) => {
  expect(fields(inverter(...strings))).toEqual(expected)
})

test.each([
  ['3', '4', '4,4,4', 12],
  ['4', '2/3', '2,3,2,3', 10],
  ['2', '3/', '3,3', 6],
  ['2', '3、2', '3,2', 5],
  ['10', '5', '5,5,5,5,5,5,5,1', 50],
  ['12', '4', '4,4,4,4,4,4,4,4,4', 48],
  ['', '4', '', 0],
  ['4', '', '', 0],
  ['999999999', '0', Array(36).fill(0).join(), 0],
])('%s inputs with %s strings each', (mpptCount, seriesCount, expected, total) => {
  const draft = type(inverter(4), { mpptCount, seriesCount })
  expect([sizes(draft), totalOf(draft)]).toEqual([expected, total])
})

test('an inverter with more strings than usual keeps them all while its fields are edited', () => {
  const draft = type(type(inverter(...Array(10).fill(4)), { seriesCount: '' }), { seriesCount: '4' })
  expect(numbers(draft)).toHaveLength(40)
  expect(numbers(draft).every(({ switchFlag }) => switchFlag)).toBe(true)
})

test.each([{ mpptCount: '4a' }, { mpptCount: ' ' }, { seriesCount: '/' }, { seriesCount: '4 ' }])(
  'typing %j changes nothing',
  (typed) => {
    const draft = inverter(4, 4)
    expect(type(draft, typed)).toBe(draft)
  },
)

test.each([
  [{ mpptCount: '' }, '请先输入MPPT数量'],
  [{ mpptCount: '0' }, '请先输入MPPT数量'],
  [{ seriesCount: '' }, '请先输入每组组串数'],
  [{ seriesCount: '0/0' }, '请先输入每组组串数'],
  [{ mpptCount: '1' }, undefined],
])('with %j the user is told: %s', (typed, expected) => {
  expect(lackOf(type(inverter(4, 4), typed))).toBe(expected)
})

test('switches change single strings or all, and what is saved names every string shown', () => {
  const draft = switchOne(switchAll(inverter(2, 1), false), { mpptNo: 1, number: 2 }, true)
  expect([countSwitched(draft, true), countSwitched(draft, false)]).toEqual([1, 2])
  expect(configurationOf(draft)).toEqual([
    {
      mpptNo: 1,
      seriesEnableInfoList: [
        { number: 1, switchFlag: false },
        { number: 2, switchFlag: true },
      ],
    },
    { mpptNo: 2, seriesEnableInfoList: [{ number: 3, switchFlag: false }] },
  ])
})

test('a switch changes the string of its own input alone, where each input numbers its strings from 1', () => {
  const singleSeriesDatas = [{ number: 1, enable: true }]
  const draft = draftOf({ inverterMPPTDataList: [1, 2].map((mpptNo) => ({ mpptNo, singleSeriesDatas })) })
  const { mppts } = switchOne(draft, { mpptNo: 2, number: 1 }, false)
  expect(mppts.map(({ singleSeriesDatas: [string] }) => string?.enableFlag)).toEqual([true, false])
})

test('a proposal switches the strings shown, keeps what is measured, and shows those that are more than before', () => {
  const proposal = (count: number) =>
    Array.from({ length: count }, (_, index) => ({ number: index + 1, switchFlag: index !== 1 }))
  const same = propose(inverter(2, 2), proposal(4))
  expect([countSwitched(same, true), same.mppts[0]?.current]).toEqual([3, 5])
  const more = propose(type(inverter(2, 2), { mpptCount: '10', seriesCount: '4' }), proposal(40))
  expect([numbers(more).length, countSwitched(more, true)]).toEqual([40, 39])
})
