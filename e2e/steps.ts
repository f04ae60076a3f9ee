import assert from 'node:assert/strict'
import type { FileChooser, Locator, Page, Request, Response } from 'playwright-core'
import type { Simulator } from '../simulator/server'

const REST_MS = 250
const PATIENCE_MS = 5000
const BUSY_MS = 100

/** Waits for something that the platform hears, or the screen shows, after a moment. */
export async function heard(what: string, happened: () => boolean | Promise<boolean>) {
  for (let tries = 0; tries < 150 && !(await happened()); tries++)
    await new Promise((resolve) => setTimeout(resolve, 100))
  assert.ok(await happened(), what)
}

/** What the last visit to a screen told. Its tabs report themselves right after it. */
export const lastVisit = ({ tracked }: Simulator, screen: string) =>
  tracked.findLast(({ componentId }) => componentId === screen)

/**
 * Waits until the screen takes taps anywhere. What has just appeared takes none for a moment, and only what is done to
 * an element waits for that by itself.
 */
export const reachable = (page: Page) => page.getByTestId('tap-shield').first().waitFor({ state: 'detached' })

/**
 * Waits until nothing that slides out beside an element moves it any more. It stands clear of the bars then: a click that
 * has to scroll it out from under them first may be taken for a part of the scroll.
 */
export async function standStill(element: Locator) {
  await element.evaluate((one) => one.scrollIntoView({ block: 'center' }))
  const place = async () => JSON.stringify(await element.boundingBox())
  for (let before = '', now = await place(); now !== before; ) {
    await element.page().waitForTimeout(500)
    before = now
    now = await place()
  }
}

/** Waits until the page has nothing to do, and answers whether that took it no time. */
async function isIdle(page: Page) {
  const asked = Date.now()
  // Without a limit the browser forgets the question while it asks for a permission.
  await page.evaluate(() => new Promise((resolve) => requestIdleCallback(resolve, { timeout: 1000 })))
  return Date.now() - asked < BUSY_MS
}

/**
 * Follows the requests of a page. The function that it returns waits until they are answered and drawn, and no others
 * have come for a moment; what takes very long is left behind.
 */
export function followRequests(page: Page) {
  const underWay = new Set<Request>()
  let last = 0
  const begin = (request: Request) => {
    underWay.add(request)
    last = Date.now()
  }
  const end = (request: Request) => {
    underWay.delete(request)
    last = Date.now()
  }
  page.on('request', begin)
  page.on('requestfinished', end)
  page.on('requestfailed', end)

  return async () => {
    const start = Date.now()
    last = start
    const isPatient = () => Date.now() - start < PATIENCE_MS
    while (Date.now() - last < REST_MS || (underWay.size > 0 && isPatient())) {
      await page.waitForTimeout(50)
      // On a busy machine an answer is drawn long after it has come.
      if (!(await isIdle(page)) && isPatient()) last = Date.now()
    }
    underWay.clear()
  }
}

/** Types into the field of a search page. What opens such a page looks the same, but takes no text. */
export const search = (page: Page, text = '') =>
  page.locator('[enterkeyhint="search"]:not([readonly])').filter({ visible: true }).fill(text)

/** Chooses files of the phone once the page asks where they come from. */
export async function takeFiles(page: Page, files: Parameters<FileChooser['setFiles']>[0], from = '从手机相册中选择') {
  const [chooser] = await Promise.all([page.waitForEvent('filechooser'), page.getByText(from).click()])
  await chooser.setFiles(files)
}

/** Goes to another app and comes back. */
export async function leaveAndReturn(page: Page) {
  for (const state of ['hidden', 'visible'])
    await page.evaluate((now) => {
      Object.defineProperty(document, 'visibilityState', { configurable: true, value: now })
      document.dispatchEvent(new Event('visibilitychange'))
    }, state)
}

/** Draws a finger down the middle of the screen, or up, and to the side. */
export async function drag(page: Page, from: number, to: number, aside = 0) {
  await reachable(page)
  const session = await page.context().newCDPSession(page)
  const touch = (type: 'touchStart' | 'touchMove' | 'touchEnd', ...ways: number[]) =>
    session.send('Input.dispatchTouchEvent', {
      type,
      touchPoints: ways.map((way) => ({ x: 187 + aside * way, y: from + (to - from) * way })),
    })
  await touch('touchStart', 0)
  for (let step = 1; step <= 20; step++) {
    await touch('touchMove', step / 20)
    await page.waitForTimeout(16)
  }
  await touch('touchEnd')
}

/** Pulls the screen down until it asks an endpoint anew; one that has just refreshed does not take the first pull. */
export async function pullToRefresh(page: Page, endpoint: string): Promise<Response> {
  for (let tries = 0; tries < 5; tries++) {
    const answer = page.waitForResponse((response) => response.url().endsWith(endpoint), { timeout: 3000 })
    const [response] = await Promise.allSettled([answer, drag(page, 300, 600)])
    if (response.status === 'fulfilled') return response.value
  }
  throw new Error(`No pull led to ${endpoint}.`)
}

/** Draws an element so far with the mouse, from its middle or another place in it. */
export async function draw(element: Locator, right: number, down: number, place?: { x: number; y: number }) {
  const page = element.page()
  await reachable(page)
  // Clear of the bars of a phone.
  await element.evaluate((one) => one.scrollIntoView({ block: 'center' }))
  const { x, y, width, height } = (await element.boundingBox()) ?? assert.fail()
  const start = { x: x + (place?.x ?? width / 2), y: y + (place?.y ?? height / 2) }
  await page.mouse.move(start.x, start.y)
  await page.mouse.down()
  await page.mouse.move(start.x + right, start.y + down, { steps: 8 })
  await page.mouse.up()
}

/** Taps beside the window in front. */
export const tapBeside = (page: Page) =>
  page
    .getByTestId('modal-backdrop')
    .last()
    .click({ position: { x: 5, y: 60 } })

/** The first chart that can be seen; those of the screens below stay as they are. */
export const chartIn = (page: Page) => page.getByTestId('chart').filter({ visible: true }).first()

/** The first map or other web page that can be seen. */
export const webPageIn = (page: Page) => page.locator('iframe').filter({ visible: true }).first().contentFrame()

/** Where a node of a graph lies on the screen, or a part of it, and the zoom, as soon as it can be tapped. */
export async function findNode(page: Page, id: string, across = 0.5, down = 0.4) {
  const place = page.locator('iframe[src$="/pages/g6.html"]')
  const frame = await (await place.elementHandle())?.contentFrame()
  await frame?.waitForFunction((name) => window.graph?.findById(name), id)
  const corner = await place.boundingBox()
  const node = await frame?.evaluate((name) => {
    const { graph } = window
    const box = graph?.findById(name).getBBox()
    return graph && box && { ...graph.getCanvasByPoint(box.x, box.y), zoom: graph.getZoom(), box }
  }, id)
  assert.ok(corner && node)
  const { zoom, box } = node
  const at = { x: corner.x + node.x + box.width * zoom * across, y: corner.y + node.y + box.height * zoom * down }
  // Nothing may lie over it any more, such as a window that is closing.
  await page.waitForFunction(({ x, y }) => document.elementFromPoint(x, y)?.tagName === 'IFRAME', at)
  return { ...at, zoom }
}

/** Taps a node of a graph, or a part of it. */
export async function tapNode(page: Page, ...part: [id: string, across?: number, down?: number]) {
  const { x, y } = await findNode(page, ...part)
  await page.touchscreen.tap(x, y)
}
