import assert from 'node:assert/strict'
import { heard } from '../../steps'
import { type App, journey } from '../../support'

const latestWarning = ({ simulator: { world } }: App) => world.warnings.since(world.stations, 0)[0]?.id

journey('a notification reaches its user and opens its screen, until the session ends', async (app) => {
  const { push, tracked } = app.simulator
  const views = (componentId: string) => tracked.filter((view) => view.componentId === componentId)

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
})

journey('a notification that starts the app opens its screen', async (app) => {
  const { push, tracked, url } = app.simulator

  await app.login('owner')
  await heard('the phone is known by its user', () => push.aliases.length === 1)
  await app.page.goto(`${url}/simulator`)
  await heard('the app is closed', () => push.aliases.length === 0)

  push.tap({ pageKey: 'ewMessage', params: { id: latestWarning(app) } })
  await app.page.goto(url)
  await heard('the early warning is open', () => tracked.at(-1)?.componentId === 'EarlyWarningDetail')
})

journey('a form that is sent while a notification lies over it has gone when its user comes back', async (app) => {
  const { page, simulator } = app
  const content = page.getByLabel('反馈内容', { exact: true })

  await app.login('owner')
  await heard('the phone is known by its user', () => simulator.push.aliases.length === 1)
  await app.open('SuggestionsPage')
  await content.fill('曲线很清楚')
  simulator.faults.add({ path: '/feedbacks', delay: 1500, times: 1 })
  await page.getByRole('button', { name: '提交' }).click()
  simulator.push.tap({ pageKey: 'ewMessage', params: { id: latestWarning(app) } })
  await page.getByText('预警发生时间：').waitFor()
  await page.getByText('提交成功').waitFor()
  await page.keyboard.press('Escape')
  await page.getByText('总计收益').waitFor()
  assert.equal(await content.count(), 0)
})
