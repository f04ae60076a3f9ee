/*
 * Follows one notification through a session: the phone is registered for its user at login, a tap
 * opens the screen with the right parameter, and the end of the session removes the registration.
 * It opens the app itself, so it also has to close it.
 */
import assert from 'node:assert/strict'
import { test } from 'node:test'
import { openApp } from '../support'

/** Waits for something that the platform hears after a moment. */
async function heard(what: string, happened: () => boolean) {
  // Looks first and then sleeps 100 ms, up to 50 times, so about five seconds at most. The
  // assertion looks once more and fails with the given text.
  for (let tries = 0; tries < 50 && !happened(); tries++) await new Promise((resolve) => setTimeout(resolve, 100))
  assert.ok(happened(), what)
}

test('a notification reaches its user and opens its screen, until the session ends', async () => {
  const app = await openApp()
  const { push, tracked } = app.simulator
  const views = (componentId: string) => tracked.filter((view) => view.componentId === componentId)
  try {
    await app.login('owner')
    await heard('the phone is known by its user', () => push.aliases.length === 1)
    await heard('the home counts as seen', () => views('TabHome_page').length > 0)

    // The tap waits for the registration and the home screen above. Its id 3 must arrive as
    // alarmId 3.
    push.tap({ pageKey: 'ewMessage', params: { id: 3 } })
    await heard('the early warning is open', () => views('EarlyWarningDetail').length === 1)
    assert.deepEqual(views('EarlyWarningDetail')[0]?.param, { alarmId: 3 })

    await app.page.evaluate(() => globalThis.tavio.emit('reLanuch'))
    await heard('nobody is reached on this phone', () => push.aliases.length === 0)
    assert.deepEqual(app.errors, [])
  } finally {
    // Runs after a failed assertion too, so the app does not stay open.
    await app.close()
  }
})
