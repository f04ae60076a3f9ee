import assert from 'node:assert/strict'
import { survivesOutage } from '../../outage'
import { journey } from '../../support'

journey('an owner goes from the best system to all of a province, and into one of them', async (app) => {
  const { page, simulator } = app
  const rows = page.getByRole('link', { name: /度电收益/ }).filter({ visible: true })
  const tab = (name: string) => page.getByRole('button', { name, exact: true })

  const lost = simulator.faults.add({ path: '/all_provinces_cities', status: 500 })
  await app.login('owner')
  await page.getByRole('link', { name: '绩效排行：更多' }).click()
  await page.getByRole('heading', { name: '6月排行榜' }).waitFor()
  lost()

  await tab('光伏').click()
  await page.getByText('确定').waitFor()
  await page.goBack()
  await page.getByText('确定').waitFor({ state: 'hidden' })
  await tab('2026/06').click()
  await page.getByText('5月', { exact: true }).click()
  await page.getByRole('spinbutton', { name: '月' }).and(page.locator('[aria-valuetext="5月"]')).waitFor()
  // Only what is confirmed counts: this month waits on its wheel.
  await tab('全部').click()
  await page.getByText('浙江省', { exact: true }).click()
  await page.getByText('嘉兴市', { exact: true }).click()
  await page.locator('[aria-valuetext="嘉兴市"]').waitFor()
  const refusal = simulator.faults.add({ path: '/profit_ranking', code: 'B0001', errorMsg: '系统繁忙' })
  await page.getByText('确定').click()
  await tab('浙江省,嘉兴市').waitFor()
  await page.getByRole('alert').getByText('系统繁忙').waitFor()
  // None of other places.
  await rows.first().waitFor({ state: 'detached' })
  refusal()
  await page.getByText('加载失败，点击重试').click()
  await rows.first().waitFor()
  for (const name of await rows.allInnerTexts()) assert.match(name, /^嘉兴/m)

  await tab('2026/06').click()
  await page.locator('[aria-valuetext="5月"]').waitFor()
  await page.getByText('确定').click()
  await page.getByRole('heading', { name: '5月排行榜' }).waitFor()

  await tab('光伏').click()
  await page.getByRole('spinbutton', { name: '系统类型' }).getByText('储能').click()
  await page.locator('[aria-valuetext="储能"]').waitFor()
  await page.getByText('确定').click()
  await page.getByRole('tab', { name: '运行绩效' }).click()
  const storage = page.getByRole('link', { name: /日均充放电循环次数/ }).filter({ visible: true })
  const [station = ''] = (await storage.first().innerText()).split('\n')
  await storage.first().click()
  await page.getByText(station).last().waitFor()
  await page.getByRole('tab', { name: '运行', selected: true }).waitFor()
})

journey('whoever may not see income ranks systems by how they run', async (app) => {
  await app.login('care')
  await app.open('scoreRank')
  await app.page.getByText('日均等效发电小时数(h)').filter({ visible: true }).first().waitFor()
  assert.equal(await app.page.getByRole('tab', { name: '收益绩效' }).count(), 0)
})

journey('an investor reads last December from both ends, then this month', async (app) => {
  const { page } = app
  const first = page
    .getByRole('link', { name: /度电收益|日等效/ })
    .filter({ visible: true })
    .first()
  const title = (month: number) => page.getByRole('heading', { name: `${month}月排行榜`, exact: true })

  await app.login('investor')
  await app.open('scoreRank', { date: '2025-12-01 00:00:00' })
  await title(12).waitFor()
  const best = await first.innerText()
  await page.getByRole('button', { name: '从高到低' }).click()
  await first.filter({ hasNotText: best.split('\n')[0] }).waitFor()

  await page.getByRole('tab', { name: '发电绩效' }).click()
  await page.getByRole('button', { name: '从高到低' }).waitFor()
  await page.getByRole('tab', { name: '收益绩效' }).click()
  await page.getByRole('button', { name: '从低到高' }).waitFor()

  await page.getByRole('button', { name: '月份 2025/12' }).click()
  await page.getByText('06月').click()
  await page.locator('[aria-valuetext="06月"]').waitFor()
  await page.getByText('确定').click()
  await title(6).waitFor()
  await survivesOutage(app, 'scoreRankNew', undefined, 350)
})
