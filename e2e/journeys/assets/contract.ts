import assert from 'node:assert/strict'
import { journey, personIn } from '../../support'

journey('an owner takes over the stations whose contracts were signed, and comes to his home', async (app) => {
  const { page, simulator } = app
  const { world } = simulator
  const tab = page.getByTestId('com.lumora.tavioapp:id/TabMine')

  await app.login('investor')
  world.prompts.contracts = true
  await page.reload()
  await page.getByRole('heading', { name: '成功交付' }).waitFor()
  for (const { name } of world.stationsOf(personIn(world, 'investor')).slice(0, 2)) await page.getByText(name).waitFor()
  await page.getByRole('button', { name: '签收资产' }).click()
  await tab.waitFor()
  assert.equal(await page.getByText('成功交付').count(), 0, 'there is no way back')
})
