import assert from 'node:assert/strict'
import type { Page } from 'playwright-core'
import { heard } from '../../steps'
import { journey } from '../../support'

/** A station with sun, storage, charging piles and five gates. */
const STATION = '10005'

const button = (page: Page, name: string | RegExp) => page.getByRole('button', { name })
const numbersIn = (text: string) => (text.replaceAll(',', '').match(/\d+\.\d+/g) ?? []).map(Number)

journey('an owner looks up prices by month and by day', async (app) => {
  const { page, simulator } = app
  const chosen = page.getByRole('radio', { checked: true })

  await app.login('owner')
  await app.open('Electrovalence', {
    systemId: `${STATION}1`,
    systemType: 'DistributedPV',
    productionTime: '2023-03-20',
  })
  await page.getByText('电价说明').click()
  await page.getByText('折扣：0.85').waitFor()
  assert.equal(await chosen.innerText(), '6月')

  await page.getByRole('tab', { name: '日级' }).click()
  await chosen.getByText('16').waitFor()
  await button(page, '上一月').click()
  await chosen.getByText('01').waitFor()
  // On a holiday noon is cheapest.
  await page.getByText('深：08:00:00-16:00:00').waitFor()
  await page.getByRole('radio', { name: '04' }).click()
  await page.getByText('峰：09:00:00-11:00:00').waitFor()

  // The prices of a month come late; by then the user looks at another one, whose prices do not come at all.
  await page.getByRole('tab', { name: '月级' }).click()
  await page.getByText('深：11:00:00-13:00:00').waitFor()
  const asked = () => simulator.requests.filter(({ path }) => path.endsWith('/month/detail')).length
  const before = asked()
  simulator.faults.add({ path: '/month/detail', delay: 800, times: 1 })
  await page.getByRole('radio', { name: '2月', exact: true }).click()
  await heard('the month is asked for', () => asked() > before)
  simulator.faults.add({ path: '/month/detail', times: 1, errorMsg: '稍后再试' })
  await page.getByRole('radio', { name: '1月', exact: true }).click()
  await page.waitForTimeout(1000)
  assert.equal(await page.getByText('折扣：0.85').count(), 0)
  await page.getByText('加载失败，点击重试').click()
  await page.getByText('尖：19:00:00-21:00:00').waitFor()

  await page.getByText('确定', { exact: true }).click()
  await page.getByText('EMC电价').waitFor({ state: 'detached' })
})

journey('in "2.0" the bill of a month has the prices of its template', async (app) => {
  const { page } = app

  await app.login('manager')
  await app.open('MonthBill', { stationId: STATION })
  await page.getByText('周期：2026-05-01 ~ 2026-05-31').waitFor()
  const [, bill = ''] = (await page.locator('body').innerText()).split('月度自用')
  const [energy = 0, income = 0] = numbersIn(bill)
  assert.match(bill, /^\s*峰/)

  await app.open('Electrovalence', { stationId: STATION })
  await button(page, '电价模板').click()
  await page.getByText('2026/07').click()
  const sheet = page.getByRole('dialog')
  await sheet.getByText('尖', { exact: true }).first().waitFor()
  await page.getByText('2026/06').click()
  await page.getByText('2026/05').click()
  await sheet.getByText('深谷', { exact: true }).first().waitFor()
  const [, price = 0] = numbersIn(await sheet.innerText()).slice(1)
  assert.ok(Math.abs(price * energy - income) < 0.01, `${energy} kWh at ${price} are ${income}`)
})

journey('an investor estimates how inverters could raise the power factor of a gate', async (app) => {
  const { page, simulator } = app
  const chooseStation = async (name: string) => {
    await button(page, '项目名称').click()
    await page.getByPlaceholder('请输入项目名称').fill(name.slice(0, 2))
    await page.getByText(name).click()
  }
  const chooseMonth = async () => {
    await button(page, '选择月份').click()
    await page.getByText('确定', { exact: true }).click()
  }

  await app.login('investor')
  await app.open('PfImproveCalculate')
  await chooseStation('青岛景澄产业园')
  await button(page, '关口节点 1#关口').click()
  await page.getByText('5#关口').click()

  simulator.faults.add({ path: '/electricity', times: 1, errorMsg: '稍后再试' })
  await chooseMonth()
  await page.getByText('加载失败，点击重试').click()
  await button(page, '选择月份 2026-05').waitFor()
  await button(page, '关口节点 5#关口').waitFor()
  await page.getByText('避免罚款').waitFor()
  await heard('the month of this gate is asked for', () =>
    simulator.requests.some((request) => /1000595.*2026-05/.test(JSON.stringify(request))),
  )

  const count = page.getByRole('textbox', { name: '逆变器数量' })
  await count.fill('1x')
  assert.equal(await count.inputValue(), '1')
  // Without inverters the power factor stays as it was.
  const factors = page.getByText('0.92', { exact: true })
  assert.equal(await factors.count(), 1)
  await count.fill('0')
  await factors.nth(1).waitFor()

  // What was counted at one station says nothing about another.
  await chooseStation('苏州兰汀食品')
  await page.getByText('该电站已参与功率因数调节，不需要测算').waitFor()
  await button(page, '选择月份 请选择').waitFor()
  await page.getByText('改善后功率因数').waitFor({ state: 'detached' })

  await chooseStation('佛山瑞禾医药')
  await button(page, '选择月份').click()
  await page.getByText('当前电站未就绪，无法进行功率因数测算').waitFor()
})
