// Measures the app in a real browser beside an empty app with the same libraries: npm run bench
import type { BrowserContext, Page } from 'playwright-core'
import { openApp } from './support'

const [app, empty] = process.argv.slice(2)
const ROUNDS = 7
/** How many times as long as the empty app a start may take. */
const LIMITS = { 'login page': 1.3, 'home with its first chart': 3 }
const ROWS = 5000

const median = (values: number[]) => values.toSorted((a, b) => a - b)[Math.floor(values.length / 2)] ?? Number.NaN

/** An app as somebody finds it who opens it again, and what he waits for. */
interface Start {
  url: string
  state: Awaited<ReturnType<BrowserContext['storageState']>>
  /** Runs in the page and finds what is waited for. */
  seen(): unknown
}

/** The time in ms from opening an app in a fresh browser profile to the sight of what is waited for. */
async function time(page: Page, { url, state, seen }: Start) {
  const context = await page.context().browser()?.newContext({ storageState: state, viewport: page.viewportSize() })
  if (!context) throw new Error('The browser is gone.')
  const fresh = await context.newPage()
  await fresh.goto(url, { waitUntil: 'commit' })
  // Looked for with each frame: a locator looks twice a second.
  await fresh.waitForFunction(seen, undefined, { polling: 'raf' })
  const passed = await fresh.evaluate(() => performance.now())
  await context.close()
  return passed
}

/** Starts all in turn, so that a busy moment of the machine meets each of them, and compares within each round. */
async function starts() {
  const emptyApp = await openApp({ app: empty })
  const ours = await openApp({ app })
  const { page } = ours
  const consent = page.getByText('同意', { exact: true })
  await consent.click()
  const loggedOut = await page.context().storageState()
  await ours.login('owner')
  const loggedIn = await page.context().storageState()

  const measured: Record<string, Start> = {
    'empty app': {
      url: emptyApp.page.url(),
      state: await emptyApp.page.context().storageState(),
      seen: () => document.querySelector('[placeholder=空]'),
    },
    'login page': {
      url: ours.simulator.url,
      state: loggedOut,
      seen: () => document.querySelector('[placeholder=请输入手机号码]'),
    },
    'home with its first chart': {
      url: ours.simulator.url,
      state: loggedIn,
      seen: () => document.querySelector('[data-testid=chart] canvas'),
    },
  }
  const rounds: Record<string, number>[] = []
  for (let round = 0; round <= ROUNDS; round++) {
    const times: Record<string, number> = {}
    for (const [name, start] of Object.entries(measured)) times[name] = await time(page, start)
    // The first one warms everything up.
    if (round > 0) rounds.push(times)
  }
  await ours.close()
  await emptyApp.close()

  const slow = Object.entries(LIMITS).filter(([name, limit]) => {
    const ratio = median(rounds.map((times) => (times[name] ?? 0) / (times['empty app'] ?? 1)))
    const [ms, base] = [name, 'empty app'].map((of) => median(rounds.map((times) => times[of] ?? 0)).toFixed(0))
    console.log(`${name.padEnd(28)}${ms} ms, ${ratio.toFixed(2)} × the empty app (${base} ms); at most ${limit}`)
    return ratio > limit
  })
  return slow.map(([name]) => name)
}

interface Scroll {
  seconds: number
  /** The slowest frame of a hundred, in ms. */
  slowFrame: number
}

/** Scrolls the list in front to its last row, a screen with each frame. */
const scroll = (page: Page): Promise<Scroll> =>
  page.evaluate(async () => {
    const tallest = [...document.querySelectorAll('div')]
      .filter((element) => element.clientHeight > 0 && getComputedStyle(element).overflowY === 'auto')
      .sort((a, b) => b.scrollHeight - a.scrollHeight)[0]
    if (!tallest) throw new Error('No list is shown.')
    const frames: number[] = []
    const start = performance.now()
    let last = start
    let resting = 0
    while (resting < 30) {
      const before = tallest.scrollTop
      tallest.scrollTop += tallest.clientHeight
      resting = tallest.scrollTop === before ? resting + 1 : 0
      last = await new Promise<number>((resolve) =>
        requestAnimationFrame((now) => {
          frames.push(now - last)
          resolve(now)
        }),
      )
    }
    const sorted = frames.sort((a, b) => a - b)
    return { seconds: (last - start) / 1000, slowFrame: sorted[Math.floor(sorted.length * 0.99)] ?? 0 }
  })

async function lists() {
  const opened = await openApp({ app, simulator: { stations: ROWS } })
  await opened.login('owner')
  await opened.open('ListSample', { size: ROWS })
  await opened.page.getByText('个系统').nth(5).waitFor()
  const ours = await scroll(opened.page)
  await opened.close()

  const other = await openApp({ app: empty })
  await other.page.getByText('列表').click()
  await other.page.getByText('第 5 行').waitFor()
  const theirs = await scroll(other.page)
  await other.close()
  return { ours, theirs }
}

async function main() {
  const slow = await starts()
  const { ours, theirs } = await lists()
  console.log(
    `${ROWS} rows`.padEnd(28) +
      `${ours.seconds.toFixed(1)} s, ${(ours.seconds / theirs.seconds).toFixed(2)} × the empty app; ` +
      `slowest frames ${ours.slowFrame.toFixed(0)} ms, there ${theirs.slowFrame.toFixed(0)} ms`,
  )
  if (slow.length > 0) throw new Error(`Too slow: ${slow.join(', ')}`)
}

main().then(
  () => process.exit(0),
  (error) => {
    console.error(error)
    process.exit(1)
  },
)
