// Measures the app in a real browser beside an empty app with the same libraries: npm run bench
import type { Page } from 'playwright-core'
import { type App, openApp } from './support'

const [app, empty] = process.argv.slice(2)
const RUNS = 5
const LOGIN_LIMIT = 1.3
const ROWS = 5000

const median = (values: number[]) => values.toSorted((a, b) => a - b)[Math.floor(values.length / 2)] ?? Number.NaN

/** The time in ms from opening an app's page, each time in a fresh browser profile, to the sight of a field. */
async function start(folder: string | undefined, placeholder: string) {
  const { page, close } = await openApp({ app: folder })
  const field = page.getByPlaceholder(placeholder)
  const consent = page.getByText('同意', { exact: true })
  await field.or(consent).first().waitFor()
  if (await consent.isVisible()) await consent.click()
  await field.waitFor()
  const storageState = await page.context().storageState()

  const times: number[] = []
  for (let run = 0; run < RUNS; run++) {
    const context = await page.context().browser()?.newContext({ storageState, viewport: page.viewportSize() })
    const fresh = await context?.newPage()
    await fresh?.goto(page.url())
    await fresh?.getByPlaceholder(placeholder).waitFor()
    times.push((await fresh?.evaluate(() => performance.now())) ?? Number.NaN)
    await context?.close()
  }
  await close()
  return median(times)
}

/** The time in ms from the tap on "登录" until the home has all that it asked for. */
async function home({ page, login }: App) {
  let pressed = 0
  let answered = 0
  page.on('request', (request) => {
    if (request.url().includes('/user/version')) pressed = Date.now()
  })
  page.on('requestfinished', () => {
    answered = Date.now()
  })
  await login('owner')
  await page.waitForLoadState('networkidle')
  return answered - pressed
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
  const emptyStart = await start(empty, '空')
  const loginStart = await start(app, '请输入手机号码')
  const ratio = loginStart / emptyStart
  console.log(
    `login page          ${loginStart.toFixed(0)} ms, ${ratio.toFixed(2)} × the empty app (${emptyStart.toFixed(0)} ms)`,
  )

  const opened = await openApp({ app })
  const homeTime = await home(opened)
  await opened.close()
  console.log(`login to full home  ${homeTime} ms, ${(homeTime / emptyStart).toFixed(2)} × the empty app`)

  const { ours, theirs } = await lists()
  console.log(
    `${ROWS} rows           ${ours.seconds.toFixed(1)} s, ${(ours.seconds / theirs.seconds).toFixed(2)} × the empty app; ` +
      `slowest frames ${ours.slowFrame.toFixed(0)} ms, there ${theirs.slowFrame.toFixed(0)} ms`,
  )
  if (ratio > LOGIN_LIMIT)
    throw new Error(`The login page takes more than ${LOGIN_LIMIT} times as long as the empty app.`)
}

main().then(
  () => process.exit(0),
  (error) => {
    console.error(error)
    process.exit(1)
  },
)
