import type { PageQuery, PageResult, QueryCondition } from '@/services/endpoints/paging'
import { entriesOf } from '@/utils/entriesOf'

/** The part of a platform's answer that a list reads. */
export interface PageResponse<Row> {
  data?: Partial<PageResult<Row>> | null
}

export interface PagedSource<Row> {
  getData: (request: PageQuery) => Promise<PageResponse<Row>>
  /** True: the whole query is sent; otherwise only its conditions. */
  pagination?: boolean
  queryConditions?: readonly QueryCondition[]
  /** Changes the rows before they are shown: the first page alone, later the whole list. */
  afterFech?: (rows: Row[]) => Row[]
  fetchResponse?: (response: PageResponse<Row>) => void
  /** For what stands above the rows and is loaded with them: at each refresh, and when the user tries again. */
  beforeRefresh?: () => void
}

/** The first page replaces the rows, a next one follows them. */
export type PageKind = 'first' | 'next'

export interface PagedState<Row> {
  rows: Row[]
  loading: boolean
  refreshing: boolean
  noMore: boolean
  /** What could not be loaded and can be tried again. */
  failed?: PageKind
}

export interface PagingRules<Row> {
  /** Tells a row from all others. */
  keyOf?: ((row: Row, index: number) => string) | null
  onFailure: (reason: unknown, page: PageKind) => void
  /** A load has ended, well or not. */
  onSettled?: () => void
}

const FIRST_QUERY = { pageSize: 10, current: 1, total: 100 }

const withoutEmpty = ({ queryConditions, date, ...query }: PageQuery): PageQuery => ({
  ...query,
  ...(queryConditions && { queryConditions }),
  ...(date && { date }),
})

/** The rows of a paged list and the rules by which they load. */
export class PagedRows<Row> {
  state: PagedState<Row> = { rows: [], loading: true, refreshing: false, noMore: false }
  /** Its page is the last one that has come. */
  query: PageQuery
  /** The user has begun a drag since the last next page. */
  dragged = false
  /** The rows answer an earlier question: they don't outlive a failure. */
  isOutdated = false
  /** The next rows are read from their beginning, whichever refresh brings them. */
  beginsAnew = false

  private listeners = new Set<() => void>()
  /** Grows with each first page; what belongs to an earlier one is dropped. */
  private generation = 0
  /** How many rows the platform had at the latest answer. */
  private total = 0

  constructor(
    private source: PagedSource<Row>,
    private rules: PagingRules<Row>,
    size = 10,
  ) {
    this.query = { ...FIRST_QUERY, size }
  }

  follow(source: PagedSource<Row>, rules: PagingRules<Row>) {
    this.source = source
    this.rules = rules
  }

  subscribe = (listener: () => void) => {
    this.listeners.add(listener)
    return () => this.listeners.delete(listener)
  }

  read = () => this.state

  change(patch: Partial<PagedState<Row>>) {
    this.state = { ...this.state, ...patch }
    for (const listener of this.listeners) listener()
  }

  /** Loads the first page; a given source is asked in place of the present one. */
  reload = (source = this.source) => {
    this.isOutdated = true
    this.change({ loading: true, failed: undefined })
    return this.loadFirst(source)
  }

  /** Puts the rows of so many pages in place of all, at once. */
  refresh = (pages = 1) => {
    this.change({ refreshing: true })
    this.source.beforeRefresh?.()
    return this.loadFirst(this.source, pages)
  }

  /** The end of the list is in sight: loads the next page, one for each drag. */
  loadNext = async () => {
    if (this.dragged) await this.goOn()
  }

  /** Loads on while the rows do not fill the list: it cannot be dragged then, so nobody could ask for more. */
  fillUp = async () => {
    if (!this.state.failed) await this.goOn()
  }

  retry = () => {
    if (this.state.failed === 'next') return this.goOn()
    this.source.beforeRefresh?.()
    return this.reload()
  }

  /** The user has left the list: what is still under way tells nobody anything. */
  leave = () => {
    this.generation += 1
    if (this.state.loading || this.state.refreshing) this.rules.onSettled?.()
  }

