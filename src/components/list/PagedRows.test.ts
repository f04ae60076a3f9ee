import type { PageQuery } from '@/services/endpoints/paging'
import { PagedRows, type PagedSource, type PagingRules } from './PagedRows'
import { patchRows } from './patchRows'

type Row = { id: number }
const rowsOf = (from: number, count: number) => Array.from({ length: count }, (_, i) => ({ id: from + i }))

function setUp(source: Partial<PagedSource<Row>> = {}, rules: Partial<PagingRules<Row>> = {}) {
  const asked: PageQuery[] = []
  const answers: { resolve: (page: object) => void; reject: (reason: unknown) => void }[] = []
  const failures: unknown[] = []
  const pages = new PagedRows<Row>(
    {
      pagination: true,
      getData: (query) => {
        asked.push(query)
        return new Promise((resolve, reject) => {
          answers.push({ resolve: (data) => resolve({ data }), reject })
        })
      },
      ...source,
    },
    { onFailure: (reason) => failures.push(reason), ...rules },
  )
  const ids = () => pages.state.rows.map(({ id }) => id)
  /** Starts a load and settles it with an answer, or with a text as its refusal. */
  const run = async (load: () => Promise<unknown>, outcome: object | string) => {
    const done = load()
    const answer = answers.at(-1)
    if (typeof outcome === 'string') answer?.reject(outcome)
    else answer?.resolve(outcome)
    await done
  }
  const next = (outcome: object | string) => {
    pages.dragged = true
    return run(pages.loadNext, outcome)
  }
  return { pages, asked, answers, failures, ids, run, next }
}

test('pages follow one another until the last, one for each drag', async () => {
  const { pages, asked, run, next, ids } = setUp()
  await run(pages.reload, { dataList: rowsOf(0, 10), total: 25 })
  await pages.loadNext()
  expect(asked).toHaveLength(1)
  await next({ dataList: rowsOf(10, 10), total: 25 })
  expect(pages.state.noMore).toBe(false)
  await next({ dataList: rowsOf(20, 5), total: 25 })
  expect(ids()).toEqual(rowsOf(0, 25).map(({ id }) => id))
  expect(pages.state.noMore).toBe(true)
  expect(asked.map(({ current }) => current)).toEqual([1, 2, 3])
  expect(asked[0]).toEqual({ current: 1, size: 10, pageSize: 10, total: 100 })
})

test.each([
  [{ dataList: rowsOf(0, 10) }, true],
  [{ dataList: rowsOf(0, 10), total: 10 }, true],
  [{ dataList: rowsOf(0, 10), total: 11 }, false],
  [{}, true],
])('a first page %j ends the list: %s', async (page, ended) => {
  const { pages, run } = setUp()
  await run(pages.reload, page)
  expect(pages.state.noMore).toBe(ended)
})

test('a row that new ones have moved to the next page is not shown twice', async () => {
  const { run, next, pages, ids } = setUp({}, { keyOf: ({ id }) => String(id) })
  await run(pages.reload, { dataList: rowsOf(0, 10), total: 21 })
  await next({ dataList: rowsOf(9, 10), total: 22 })
  expect(ids()).toEqual(rowsOf(0, 19).map(({ id }) => id))
  expect(pages.state.noMore).toBe(false)
})

test('where rows have gone meanwhile, those that have moved up are loaded, too', async () => {
  const { pages, answers, asked, ids } = setUp({}, { keyOf: ({ id }) => String(id) })
  const first = pages.reload()
  answers[0]?.resolve({ dataList: rowsOf(0, 10), total: 24 })
  await first
  pages.dragged = true
  const next = pages.loadNext()
  answers[1]?.resolve({ dataList: rowsOf(11, 10), total: 23 })
  await new Promise(setImmediate)
  expect(asked[2]).toMatchObject({ current: 1, size: 20 })
  answers[2]?.reject('网络异常')
  await next
  expect(pages.state).toMatchObject({ failed: 'next', loading: false })
  expect(ids()).toHaveLength(10)

  const again = pages.retry()
  answers[3]?.resolve({ dataList: rowsOf(11, 10), total: 23 })
  await new Promise(setImmediate)
  answers[4]?.resolve({ dataList: rowsOf(1, 20), total: 23 })
  await again
  expect(ids()).toEqual(rowsOf(1, 20).map(({ id }) => id))
  expect(pages.state).toMatchObject({ noMore: false, loading: false })
})

test('holes in a page are no rows, and do not end the list', async () => {
  const { run, next, pages, ids } = setUp()
  await run(pages.reload, { dataList: [null, ...rowsOf(0, 9)], total: 30 })
  await next({ dataList: [null, ...rowsOf(9, 9)], total: 30 })
  expect(ids()).toHaveLength(18)
  expect(pages.state.noMore).toBe(false)
})

test('a page that failed is asked for again, by the next drag or on request', async () => {
  const { pages, asked, failures, run, next, ids } = setUp()
  await run(pages.reload, '网络不给力')
  expect(pages.state.failed).toBe('first')
  await run(pages.retry, { dataList: rowsOf(0, 10), total: 35 })
  await next('网络不给力')
  expect(pages.state.failed).toBe('next')
  await next('网络不给力')
  await run(pages.retry, { dataList: rowsOf(10, 10), total: 35 })
  expect(pages.state.failed).toBeUndefined()
  expect(asked.map(({ current }) => current)).toEqual([1, 1, 2, 2, 2])
  expect(failures).toEqual(['网络不给力', '网络不给力', '网络不给力'])
  expect(ids()).toHaveLength(20)
})

