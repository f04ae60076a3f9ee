import assert from 'node:assert/strict'
import type { PageQuery } from '@/services/endpoints/paging'
import { survivesOutage } from '../../outage'
import { heard, search } from '../../steps'
import { journey } from '../../support'

journey('the home leads to the stations in trouble, to all stations and to the faulty devices', async (app) => {
  const { page, simulator } = app
  const chips = (chosen: boolean) => page.getByRole('checkbox', { checked: chosen })
  const lastQuery = (path: string) =>
    simulator.requests.findLast((request) => request.path.endsWith(path))?.body as PageQuery
  const home = () => page.getByTestId('com.lumora.tavioapp:id/TabHome').click()

  await app.login('care')
  await page.getByRole('link', { name: '需关注场站：更多' }).click()
  await chips(true).first().waitFor()
  await page.getByRole('checkbox', { name: /^正常\d/, checked: false }).waitFor()
  await chips(true).nth(1).waitFor()

  await home()
  await page.getByText('运维场站总数').waitFor()
  await page.getByRole('link', { name: /^\d+ 座$/ }).click()
  await chips(false).first().waitFor()
  await chips(true).first().waitFor({ state: 'detached' })

  await home()
  await page.getByRole('link', { name: /^\d+\s*故障$/ }).click()
  await page.getByRole('checkbox', { name: /^故障\d/, checked: true }).waitFor()
  await page.getByText(/^SN：/).first().waitFor()
  assert.deepEqual(
    lastQuery('device/v1/list').queryConditions?.map(({ matchValue }) => matchValue),
    [['1002'], ['Inverter', 'EleStoringEquipment', 'Store_BMS', 'Store_PCS']],
  )
  await page.getByRole('link', { name: /SN：/ }).first().click()
  await heard('the device is open', () => /Device/.test(String(simulator.tracked.at(-1)?.componentId)))
})

journey('stations are filtered and searched; a failure says so and can be tried again', async (app) => {
  const { page, simulator } = app
  const retry = page.getByRole('button', { name: '加载失败，点击重试' })
  const storages = simulator.world.stations.filter(({ systems }) => systems.some(({ type }) => type === 'Ess_Station'))

  await app.login('owner')
  simulator.faults.add({ path: 'ledger/v1/status/list', status: 500, times: 1 })
  await page.getByTestId('com.lumora.tavioapp:id/StationsPage').click()
  await retry.click()
  await page.getByText('等效发电小时数').first().waitFor()

  await page.getByRole('button', { name: '筛选' }).click()
  await page.getByRole('checkbox', { name: '储能' }).click()
  await page.getByRole('checkbox', { name: '近1年' }).click()
  await page.getByRole('button', { name: '确定' }).click()
  await page.getByRole('button', { name: '筛选' }).getByText('2').waitFor()
  await page.getByText('今日充电量').first().waitFor()
  await page.getByRole('dialog').waitFor({ state: 'hidden' })
  await page.getByRole('button', { name: '筛选' }).click()
  await page.getByRole('button', { name: '重置' }).click()
  await page.getByRole('button', { name: '关闭' }).click()
  // What was not confirmed is forgotten.
  await page.getByRole('button', { name: '筛选' }).getByText('2').waitFor()

  const name = storages[0]?.name ?? ''
  await page.getByRole('button', { name: '请输入场站名称' }).click()
  await search(page, name)
  await page.keyboard.press('Enter')
  await page.getByRole('link', { name }).last().click()
  await heard('the station is open', () => String(simulator.tracked.at(-1)?.componentId).startsWith('StationDetail'))
})

journey('other stations are read from their beginning, and another app counts its own devices', async (app) => {
  const { page, simulator } = app
  const first = page.getByText(simulator.world.stations[0]?.name ?? '').last()
  const top = async () => (await first.boundingBox())?.y ?? Number.NEGATIVE_INFINITY

  await app.login('owner')
  await page.getByTestId('com.lumora.tavioapp:id/StationsPage').click()
  await first.hover()
  await page.mouse.wheel(0, 2000)
  await heard('the list is scrolled', async () => (await top()) < 0)
  await page.getByRole('checkbox', { name: /^正常/ }).click()
  await heard('the list begins anew', async () => (await top()) > 0)

  await page.getByRole('tab', { name: '设备' }).click()
  await page.getByText(/^SN：/).first().waitFor()
  await page.getByTestId('com.lumora.tavioapp:id/TabHome').click()
  const counted = page.waitForRequest((request) => request.url().includes('device/v1/status/summary'))
  await page.getByRole('button', { name: /^切换应用/ }).click()
  await page.getByRole('radio', { name: '新能源运维管理' }).click()
  await page.getByRole('button', { name: '确定' }).click()
  await counted
})

journey('the list of stations keeps what it shows without a connection', async (app) => {
  await app.login('owner')
  await survivesOutage(app, 'StationsPage', { activeTab: 'station', stationRandomKey: 1 })
})
