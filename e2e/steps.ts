import assert from 'node:assert/strict'
import type { Page } from 'playwright-core'

/** Waits for something that the platform hears after a moment. */
export async function heard(what: string, happened: () => boolean) {
  for (let tries = 0; tries < 50 && !happened(); tries++) await new Promise((resolve) => setTimeout(resolve, 100))
  assert.ok(happened(), what)
}

/** Draws a finger down the middle of the screen, or up. */
export async function drag(page: Page, from: number, to: number) {
  const session = await page.context().newCDPSession(page)
  const touch = (type: 'touchStart' | 'touchMove' | 'touchEnd', ...ys: number[]) =>
    session.send('Input.dispatchTouchEvent', { type, touchPoints: ys.map((y) => ({ x: 187, y })) })
  await touch('touchStart', from)
  for (let step = 1; step <= 20; step++) {
    await touch('touchMove', from + ((to - from) * step) / 20)
    await page.waitForTimeout(16)
  }
  await touch('touchEnd')
}
