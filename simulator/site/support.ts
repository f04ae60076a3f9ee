/*
 * Renders the three web apps of the support host as pages of cards. The path picks an app from a
 * table, its function turns the world's data for the account into cards, and one template draws
 * them all. Since every app yields the same card shape, a new one needs just a function and a row
 * in the table.
 */
import { taskStatus } from '../../src/utils/codes/taskStatus'
import { DAY } from '../world/clock'
import type { LoanStage } from '../world/finance'
import type { Account } from '../world/people'
import type { World } from '../world/world'
import { escaped, page } from './page'

interface Card {
  title: string
  note: string
  tag: string
  /**
   * Becomes a class of the tag; the empty one leaves the tag in its plain look.
   */
  tone: '' | 'green' | 'amber' | 'grey'
  /** In percent. */
  progress?: number
}

/**
 * Progress is compared with undefined, not tested for truth, so that 0 still draws an empty bar.
 */
const card = ({ title, note, tag, tone, progress }: Card) =>
  `<section><div class="row"><b>${escaped(title)}</b><span class="tag ${tone}">${tag}</span></div>
  <div class="soft">${escaped(note)}</div>${progress === undefined ? '' : `<div class="bar"><i style="width:${progress}%"></i></div>`}</section>`

/**
 * Sums the systems with Chinese digit grouping: 800 and 400 give "1,200 kW", and no systems give
 * "0 kW".
 */
const capacity = ({ systems }: World['stations'][number]) =>
  `${systems.reduce((sum, system) => sum + system.capacity, 0).toLocaleString('zh-CN')} kW`

/**
 * Being a Record, it must name each loan stage; the three that follow a passed loan look alike.
 */
const stages: Record<LoanStage, Pick<Card, 'tag' | 'tone'>> = {
  todo: { tag: '初步沟通', tone: 'grey' },
  reviewing: { tag: '方案设计', tone: 'amber' },
  passed: { tag: '签约中', tone: '' },
  building: { tag: '已签约', tone: 'green' },
  onGrid: { tag: '已签约', tone: 'green' },
  finished: { tag: '已签约', tone: 'green' },
  rejected: { tag: '已关闭', tone: 'grey' },
}

/** Business with stations that are not built yet. */
const opportunities = (world: World, account: Account): Card[] =>
  world
    .loansOf(account)
    .flatMap(({ station, stage }) =>
      world.planned.includes(station)
        ? [{ title: station.owner, note: `${station.place.city} · 预计装机 ${capacity(station)}`, ...stages[stage] }]
        : [],
    )

const projects = (world: World, account: Account): Card[] =>
  world.stationsOf(account).flatMap((station) => {
    // The first system not in service speaks for the whole station, which gets one card at most.
    const building = station.systems.find(({ phase }) => phase !== 'InService')
    if (!building) return []
    const isAlmostReady = building.phase === 'Adjusting'
    return {
      title: station.name,
      note: `${station.address} · ${capacity(station)}`,
      tag: isAlmostReady ? '调试中' : '建设中',
      tone: isAlmostReady ? 'green' : 'amber',
      progress: isAlmostReady ? 92 : 55,
    } as const
  })

/**
 * Looks back 20 days and leaves out completed tasks. A status that is neither processing nor
 * pending is shown as overdue.
 */
const tasks = (world: World, account: Account): Card[] =>
  world.tasks
    .of(world.stationsOf(account), world.clock.now() - 20 * DAY)
    .filter(({ status }) => status !== taskStatus.completed)
    .map(({ system, initiateRemark = '', status }) => ({
      title: `${system.name} ${initiateRemark}`,
      note: system.station.name,
      tag: status === taskStatus.processing ? '处理中' : status === taskStatus.pending ? '待接收' : '已逾期',
      tone: status === taskStatus.processing ? '' : 'amber',
    }))

const apps: Record<string, { title: string; cards: (world: World, account: Account) => Card[] }> = {
  '/mobile/busManagement': { title: '商机管理', cards: opportunities },
  '/mobile/proManagement': { title: '项目管理', cards: projects },
  '/mobile/taskKanban': { title: '任务看板', cards: tasks },
}

/** The web apps of the support host. The app hands them the session in the address. */
export function supportApp(path: string, world: World, account: Account | undefined) {
  // Undefined tells the caller that the path is no app, unlike an app without cards, which still
  // gets a page.
  const app = apps[path]
  if (!app) return undefined
  // Without an account the page still opens, but asks the user to go back and try again.
  const cards = account ? app.cards(world, account) : []
  const nothing = account ? '暂无数据' : '登录信息已失效，请返回后重试'
  return page({
    title: app.title,
    bar: true,
    body:
      cards.length > 0
        ? cards.map(card).join('')
        : `<p class="soft" style="text-align:center;padding:120px 0">${nothing}</p>`,
  })
}
