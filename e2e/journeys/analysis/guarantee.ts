import { survivesOutage } from '../../outage'
import { chartIn, drag, heard } from '../../steps'
import { journey } from '../../support'

journey('a maintainer finds the systems that have fallen behind and looks into one', async (app) => {
  const { page, simulator } = app
  const chart = chartIn(page).locator('canvas')

  await app.login('care')
  const entry = page.getByRole('link', { name: /考核追踪/ })
  const counted = await entry.getByText(/^\d+$/).innerText()
  const lost = simulator.faults.add({ path: '/curr_month/progresses', status: 500 })
  await entry.click()
  await page.getByText('加载失败，点击重试').waitFor()
  lost()
  await page.getByText('加载失败，点击重试').click()
  await page.getByText('当前落后进度的光伏系统:').waitFor()
  await page.getByText(counted, { exact: true }).filter({ visible: true }).first().waitFor()

  const repair = simulator.faults.add({ path: '/periods/progresses', status: 500 })
  await page.getByRole('button', { name: '展开详情' }).first().click()
  await page.getByText('加载失败，点击重试').waitFor()
  repair()
  await page.getByText('加载失败，点击重试').click()
  await chart.waitFor()
  // A browser goes back on a drag that nobody takes.
  await drag(page, 560, 560, 160)
  await page.getByRole('tab', { name: '每月达成情况' }).click()
  await page.getByRole('tab', { name: '每月达成情况', selected: true }).waitFor()
  await chart.waitFor()
  await page.getByRole('button', { name: '展开详情' }).first().click()
  await page.getByRole('tab', { name: '当月考核趋势', selected: true }).waitFor()
  await heard('one at a time is open', async () => (await page.getByRole('button', { name: '收起详情' }).count()) === 1)
  await page.getByRole('button', { name: '收起详情' }).click()
  await chart.waitFor({ state: 'detached' })
  await survivesOutage(app, 'powerGenerationEveluation')
})

journey('in "2.0" each station has its guarantee', async (app) => {
  const { page } = app

  await app.login('investor')
  await app.open('powerGenerationEveluation')
  await page.getByText('当前落后进度电站:').waitFor()
  await page.getByRole('button', { name: '展开详情' }).first().click()
  await chartIn(page).locator('canvas').waitFor()
})

journey('an investor compares what his stations returned in two months, and opens one', async (app) => {
  const { page, simulator } = app
  const cards = page.getByRole('link', { name: /发电收益/ })

  await app.login('investor')
  await page.getByRole('link', { name: /投资回报/ }).click()
  await cards.first().waitFor()
  const june = await cards.first().innerText()

  const lost = simulator.faults.add({ path: '/profits/months/summary', status: 500 })
  await page.getByRole('button', { name: '月份 2026/06' }).click()
  await page.getByText('05月').click()
  await page.locator('[aria-valuetext="05月"]').waitFor()
  await page.getByText('确定').click()
  await page.getByRole('button', { name: '月份 2026/05' }).waitFor()
  // What June brought does not stand in for May.
  await page.getByText('收益未更新').waitFor()
  lost()
  await page.getByText('加载失败，点击重试').click()
  await page.getByText('收益未更新').waitFor({ state: 'hidden' })
  await cards
    .first()
    .filter({ hasNotText: june.split('\n')[2] })
    .waitFor()

  await page.getByRole('tab', { name: '发电' }).click()
  await page.getByRole('button', { name: '月份 2026/06' }).waitFor()
  await page.getByText('日均等效发电小时数').first().waitFor()
  await heard(
    'the tab is reported',
    () => simulator.tracked.at(-1)?.componentId === 'InvestmentReturn_page_tab_Generation',
  )
  const station = page.getByRole('link', { name: /发电量/ }).first()
  const [name = ''] = (await station.innerText()).split('\n')
  await station.click()
  await page.getByText(name).last().waitFor()
  await survivesOutage(app, 'InvestmentReturn', undefined, 350)
})
