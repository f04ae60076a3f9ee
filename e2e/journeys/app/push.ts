import assert from 'node:assert/strict'
import { test } from 'node:test'
import { heard } from '../../steps'
import { type App, openApp } from '../../support'

const latestWarning = ({ simulator: { world } }: App) => world.warnings.since(world.stations, 0)[0]?.id

test('a notification reaches its user and opens its screen, until the session ends', async () => {
  const app = await openApp()
  const { push, tracked } = app.simulator
  const views = (componentId: string) => tracked.filter((view) => view.componentId === componentId)
  try {
    await app.login('owner')
    await heard('the phone is known by its user', () => push.aliases.length === 1)
    await heard('the home counts as seen', () => views('TabHome_page').length > 0)

    const id = latestWarning(app)
    push.tap({ pageKey: 'ewMessage', params: { id } })
    await heard('the early warning is open', () => views('EarlyWarningDetail').length === 1)
    assert.deepEqual(views('EarlyWarningDetail')[0]?.param, { alarmId: id })
    await app.page.getByText('预警发生时间：').waitFor()

    await app.page.evaluate(() => globalThis.tavio.emit('reLanuch'))
    await heard('nobody is reached on this phone', () => push.aliases.length === 0)
    assert.deepEqual(app.errors, [])
  } finally {
    await app.close()
  }
})

test('a notification that starts the app opens its screen', async () => {
  const app = await openApp()
  const { push, tracked, url } = app.simulator
  try {
    await app.login('owner')
    await heard('the phone is known by its user', () => push.aliases.length === 1)
    await app.page.goto(`${url}/simulator`)
    await heard('the app is closed', () => push.aliases.length === 0)

    push.tap({ pageKey: 'ewMessage', params: { id: latestWarning(app) } })
    await app.page.goto(url)
    await heard('the early warning is open', () => tracked.at(-1)?.componentId === 'EarlyWarningDetail')
    assert.deepEqual(app.errors, [])
  } finally {
    await app.close()
  }
})
