import dayjs from 'dayjs'
import { dateColumns } from './dateColumns'

const limits = { min: new Date(2020, 2, 15, 8, 30), max: new Date(2024, 4, 20, 17, 45) }
const day = (text: string) => dayjs(text).toDate()

const column = (date: string, name: string) => {
  const found = dateColumns(day(date), 'datetime', limits).find((each) => each.name === name)
  if (!found) throw new Error(`no column ${name}`)
  return found
}

test.each([
  ['2022-06-10 12:00', '年', '2020年', '2024年', '2022年'],
  ['2022-06-10 12:00', '月', '01月', '12月', '06月'],
  ['2020-06-10 12:00', '月', '03月', '12月', '06月'],
  ['2024-03-10 12:00', '月', '01月', '05月', '03月'],
  ['2024-02-10 12:00', '日', '01日', '29日', '10日'],
  ['2020-03-20 12:00', '日', '15日', '31日', '20日'],
  ['2024-05-20 12:00', '日', '01日', '20日', '20日'],
  ['2024-05-20 12:00', '时', '00时', '17时', '12时'],
  ['2024-05-20 17:40', '分', '00分', '45分', '40分'],
])('on %s the column %s goes from %s to %s and stands at %s', (date, name, first, last, now) => {
  const { rows, index } = column(date, name)
  expect([rows[0], rows.at(-1), rows[index]]).toEqual([first, last, now])
})

test.each([
  ['the last day of a shorter month', '2023-01-31 12:00', '月', 1, '2023-02-28 12:00'],
  ['the earliest moment', '2022-01-10 12:00', '年', 0, '2020-03-15 08:30'],
  ['the latest moment', '2022-12-10 12:00', '年', 4, '2024-05-20 17:45'],
  ['an index counted from a limit', '2020-05-16 12:00', '月', 0, '2020-03-16 12:00'],
])('turning a column keeps to %s', (_, date, name, index, expected) => {
  expect(column(date, name).turnedTo(index)).toEqual(day(expected))
})

test.each([
  ['year', '年'],
  ['month', '年月'],
  ['date', '年月日'],
  ['time', '时分'],
] as const)('mode %s has the columns %s', (mode, names) => {
  expect(dateColumns(day('2022-06-10'), mode, limits).map(({ name }) => name)).toEqual([...names])
})
