import assert from 'node:assert/strict'
import { test } from 'node:test'
import { type Browser, type BrowserContextOptions, chromium, type Page } from 'playwright-core'
import { type Simulator, type SimulatorOptions, startSimulator } from '../simulator/server'
import type { World } from '../simulator/world/world'

export const accounts = {
  owner: '13800000001',
  care: '13800000002',
  nobody: '13800000003',
  bank: '13800000011',
  partner: '13800000012',
  manager: '13800000013',
  investor: '13800000014',
  keeper: '13800000015',
}
export type Account = keyof typeof accounts

/** An account as the platform knows it. */
export const personIn = (world: World, account: Account) =>
  world.people.byPhone(accounts[account]) ?? assert.fail(`There is no ${account}.`)

export const PASSWORD = 'tavio2026'

declare global {
  /** The door that the app opens for tests in the environment "dev". */
  var tavio: { open(route: string, params?: object): void; emit(event: string, data?: unknown): void }
}

export interface App {
  page: Page
  simulator: Simulator
  /** Errors that the page threw or wrote to its console since the last look. */
  errors: string[]
  /** Consents when asked, then logs in by password and waits for the tabs. */
  login(account: Account): Promise<void>
  open(route: string, params?: object): Promise<void>
  close(): Promise<void>
}

/** Shared by the apps of one process; it closes with the last of them. */
let browser: Promise<Browser> | undefined

interface AppOptions {
  simulator?: SimulatorOptions
  context?: BrowserContextOptions
  /** The time of app and platform alike. Always the same, or a journey might fail on some days of the year alone. */
  now?: string
  /** A first login in "2.0" begins with the introduction; here only when asked. */
  introduction?: boolean
  /** Where the app's pages come from: the built folder unless a development server is named. */
  app?: string
}

/** As text: the page knows nothing of the helpers that a compiled function leans on. */
const shiftedClock = (shift: number) => `{
  const RealDate = Date
  Date = class extends RealDate {
    constructor(...given) {
      super(...(given.length > 0 ? given : [RealDate.now() + ${shift}]))
    }
    static now() {
      return RealDate.now() + ${shift}
    }
  }
}`

/** Takes away what the phones' engine does not know. */
export const missing =
  "for (const name of ['toReversed', 'toSorted', 'toSpliced', 'with']) delete Array.prototype[name]"

/** Points at the edges of a phone that the clock and Android's three buttons lie on: no tap there reaches the app. */
const bars = { top: 47, bottom: 48 }

/** Draws them, lightly, so that a picture shows what they cover. */
const showBars = `if (self === top && innerWidth <= 480 && innerWidth < innerHeight)
  addEventListener('DOMContentLoaded', () => {
    for (const [edge, height] of Object.entries(${JSON.stringify(bars)})) {
      const bar = document.createElement('div')
      bar.style = edge + ':0;height:' + height + 'px;position:fixed;left:0;right:0;z-index:99999;background:#8886'
      document.documentElement.append(bar)
    }
  })`

/** The app in a browser of its own, on a phone-sized page, with a simulated platform of its own. */
export async function openApp({
  simulator: simulated,
  context: contextOptions,
  now = '2026-06-16T11:00:00+08:00',
  introduction = false,
  app = 'dist/web',
}: AppOptions = {}): Promise<App> {
  browser ??= chromium.launch({
    executablePath: process.env.CHROMIUM ?? '/usr/bin/chromium',
    // Contexts that are granted the permission get a camera that shows a test picture.
    args: ['--use-fake-device-for-media-stream'],
    // Otherwise the browser alone would end when a journey takes too long, and the run never.
    handleSIGTERM: false,
  })
  // Without a browser, a platform that runs already would keep the run from ending.
  const shared = await browser
  const shift = Date.parse(now) - Date.now()
  const simulator = await startSimulator({ port: 0, app, now: Date.now() + shift, ...simulated })
  const context = await shared.newContext({
    viewport: { width: 375, height: 812 },
    deviceScaleFactor: 2,
    hasTouch: true,
    locale: 'zh-CN',
    timezoneId: 'Asia/Shanghai',
    ...contextOptions,
  })
  await context.addInitScript(shiftedClock(shift))
  // On a busy machine an answer may take longer than the app waits for it.
  await context.addInitScript("Object.defineProperty(XMLHttpRequest.prototype, 'timeout', { set() {} })")
  // Texts of the platform stand in frames without a storage.
  if (!introduction) await context.addInitScript("if (self === top) localStorage.setItem('introduced', 'true')")
  await context.addInitScript(missing)
  await context.addInitScript(showBars)
  const page = await context.newPage()
  const session = await context.newCDPSession(page)
  await session.send('Emulation.setSafeAreaInsetsOverride', { insets: bars })
  page.setDefaultTimeout(30_000)
  const errors: string[] = []
  page.on('pageerror', (error) => errors.push(error.stack ?? error.message))
  page.on('console', (message) => {
    // A call that fails is a matter of the screen, not of the browser.
    const isCall = message.location().url.includes('/api/') || message.text().includes('ERR_INTERNET_DISCONNECTED')
    if (message.type() === 'error' && !isCall) errors.push(message.text())
  })
  const close = async () => {
    await context.close()
    if (shared.contexts().length === 0) {
      browser = undefined
      await shared.close()
    }
    await simulator.stop()
  }
  try {
    await page.goto(simulator.url)
  } catch (error) {
    // Left open, it would keep the run from ending.
    await close()
    throw error
  }

  return {
    page,
    simulator,
    errors,
    async login(account) {
      const consent = page.getByText('同意', { exact: true })
      const phone = page.getByPlaceholder('请输入手机号码')
      await consent.or(phone).first().waitFor()
      if (await consent.isVisible()) await consent.click()
      await page.getByTestId('com.lumora.tavioapp:id/loginByCodeText').click()
      await phone.fill(accounts[account])
      await page.getByPlaceholder('请输入密码').fill(PASSWORD)
      await page.getByTestId('checkbox').first().click()
      await page.getByText('登录', { exact: true }).click()
      // The introduction lies over the tabs.
      await page.getByTestId('com.lumora.tavioapp:id/TabMine').waitFor({ state: introduction ? 'attached' : 'visible' })
    },
    async open(route, params) {
      await page.evaluate(([name, values]) => globalThis.tavio.open(name, values), [route, params] as const)
    },
    close,
  }
}

type Walk = (app: App) => Promise<void>

/** A test with an app of its own, which closes at the end. What its pages throw fails it, too. */
export function journey(name: string, ...given: [walk: Walk] | [options: AppOptions, walk: Walk]) {
  const [options, walk] = given.length === 1 ? [undefined, given[0]] : given
  test(name, async (context) => {
    const app = await openApp(options)
    context.after(app.close)
    await walk(app)
    assert.deepEqual(app.errors, [])
  })
}
