import { survivesOutage } from '../../outage'
import { chartIn, heard, pullToRefresh } from '../../steps'
import { journey } from '../../support'

/** A station with PV, a storage and chargers. */
const STATION = 10005
const STORAGE = 100052

journey('a storage is looked at from its figures down to one battery, and each card loads by itself', async (app) => {
  const { page, simulator } = app

  await app.login('owner')
  simulator.faults.add({ path: `/storage/run/v1/${STORAGE}/device/statistic`, status: 500, times: 1 })
  await app.open('StationDetail', { stationId: STATION, activeTab: 'run' })
  await page.getByRole('tab', { name: '用能', selected: true }).waitFor()
  await page.getByRole('tab', { name: '景澄储能' }).click()

  await page.getByText('今日充电量').waitFor()
  await page.getByRole('button', { name: '展开' }).click()
  await page.getByText(/^今日循环\(加权\)：[\d.]+ 次$/).waitFor()
  await page.getByText('告警--').waitFor()
  await page.getByRole('button', { name: '加载失败，点击重试' }).click()
  await page.getByText('告警0').waitFor()
  await pullToRefresh(page, `/storage/run/v1/${STORAGE}/device/statistic`)

  const clusters = chartIn(page)
  await clusters.locator('canvas').click({ position: { x: 156, y: 50 } })
  await clusters.getByText(/^1#储能柜/).waitFor()
  await page.getByRole('button', { name: '选择电池簇' }).click()
  await page.getByRole('button', { name: '展开' }).click()
  await page.getByRole('button', { name: '展开' }).first().click()
  await page.getByRole('option', { name: '1-2#电池簇' }).click()
  await page.getByText('电芯温度一致性').waitFor()

  await page.getByRole('button', { name: '上一日' }).click()
  await page.getByText('2026-06-15').waitFor()
  await heard('the curve of the day before is asked for', () =>
    simulator.requests.some(
      ({ path, body }) => path.endsWith('power_curve') && /"2026.06.15"/.test(JSON.stringify(body)),
    ),
  )
})

journey('a lost connection takes nothing from the systems of a station', async (app) => {
  await app.login('owner')
  for (const systemId of [STORAGE, STORAGE - 1])
    await survivesOutage(app, 'StationDetail', { stationId: STATION, activeTab: 'run', systemId })
})

journey('"2.0" shows how its station runs as a whole, and leads on to the dust', async (app) => {
  const { page, simulator } = app

  await app.login('keeper')
  await page.getByRole('tab', { name: '运行' }).click()
  await page.getByText('查看拓扑图').waitFor()
  await page.getByText('光伏逆变器').waitFor()
  await page.getByText(/^（推荐下次清洗日：/).click()
  await heard('the dust is shown', () => simulator.tracked.at(-1)?.componentId === 'DustAnalysis')
})
