import assert from 'node:assert/strict'
import { heard } from '../../steps'
import { journey } from '../../support'

journey('a session that the platform ends, or its user, leaves nothing to the next one', async (app) => {
  const { page, simulator } = app
  const { push, sessions, faults, tracked } = simulator
  const loginPage = page.getByText(/平台JSEnv/)

  await app.login('owner')
  await heard('the owner is reached here', () => push.aliases.includes('1001'))

  const hurry = faults.add({ delay: 500 })
  for (const tab of ['StationsPage', 'Messages', 'TabMine'])
    await page.getByTestId(`com.lumora.tavioapp:id/${tab}`).click()
  sessions.endAll()
  await loginPage.waitFor()
  hurry()
  await heard('nobody is reached here', () => push.aliases.length === 0)

  await app.login('partner')
  await heard('the partner is reached here', () => push.aliases.includes('1012'))
  await page.getByTestId('com.lumora.tavioapp:id/TabMine').click()
  await page.getByText('吴建松').waitFor()
  await heard('the partner counts as the visitor', () => tracked.at(-1)?.userId === '1012')
  const stored = await page.evaluate(() => JSON.stringify(Object.values(localStorage)))
  assert.ok(!stored.includes('1001'), stored)

  await page.getByText('设置', { exact: true }).click()
  await page.getByText('退出当前账号').click()
  await page.getByText('确定', { exact: true }).click()
  await loginPage.waitFor()
  await heard('nobody is reached here', () => push.aliases.length === 0)
})

journey('whoever is writing when the platform ends the session can keep his text', async (app) => {
  const { page, simulator } = app
  const text = page.locator('textarea')

  await app.login('owner')
  await app.open('SuggestionsPage')
  await text.fill('图表看不清')
  simulator.sessions.endAll()
  // Another call may be refused before this one.
  const sending = page.getByText('提交', { exact: true }).click()
  await page.getByRole('button', { name: '稍后' }).click()
  await sending
  assert.equal(await text.inputValue(), '图表看不清')
  // Nothing is left to be kept then.
  await page.getByRole('button', { name: '返回' }).last().click()
  await page.getByText(/平台JSEnv/).waitFor()
})