test('answers to an earlier query never reach the rows', async () => {
  const { pages, answers, ids, failures } = setUp()
  const old = pages.reload()
  const young = pages.reload()
  answers[1]?.resolve({ dataList: rowsOf(100, 2), total: 2 })
  answers[0]?.resolve({ dataList: rowsOf(0, 10), total: 30 })
  await Promise.all([old, young])
  expect(ids()).toEqual([100, 101])
  const superseded = pages.reload()
  const last = pages.reload()
  answers[2]?.reject('canceled')
  answers[3]?.resolve({ dataList: rowsOf(7, 1), total: 1 })
  await Promise.all([superseded, last])
  expect(ids()).toEqual([7])
  expect(failures).toEqual([])
})

test('a list that is left ends its loading sign at once and reports no failure later', async () => {
  const onSettled = jest.fn()
  const { pages, answers, failures } = setUp({}, { onSettled })
  const done = pages.reload()
  pages.leave()
  expect(onSettled).toHaveBeenCalledTimes(1)
  answers[0]?.reject('网络不给力')
  await done
  expect([failures, onSettled.mock.calls.length]).toEqual([[], 1])
})

test('rows outlive a failed refresh, but not the failure of another query', async () => {
  const { pages, answers, run, ids } = setUp()
  await run(pages.reload, { dataList: rowsOf(0, 3), total: 3 })
  await run(pages.refresh, '刷新失败')
  expect(ids()).toHaveLength(3)
  expect(pages.state).toMatchObject({ failed: 'first', loading: false, refreshing: false })
  const other = pages.reload()
  await run(pages.refresh, '刷新失败')
  expect(ids()).toEqual([])
  answers.at(-2)?.reject('canceled')
  await other
})

test('a refresh tells whether its rows have come: not with a failure, nor late, after those of the next one', async () => {
  const { pages, answers } = setUp()
  const refreshes = [pages.refresh(), pages.refresh()]
  answers[1]?.resolve({ dataList: rowsOf(0, 3), total: 3 })
  answers[0]?.resolve({ dataList: rowsOf(0, 3), total: 3 })
  expect(await Promise.all(refreshes)).toEqual([false, true])
  const failing = pages.refresh()
  answers[2]?.reject('刷新失败')
  expect(await failing).toBe(false)
})

test('a refresh of several pages changes their rows at once, and the page after them follows', async () => {
  const { pages, asked, run, next, ids } = setUp()
  await run(pages.reload, { dataList: rowsOf(0, 10), total: 45 })
  await next({ dataList: rowsOf(10, 10), total: 45 })
  await next({ dataList: rowsOf(20, 10), total: 45 })
  await run(() => pages.refresh(3), { dataList: rowsOf(1, 30), total: 44 })
  expect(asked.at(-1)).toMatchObject({ current: 1, size: 30 })
  await next({ dataList: rowsOf(31, 10), total: 44 })
  expect(asked.at(-1)).toMatchObject({ current: 4, size: 10 })
  expect(ids()).toEqual(rowsOf(1, 40).map(({ id }) => id))

  // A platform that sends one page at a time.
  await run(() => pages.refresh(4), { dataList: rowsOf(0, 10), total: 45 })
  await next({ dataList: rowsOf(10, 10), total: 45 })
  expect(asked.at(-1)).toMatchObject({ current: 2, size: 10 })
})

test('rows kept after a failed refresh are followed by the page after them', async () => {
  const { pages, asked, run, next, ids } = setUp()
  await run(pages.reload, { dataList: rowsOf(0, 10), total: 25 })
  await next({ dataList: rowsOf(10, 10), total: 25 })
  await run(pages.refresh, '刷新失败')
  await next({ dataList: rowsOf(20, 5), total: 25 })
  expect(asked.at(-1)?.current).toBe(3)
  expect(ids()).toHaveLength(25)
})

test('without pagination only the conditions are sent, and nothing follows', async () => {
  const queryConditions = [{ column: 'name', matchType: 'Like', matchValue: '一号' }] as const
  const { pages, asked, run, next } = setUp({ pagination: false, queryConditions })
  await run(pages.reload, { dataList: rowsOf(0, 10), total: 25 })
  await next({})
  expect(asked).toEqual([{ queryConditions }])
})

test('after a deletion the last page is loaded again', async () => {
  const { pages, run, next, ids } = setUp()
  await run(pages.reload, { dataList: rowsOf(0, 10), total: 12 })
  await next({ dataList: rowsOf(10, 2), total: 12 })
  await run(pages.reloadLastPage, { dataList: rowsOf(11, 1), total: 11 })
  expect(ids()).toEqual([...rowsOf(0, 10).map(({ id }) => id), 11])
})

test('a patch changes the row that it names', () => {
  const rows = [
    { id: 1, isQuickAccess: false },
    { id: 2, isQuickAccess: false },
  ]
  expect(patchRows(rows, { idKey: 'id', id: 2, isQuickAccess: true })).toEqual([
    { id: 1, isQuickAccess: false },
    { id: 2, isQuickAccess: true },
  ])
})

test('rows that do not fill the list are followed by the next page, unless it has just failed', async () => {
  const { pages, asked, run } = setUp()
  await pages.fillUp()
  expect(asked).toHaveLength(0)
  await run(pages.reload, { dataList: rowsOf(0, 10), total: 30 })
  await run(pages.fillUp, '网络不给力')
  expect(asked.at(-1)?.current).toBe(2)
  await pages.fillUp()
  expect(asked).toHaveLength(2)
})
