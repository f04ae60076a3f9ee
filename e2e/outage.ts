import assert from 'node:assert/strict'
import type { Page } from 'playwright-core'
import { drag, followRequests, leaveAndReturn } from './steps'
import type { App } from './support'

/** 1天2时3分 or 5 分钟前, with whatever units the present calls for. */
const durations = /(\d+(天|小时|时|分钟|分|秒))+|(几秒|\d+ (分钟|小时|天|个月|年))前/g

/** What a user reads, charts aside. Toasts come and go, and durations grow. */
async function readScreen(page: Page) {
  const alerts = page.getByRole('alert')
  const toasts = await alerts.allInnerTexts()
  const lines = (await page.locator('body').innerText()).split('\n')
  // One may have come meanwhile.
  toasts.push(...(await alerts.allInnerTexts()))
  return lines.filter((line) => line.trim() && !toasts.includes(line)).map((line) => line.replace(durations, '…'))
}

/** Figures of the present go on, but nothing comes or goes. */
const withoutFigures = (lines: string[]) => lines.map((line) => line.replace(/[\d.]+/g, '0'))

/**
 * Reads the screen once it looks as expected, or else as it did a moment ago. Long lists are drawn piece by piece, on a
 * busy machine long after their data have come.
 */
async function readAtRest(page: Page, expected?: string[]) {
  const awaited = expected && withoutFigures(expected).join()
  let text = await readScreen(page)
  for (let tries = 0; tries < 20 && withoutFigures(text).join() !== awaited; tries++) {
    await page.waitForTimeout(300)
    const next = await readScreen(page)
    if (!awaited && next.join() === text.join()) break
    text = next
  }
  return text
}

/** Fails when something still moves after everything has loaded and nobody touches the screen: it would cost power. */
export async function assertComesToRest(page: Page) {
  const moving = () =>
    page.evaluate(() =>
      document
        .getAnimations()
        .filter(({ playState }) => playState === 'running')
        .map(({ effect }) => (effect instanceof KeyframeEffect ? effect.target?.outerHTML.slice(0, 200) : 'something')),
    )
  for (let tries = 0; tries < 150 && (await moving()).length > 0; tries++) await page.waitForTimeout(100)
  assert.deepEqual(await moving(), [], 'a resting screen does not move')
}

/**
 * Takes a screen that can be pulled down through a loss of the connection: it is refreshed, left for another app and
 * returned to. What stood there stays, the user is told in one line, and with the connection all goes on. What can
 * be pulled begins above `top`.
 */
export async function survivesOutage({ page, errors, open }: App, route: string, params?: object, top = 300) {
  const settled = followRequests(page)
  const toast = page.getByRole('alert')
  const pull = () => drag(page, top, top + 300)

  await open(route, params)
  await settled()
  await toast.waitFor({ state: 'hidden' })
  const before = await readAtRest(page)

  await page.context().setOffline(true)
  // A screen that has just refreshed does not take the first pull. A pull too many would take the toast away.
  let told = ''
  for (let tries = 0; tries < 5 && !told; tries++) {
    await pull()
    told = await toast.innerText({ timeout: 3000 }).catch(() => '')
  }
  assert.match(told, /^[^\n]*网络[^\n]*$/, 'one line tells what is wrong')
  assert.deepEqual(await readScreen(page), before, 'a failed refresh takes nothing away')
  await leaveAndReturn(page)
  await settled()
  assert.deepEqual(await readScreen(page), before, 'nor does a return to the app')

  await page.context().setOffline(false)
  await leaveAndReturn(page)
  await pull()
  await settled()
  await toast.waitFor({ state: 'hidden' })
  assert.deepEqual(withoutFigures(await readAtRest(page, before)), withoutFigures(before), 'everything is there again')
  await assertComesToRest(page)
  assert.deepEqual(errors, [])
}
