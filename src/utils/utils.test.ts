import { compareVersions } from './compareVersions'
import {
  fromNow,
  getCurrentMonthDate,
  getDateRange,
  getLastMonthDate,
  getMoment,
  getMonthOptions,
  getThirtyDays,
} from './dates'
import { debounce } from './debounce'
import { events } from './events'
import { getFileExt } from './file'
import { omit } from './omit'
import { flat2TreeWrapper } from './tree'
import { windDirection } from './windDirection'

beforeEach(() => jest.useFakeTimers({ now: new Date(2024, 2, 1, 12) }))
afterEach(() => jest.useRealTimers())

const on = (year: number, month: number, day: number) => jest.setSystemTime(new Date(year, month - 1, day, 12))

test('an event reaches everyone who listens when it is sent', () => {
  const heard: unknown[] = []
  const leave = events.on('UpdateUnreadFlag', (unread) => {
    heard.push(unread)
    events.on('UpdateUnreadFlag', (later) => heard.push(`late ${later}`))
  })
  events.emit('UpdateUnreadFlag', true)
  leave()
  events.emit('UpdateUnreadFlag', false)
  expect(heard).toEqual([true, 'late false'])
})

test('debounce runs at once only after a burst that ended with a run of its own', () => {
  const run = jest.fn()
  const debounced = debounce(run, 100, true)
  debounced('a')
  expect(run).toHaveBeenLastCalledWith('a')
  jest.advanceTimersByTime(500)
  debounced('b')
  debounced('c')
  expect(run).toHaveBeenCalledTimes(1)
  jest.advanceTimersByTime(100)
  expect(run).toHaveBeenLastCalledWith('c')
  debounced('d')
  expect(run.mock.calls).toEqual([['a'], ['c'], ['d']])
})

test.each([
  ['https://a.cn/b.c/contract.pdf?sign=a.b', 'pdf'],
  ['/photo/1.JPG', 'jpg'],
  ['/photo/name', 'name'],
])('the extension of %s is %s', (path, extension) => {
  expect(getFileExt(path)).toBe(extension)
})

test.each([
  [0, '北'],
  ['22.5', '北'],
  [22.6, '东北'],
  [67.5, '东北'],
  [180, '南'],
  [300, '西北'],
  [360, '北'],
  ['无', '--'],
])('wind from %s blows from %s', (degrees, name) => {
  expect(windDirection(degrees)).toBe(name)
})

test.each([
  [1, 2, 10, '1.2.9', true],
  [1, 2, 9, '1.2.9', false],
  [2, 0, 0, '1.9.9', true],
  ['2', '10', '0', '2.9.5', true],
  [1, 9, 9, '2.0.0', false],
])('%s.%s.%s is newer than %s: %s', (major, minor, patch, installed, newer) => {
  expect(compareVersions(major, minor, patch, installed)).toBe(newer)
})

test('months and days follow the calendar', () => {
  expect(getMonthOptions()).toEqual([
    { label: '2024/01', value: '2024-01-01' },
    { label: '2024/02', value: '2024-02-01' },
  ])
  expect(getLastMonthDate()).toBe('2024/02/01-02/29')
  on(2024, 3, 31)
  expect(getLastMonthDate()).toBe('2024/02/01-02/29')
  expect(getCurrentMonthDate()).toBe('2024/03/01-03/30')
  expect(getThirtyDays()).toEqual(['2024-3-1', '2024-3-30'])
  expect(getMonthOptions()).toHaveLength(3)
  on(2024, 1, 1)
  expect(getMonthOptions()).toEqual([])
})

test.each([
  ['2024-03-01 08:05:09', '2024/03/01 08:05'],
  ['', '--'],
  ['明天', '--'],
])('the moment "%s" reads %s', (value, text) => {
  expect(getMoment(value, 'YYYY/MM/DD HH:mm')).toBe(text)
})

const SECOND = 1000
const MINUTE = 60 * SECOND
const HOUR = 60 * MINUTE
const DAY = 24 * HOUR

test.each([
  [44 * SECOND, '几秒前'],
  [-30 * SECOND, '几秒内'],
  [45 * SECOND, '1 分钟前'],
  [90 * SECOND, '2 分钟前'],
  [44 * MINUTE, '44 分钟前'],
  [89 * MINUTE, '1 小时前'],
  [21 * HOUR, '21 小时前'],
  [22 * HOUR, '1 天前'],
  [25 * DAY, '25 天前'],
  [26 * DAY, '1 个月前'],
  [45 * DAY, '1 个月前'],
  [46 * DAY, '2 个月前'],
  [319 * DAY, '10 个月前'],
  [320 * DAY, '1 年前'],
  [547 * DAY, '1 年前'],
  [548 * DAY, '2 年前'],
])('%d ms are told as %s', (elapsed, text) => {
  expect(fromNow(Date.now() - elapsed)).toBe(text)
})

test('a record loses keys without being changed', () => {
  const entry = { a: 1, b: 2 }
  expect(omit(entry, ['a'])).toEqual({ b: 2 })
  expect(omit(entry, 'a' as never)).toEqual(entry)
  expect(entry).toEqual({ a: 1, b: 2 })
})

test('a flat list becomes a tree', () => {
  const [root, other] = flat2TreeWrapper([
    { id: 2, parentId: 1 },
    { id: 1, parentId: null },
    { id: 3, parentId: 2 },
    { id: 9, parentId: 8 },
  ])
  const [child] = root?.children ?? []
  expect([root?.id, child?.id, child?.children[0]?.id, other?.id]).toEqual([1, 2, 3, 9])
  expect(child?.parentRef).toBe(root)
})

test.each([
  [{}, ['06/10', '06/11', '06/12', '06/13', '06/14', '06/15', '06/16']],
  [{ start: '2026-06-01', end: '2026-06-01' }, ['06/01']],
  [{ start: '2026-03-15', end: '2026-06-15', unit: 'months' as const, format: 'M月' }, ['4月', '5月', '6月']],
])('the dates of %j', (range, dates) => {
  on(2026, 6, 16)
  expect(getDateRange(range)).toEqual(dates)
})
