import { isMonthDisabled, type MonthValue, markOf, opening, pressMonth, yearIndex } from './months'

test.each([
  ['2024-04', '2024-05', undefined, true],
  ['2024-05', '2024-05', undefined, false],
  ['2024-05', '2024-05-15', undefined, true],
  ['2024-05', undefined, '2024-05-15', false],
  ['2024-06', undefined, '2024-05-15', true],
  ['2024-06', undefined, '2024-06', false],
])('%s between %s and %s: disabled %s', (month, min, max, disabled) => {
  expect(isMonthDisabled(month, min, max)).toBe(disabled)
})

test('presses grow a range, and begin a new one after an earlier month or a complete range', () => {
  const presses = ['2024-05', '2024-03', '2024-06', '2024-08', '2024-08', '2024-01']
  const steps: (MonthValue | undefined)[] = [undefined]
  for (const month of presses) steps.push(pressMonth(steps.at(-1), month, false))
  expect(steps.slice(1)).toEqual([
    ['2024-05', ''],
    ['2024-03', ''],
    ['2024-03', '2024-06'],
    ['2024-08', ''],
    ['2024-08', '2024-08'],
    ['2024-01', ''],
  ])
  expect(pressMonth('2024-05', '2024-06', true)).toBe('2024-06')
})

test.each<[MonthValue | undefined, string]>([
  [['2023-12', '2024-03'], 'none end inside inside end none'],
  [['2024-01', ''], 'none none end none none none'],
  ['2024-02', 'none none none end none none'],
  [undefined, 'none none none none none none'],
])('the selection %j marks the months around it', (selection, marks) => {
  const months = ['2023-11', '2023-12', '2024-01', '2024-02', '2024-03', '2024-04']
  expect(months.map((month) => markOf(month, selection)).join(' ')).toBe(marks)
})

test('a value of the other kind opens without a selection', () => {
  expect(opening('2024-05', false)).toBeUndefined()
  expect(opening(['2024-05', ''], true)).toBeUndefined()
  expect(opening(['2024-05', ''], false)).toEqual(['2024-05', ''])
})

test.each<[string, MonthValue | undefined, string | undefined, number]>([
  ['its first month', ['2024-12', '2025-01'], '2020-01', 24],
  ['the earliest month', ['', ''], '2020-01', 20],
  ['the nearest year there is', '1999-12', undefined, 0],
  ['the nearest year there is', '2077-12', undefined, 50],
  ['this year', undefined, undefined, new Date().getFullYear() - 2000],
])('a picker opens at the year of %s', (_, value, min, index) => {
  expect(yearIndex(value, min)).toBe(index)
})
