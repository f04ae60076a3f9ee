import { type BillFilter, countChosen, queryOf, sectionsFor, toggle } from './filter'
import { badgeOf } from './statuses'

const { confirm, ...either } = { status: 'not_approved', confirm: 'not_approved_investor' } as const
const investor: BillFilter = { ...either, confirm }

test.each<[string, BillFilter, Parameters<typeof toggle>[2], BillFilter]>([
  ['chosen', { billCycle: 3 }, 'pending_payment', { status: 'pending_payment', billCycle: 3 }],
  ['given up', { status: 'pending_payment', billCycle: 3 }, 'pending_payment', { billCycle: 3 }],
  ['given up with the party that is to confirm', investor, 'not_approved', {}],
  ['replaced without that party', investor, 'received_payment', { status: 'received_payment' }],
])('a status is %s', (_, filter, status, changed) => {
  expect(toggle(filter, 'status', status)).toEqual(changed)
})

test('only an investor who looks for unconfirmed bills chooses who is to confirm', () => {
  const labels = (filter: BillFilter, isCapital: boolean) => sectionsFor(filter, isCapital).map(({ label }) => label)
  expect(labels(either, true)).toEqual(['状态', '待确认方', '结算类型', '账单周期'])
  expect(labels({ status: 'not_approved_user' }, false)).toEqual(['状态', '结算类型', '账单周期'])
  expect(badgeOf('not_approved_user', true)?.label).toBe('客户')
  expect(badgeOf('not_approved_user', false)).toBeUndefined()
  expect(badgeOf('overdue_payment', false)?.label).toBe('逾期')
})

describe('the platform is asked', () => {
  afterEach(() => jest.useRealTimers())

  test.each([
    ['2024-01-15', 1, '2023-12', '2023-12'],
    ['2024-01-15', 12, '2023-01', '2023-12'],
    ['2024-03-31', 1, '2024-02', '2024-02'],
    ['2024-03-31', 6, '2023-09', '2024-02'],
  ])('on %s for the %d months from %s to %s', (today, billCycle, beginTime, endTime) => {
    jest.useFakeTimers({ now: new Date(`${today}T12:00:00`) })
    expect(queryOf({ billCycle })).toEqual({ beginTime, endTime })
  })

  test('for the closest status, and for nothing that is not chosen', () => {
    expect(queryOf(investor)).toEqual({ status: ['not_approved_investor'] })
    expect(queryOf({ ...either, settlementType: 'storageAllocation' })).toEqual({
      status: ['not_approved'],
      settlementMode: 'storageAllocation',
    })
    expect(queryOf(toggle(either, 'status', 'not_approved'))).toEqual({})
    expect(countChosen(toggle(investor, 'status', 'not_approved'))).toBe(0)
  })
})
