import assert from 'node:assert/strict'
import type { Page } from 'playwright-core'
import { survivesOutage } from '../../outage'
import { heard, lastVisit, pullToRefresh } from '../../steps'
import { journey } from '../../support'

/** A station with sun, storage and charging piles. */
const STATION = '10005'

const tab = (page: Page, name: string) => page.getByRole('tab', { name, exact: true })

journey('an owner looks from a station to its systems, and on to bill and analysis', async (app) => {
  const { page, simulator } = app

  await app.login('owner')
  await app.open('StationDetail', { stationId: STATION })
  await page.getByText('累计总收益').waitFor()

  // The answer about the storage comes late; by then the user looks at the sun again.
  const repair = simulator.faults.add({ path: '/ess/', delay: 1500 })
  await tab(page, '景澄储能').click()
  await page.getByText('单次循环平均收益').waitFor()
  await tab(page, '景澄屋顶光伏').click()
  await page.getByTestId('weightedEPrice').waitFor()
  await page.waitForTimeout(1700)
  assert.equal(await page.getByTestId('weightedEPrice').count(), 1)
  repair()

  await tab(page, '月').click()
  await page.getByText('本月消纳率').waitFor()
  await page.getByText('月发电量', { exact: true }).waitFor()
  await page.getByText('电量分析').click()
  const analysis = () => lastVisit(simulator, 'RevenueAnalysis')
  await heard('the analysis is open', () => analysis() !== undefined)
  assert.match(JSON.stringify(analysis()?.param), /"systemId":"100051".*"type":"pvEDetail".*"selectPoint":"m"/)
  await page.goBack()

  // The bill of a system comes late; by then the user looks at another.
  const hurry = simulator.faults.add({ path: '/settlement', delay: 1500 })
  await tab(page, '景澄储能').click()
  await page.getByText('点击查看上月电费账单详情').click()
  await tab(page, '景澄屋顶光伏').click()
  await page.waitForTimeout(2000)
  assert.equal(lastVisit(simulator, 'StoreBillDetail'), undefined)
  hurry()

  await page.getByText('点击查看上月电费账单详情').click()
  const bill = () => lastVisit(simulator, 'AccountBillDetail')
  await heard('the bill is open', () => bill() !== undefined)
  assert.deepEqual(bill()?.param, { id: `${STATION}1202605` })
})

journey(
  'new costs count once the platform has them; neither a refusal nor a colleague loses what was entered',
  async (app) => {
    const { page, simulator } = app

    await app.login('owner')
    await app.open('StationDetail', { stationId: STATION })
    const pencil = page.getByRole('button', { name: '成本设置' })
    await pencil.waitFor()
    const { costs, stations } = simulator.world
    const station = stations.find(({ id }) => id === STATION) ?? assert.fail()
    costs.save(station, { construction: 300000, maintenance: 20, financing: 0 })
    await pencil.click()
    const field = page.getByRole('textbox', { name: '建站成本' })
    await field.waitFor()
    assert.equal(await field.inputValue(), '300,000')
    for (const name of ['运维成本', '融资成本']) await page.getByRole('textbox', { name }).fill('1000')
    await field.fill('200000')
    simulator.faults.add({ path: '/cost', times: 1, errorMsg: '成本暂时不能修改' })
    await page.getByText('确定', { exact: true }).click()
    await page.getByText('成本暂时不能修改').waitFor()
    assert.equal((await field.inputValue()).replace(/\D/g, ''), '200000')

    simulator.faults.add({ path: '/cost', times: 1, delay: 1000 })
    await page.getByText('确定', { exact: true }).click()
    await page.getByRole('button', { name: '关闭' }).click()
    assert.ok(await field.isVisible(), 'nobody begins anew while the costs are on their way')
    await page.getByText('已回本').waitFor()
    await field.waitFor({ state: 'hidden' })
    await page.getByText('20.20 万元').waitFor()

    await pencil.click()
    await field.fill('300000')
    simulator.faults.add({ path: '/cost', times: 1, status: 504, afterWork: true })
    await page.getByText('确定', { exact: true }).click()
    await page.getByText('30.20 万元').waitFor()
    assert.equal((await field.inputValue()).replace(/\D/g, ''), '300000', 'whoever had no answer keeps what he entered')
  },
)

journey('in "2.0" a station is seen week by week and month by month', async (app) => {
  const { page, simulator } = app
  const asked = (part: string) => simulator.requests.filter(({ path }) => path.includes(part))

  await app.login('manager')
  await app.open('StationDetail', { stationId: STATION })
  await page.getByText('7日收益/发电').waitFor()
  await page.getByRole('button', { name: '前7日' }).click()
  await page.getByRole('button', { name: '后7日' }).waitFor()
  await heard('the week before is asked for', () =>
    /2026-06-03.*2026-06-09/.test(JSON.stringify(asked('/recent').at(-1))),
  )

  await tab(page, '总').click()
  await page.getByText('度电收益', { exact: true }).waitFor()
  await page.getByText('7日收益/发电').waitFor({ state: 'detached' })
  await tab(page, '自发自用率').click()
  await page.getByText('月自发自用率').waitFor()

  const before = asked('/social/contribution').length
  await pullToRefresh(page, '/social/contribution')
  assert.equal(asked('/social/contribution').length, before + 1)
  await survivesOutage(app, 'StationDetail', { stationId: STATION })
})
