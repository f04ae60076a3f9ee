import { survivesOutage } from '../../outage'
import { heard, search } from '../../steps'
import { journey } from '../../support'

journey('an owner goes from the count of stations in need of attention to what a system has lost', async (app) => {
  const { page, simulator } = app
  const tile = (name: string) => page.getByRole('checkbox', { name })
  const rows = page.getByRole('link').filter({ hasText: '系统效率(PR)', visible: true })

  await app.login('owner')
  const entry = page.getByRole('link', { name: /运行分析/ })
  await entry.filter({ hasText: /\d/ }).waitFor()
  const [count] = (await entry.innerText()).match(/\d+/) ?? []
  await entry.click()
  await tile('需关注')
    .filter({ hasText: new RegExp(`^${count}\\s*需关注`) })
    .waitFor()

  await tile('需关注').click()
  await rows.filter({ hasNotText: '需关注' }).first().waitFor({ state: 'detached' })
  const energy = (await rows.first().innerText()).match(/[\d.]+(?=\s*kWh)/)?.[0]
  const outage = simulator.faults.add({ path: '/thirty_days_run_healthy', code: 'B0001', errorMsg: '系统繁忙' })
  await rows.first().click()
  const retry = page.getByText('加载失败，点击重试')
  await retry.waitFor()
  outage()
  await retry.click()
  await page.getByText('运行效率较低').waitFor()
  await page.getByText('组串损失电量').waitFor()
  const shown = Number(energy) < 10_000 ? Number(energy).toFixed(2) : (Number(energy) / 10_000).toFixed(2)
  await page.getByText(shown, { exact: true }).last().waitFor()
  await survivesOutage(app, 'StationEfficiencyDashboard', undefined, 350)

  // A list of stations names no system: the page finds it.
  await app.open('StationEfficiencyList')
  await page.getByRole('link').filter({ hasText: '优秀', visible: true }).first().click()
  await page.getByText('运行效率优秀').waitFor()
})

journey('a partner reads how all stations have run, and looks at one after the other', async (app) => {
  const { page, simulator } = app

  await app.login('partner')
  await page.getByRole('button', { name: '应用', exact: true }).click()
  await page.getByText('运行分析').click()
  await page.getByText('投运场站').waitFor()
  await page.getByRole('link', { name: '（近30天）' }).click()
  await page.getByRole('tab', { name: '优秀' }).click()
  await page.getByRole('img', { name: '第1名' }).waitFor()
  await page.goBack()

  await page.getByRole('link', { name: '列表' }).click()
  await page.getByText('运行健康度').click()
  await page.getByText('优秀', { exact: true }).last().click()
  await page.getByText('确定').click()
  await page.getByText('排序', { exact: true }).click()
  await page.getByText('系统效率值从高到低').click()
  const rows = page.getByRole('link').filter({ hasText: '系统效率值(PR)', visible: true })
  await rows.filter({ hasNotText: '优秀' }).first().waitFor({ state: 'detached' })
  await heard('they are asked for by health and in order', () => {
    const last = simulator.requests.findLast(({ path }) => path.endsWith('/station_efficiency/page'))
    const asked = JSON.stringify(last?.body)
    return asked.includes('"matchValue":["excellent"]') && asked.includes('"column":"performanceRatio","asc":false')
  })

  await rows.first().click()
  await page.getByText('优秀场站').waitFor()
  const young = simulator.world.stations.find((one) => simulator.world.health.ofStation(one) === 'inefficient')
  await page.getByRole('button', { name: '切换' }).click()
  await search(page, young?.name)
  await page.keyboard.press('Enter')
  await page.getByRole('link').filter({ hasText: young?.name, visible: true }).last().click()
  await page.getByText('需关注场站').waitFor()
  await page.getByText(`${young?.place.province} · ${young?.place.city}`).last().waitFor()
  await survivesOutage(app, 'StationEfficiencyList')
})