  /** Loads the last page again after rows were deleted. */
  reloadLastPage = async () => {
    if (!this.source.pagination) return
    const { generation } = this
    const { current = 1, size = 10 } = this.query
    try {
      const response = await this.source.getData(this.request(current))
      if (generation === this.generation) this.append(this.state.rows.slice(0, (current - 1) * size), response)
    } catch {
      // The rows stay as they were; the deletion itself has been reported by its owner.
    }
  }

  /** Answers whether others stand in the list now, or none: a failed refresh leaves its rows, and a later load overtakes. */
  private async loadFirst(source = this.source, pages = 1, kind: PageKind = 'first'): Promise<boolean> {
    this.generation += 1
    const { generation } = this
    const { size = 10 } = this.query
    try {
      const response = await source.getData({ ...this.request(1, source), ...(pages > 1 && { size: pages * size }) })
      if (generation !== this.generation) return false
      this.source.fetchResponse?.(response)
      const page = entriesOf(response.data?.dataList)
      // The platform may have fewer by now, or send no more than one page.
      this.query.current = pages > 1 ? Math.max(1, Math.ceil(page.length / size)) : 1
      this.isOutdated = false
      this.beginsAnew = false
      this.total = Number(response.data?.total) || 0
      this.change({
        rows: this.transformed(page),
        refreshing: false,
        loading: false,
        noMore: (response.data?.total ?? 0) <= page.length,
        failed: undefined,
      })
    } catch (reason) {
      if (generation !== this.generation) return false
      const rows = this.isOutdated ? [] : this.state.rows
      this.change({ rows, refreshing: false, loading: false, failed: kind })
      this.rules.onFailure(reason, kind)
    }
    this.rules.onSettled?.()
    return !this.state.failed || this.isOutdated
  }

  private async goOn() {
    const { rows, noMore, loading, refreshing } = this.state
    // Without paging, or without a first page, there is no next one.
    if (!this.source.pagination || rows.length === 0 || noMore || loading || refreshing) return
    this.dragged = false
    this.change({ loading: true, failed: undefined })
    const { generation } = this
    const next = (this.query.current ?? 1) + 1
    try {
      const response = await this.source.getData(this.request(next))
      if (generation !== this.generation) return
      // Some have gone, and others have moved up to where nobody would ask for them.
      if (Number(response.data?.total) < this.total) return void (await this.loadFirst(this.source, next, 'next'))
      this.query.current = next
      // Whoever reads on has a place to keep.
      this.beginsAnew = false
      this.append(this.state.rows, response)
    } catch (reason) {
      if (generation !== this.generation) return
      this.change({ loading: false, failed: 'next' })
      this.rules.onFailure(reason, 'next')
    }
    this.rules.onSettled?.()
  }

  private append(shown: Row[], response: PageResponse<Row>) {
    const { dataList, total } = response.data ?? {}
    const { size = 10, current = 1 } = this.query
    this.total = Number(total) || 0
    this.change({
      rows: this.transformed([...shown, ...this.notIn(shown, entriesOf(dataList))]),
      loading: false,
      noMore: (dataList?.length ?? 0) < size || size * current >= (total ?? Number.POSITIVE_INFINITY),
    })
  }

  /** Entries that are new on the platform have moved others on to the next page: these are shown already. */
  private notIn(shown: Row[], page: Row[]): Row[] {
    const { keyOf } = this.rules
    if (!keyOf) return page
    const known = new Set(shown.map(keyOf))
    // Rows without ids are not told apart by their keys.
    if (known.size < shown.length) return page
    return page.filter((row, index) => !known.has(keyOf(row, shown.length + index)))
  }

  private transformed(rows: Row[]): Row[] {
    return this.source.afterFech?.(rows) ?? rows
  }

  private request(current: number, { pagination, queryConditions } = this.source): PageQuery {
    return withoutEmpty(pagination ? { ...this.query, current, queryConditions } : { queryConditions })
  }
}
