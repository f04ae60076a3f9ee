/*
 * Reads monthly reports in both layouts of the app, from the list through the report to the
 * ranking. The first journey also breaks the report's request and checks the retry; the second
 * checks that the ranking takes over the report's month.
 */
import assert from 'node:assert/strict'
import { journey } from '../../support'

journey('an owner reads the report of last month and what the assistant found', async (app) => {
  const { page, simulator } = app
  // Playwright refuses to act on several matches, so hidden elements with the same text are
  // filtered out.
  const visible = (text: string | RegExp) => page.getByText(text).filter({ visible: true })

  await app.login('owner')
  await page.getByText('更多应用').click()
  await page.getByText('资产报告').click()
  await visible('报告周期：2026/05/01~2026/05/31').waitFor()

  // Lasts until lost(), so opening the report and the first retry both fail.
  const lost = simulator.faults.add({ path: '/month/reports/', status: 500 })
  await visible('2026年5月资产管理报告').click()
  await visible('加载失败，点击重试').click()
  await visible('加载失败，点击重试').waitFor()
  // count() does not wait, so the error has to be on screen before the placeholders are counted.
  assert.equal(await page.getByText('--', { exact: true }).count(), 0, 'nothing is said to be on its way')
  lost()
  await visible('加载失败，点击重试').click()
  await visible('2026/05/01-2026/05/31').waitFor()

  await visible('查看具体明细').click()
  await page.getByRole('heading', { name: /月排行榜/ }).waitFor()
  await page.goBack()

  await visible('查看更多').first().click()
  await page.getByRole('heading', { name: 'Zelo建议' }).filter({ visible: true }).waitFor()
  await visible(/超过Tavio平台推荐的最佳清洗时间/).waitFor()
  await page.goBack()
  await visible('查看更多').first().waitFor()
})

journey('in workspace 2.0 the ranking opens with the month of the report', async (app) => {
  const { page } = app
  const visible = (text: string | RegExp) => page.getByText(text).filter({ visible: true })

  await app.login('investor')
  await page.getByRole('button', { name: '应用', exact: true }).click()
  await visible('月度报告').click()
  await visible('2026年3月资产管理报告').click()
  await visible('(其中自发自用收益').waitFor()
  await visible('查看具体明细').click()
  // The March report must lead to the March ranking; the journey above accepts any month.
  await page.getByRole('heading', { name: '3月排行榜' }).waitFor()
})
