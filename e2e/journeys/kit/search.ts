/*
 * Goes from a sample screen to its search pages and checks that the picked name comes back. One
 * field searches on the platform, two others narrow a list that was loaded once, and the last one
 * looks for a company. The counts of requests tell these ways apart.
 */
import assert from 'node:assert/strict'
import { journey } from '../../support'

journey('what is found on a search page comes back to the screen that opened it', async (app) => {
  const { page, simulator } = app
  const box = page.getByPlaceholder('请输入电站名称')
  const row = (name: string) => page.getByRole('button', { name, exact: true })
  const searches = () => simulator.requests.filter(({ path }) => path.endsWith('/status/list')).length
  const names = () => simulator.world.stations.map(({ name }) => name)

  await app.login('owner')
  await app.open('SearchSample')
  const [first = '', second = '', third = ''] = names()

  await page.getByText('在平台上搜索').click()
  // The keys come 50 ms apart and must still lead to a single request.
  await page.locator('input:focus').pressSequentially(first, { delay: 50 })
  await row(first).click()
  await page.getByText(first, { exact: true }).waitFor()
  assert.equal(searches(), 1, 'one search for all keys')

  await page.getByText('在手机上搜索').click()
  // Without its first character the name is found only if the search looks inside names.
  await box.fill(second.slice(1))
  await row(second).click()
  await page.getByText(second, { exact: true }).waitFor()

  await page.getByText('从全部电站中选择').click()
  await row(first).waitFor()
  await box.fill(third)
  await row(first).waitFor({ state: 'detached' })
  await row(third).click()
  await page.getByText(third, { exact: true }).waitFor()
  // One search on the platform and one load for each of the two lists make 3; typing in those
  // lists adds none.
  assert.equal(searches(), 3, 'lists on the phone load once')

  await page.getByRole('button', { name: '资产所有方' }).click()
  const company = page.getByPlaceholder('请输入资产所有方')
  await company.fill('没有这家公司')
  await page.getByText('新增资产所有方').waitFor()
  await company.fill('澄阳')
  await row('澄阳新能源有限公司').click()
  await page.getByText('在平台上搜索').waitFor()
  await page.locator('input[value="澄阳新能源有限公司"]').waitFor()
  // The company search must not have cost the screen its earlier choice.
  await page.getByText(third, { exact: true }).waitFor()
})
