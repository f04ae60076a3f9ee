import assert from 'node:assert/strict'
import { type BillStage, isPvBill } from '../../../simulator/world/bills'
import { survivesOutage } from '../../outage'
import { heard, leaveAndReturn } from '../../steps'
import { type App, journey } from '../../support'

/** A bill for the sun's electricity that has come so far. */
function billAt({ simulator: { world } }: App, stage: BillStage) {
  const bill = world.bills.lately(world.stations).find((one) => isPvBill(one) && one.stage === stage)
  assert.ok(bill, stage)
  return bill
}

journey('an investor confirms a statement once, and sees for whom it waits then', async (app) => {
  const { page, simulator } = app
  const confirm = page.getByText('确认无误', { exact: true })
  const sent = () => simulator.requests.filter(({ path }) => path.includes('/approval/')).length

  await app.login('owner')
  const { id } = billAt(app, 'investor')
  const repair = simulator.faults.add({ path: `/settlements/v1/${id}`, status: 500 })
  await app.open('AccountBillDetail', { id })
  const retry = page.getByText('加载失败，点击重试')
  await retry.waitFor()
  repair()
  await retry.click()
  await page.getByText('(大写)').waitFor()

  simulator.faults.add({ path: '/approval/', times: 1, errorMsg: '结算单正在更新' })
  await confirm.click()
  await page.getByText('结算单正在更新').waitFor()

  // The platform has the confirmation, yet what became of the statement does not come.
  const lost = simulator.faults.add({ path: `/settlements/v1/${id}`, status: 500 })
  await confirm.click()
  await page.getByText('确认无误成功').waitFor()
  await page.getByText('确认无误成功').waitFor({ state: 'hidden' })
  lost()
  await confirm.click()

  await page.waitForTimeout(500)
  await confirm.click()
  await page.getByText('待用能方确认').waitFor()
  assert.equal(sent(), 2, 'nothing is confirmed twice')

  // Whoever looks at a notification meanwhile comes back to the statement as it is then.
  simulator.faults.add({ path: '/approval/', cut: true, afterWork: true })
  simulator.faults.add({ path: '/approval/', delay: 1000, times: 1 })
  await app.open('AccountBillDetail', { id: billAt(app, 'investor').id })
  await confirm.last().click()
  await app.open('AboutUs')
  await page.getByText('确认无误成功').waitFor()
  await Promise.all([page.waitForResponse(/settlements\/v1\/\d+$/), page.goBack()])
  await page.waitForTimeout(500)
  await confirm.last().click()
  await page.getByText('待用能方确认').waitFor()
})

journey(
  'a statement that has gone back to its maintainer is not confirmed, whether the answer came or was lost',
  async (app) => {
    const { page, simulator } = app
    const confirm = page.getByText('确认无误', { exact: true }).last()
    const refusal = page.getByText('当前无法确认该结算单')

    await app.login('owner')
    for (const loses of [false, true]) {
      const bill = billAt(app, 'investor')
      await app.open('AccountBillDetail', { id: bill.id })
      await page.getByText(bill.system.station.name).last().waitFor()
      simulator.world.bills.recalculate(bill)
      if (loses) {
        simulator.faults.add({ path: '/approval/', status: 502, times: 1 })
        await confirm.click()
        await page.getByText('服务异常，请稍后重试').waitFor()
      }
      await confirm.click()
      await refusal.waitFor()
      assert.equal(await page.getByText('确认无误成功').count(), 0)
      await refusal.waitFor({ state: 'hidden' })
      await confirm.click()
      await page.getByText('待运维确认').waitFor()
      // Once its turn has come, whoever returns to it can go on.
      simulator.world.bills.approve({ ...bill, stage: 'maintainer' })
      await Promise.all([page.waitForResponse(/settlements\/v1\/\d+$/), leaveAndReturn(page)])
      await page.waitForTimeout(500)
      await confirm.click()
      await page.getByText('确认无误成功').waitFor()
      await page.getByText('确认无误成功').waitFor({ state: 'hidden' })
    }
  },
)

journey('nobody confirms an amount that he has not seen', async (app) => {
  const { page, simulator } = app
  const confirm = page.getByText('确认无误', { exact: true })

  await app.login('owner')
  const { id } = billAt(app, 'investor')
  await app.open('AccountBillDetail', { id })
  await confirm.waitFor()
  await page.route(`**/settlements/v1/${id}`, async (route) => {
    const response = await route.fetch()
    const { data, ...answer } = await response.json()
    await route.fulfill({ response, json: { ...answer, data: { ...data, totalAmount: 1234.56 } } })
  })
  await confirm.click()
  await page.getByText('结算单已更新，请核对后再确认').waitFor()
  await page.getByText('1234.56').first().waitFor()
  assert.ok(!simulator.requests.some(({ path }) => path.includes('/approval/')))
  await confirm.click()
  await page.getByText('确认无误成功').waitFor()
  await page.unrouteAll({ behavior: 'ignoreErrors' })
})

journey('an invoice is seen and saved; an expired link never becomes a file', async (app) => {
  const { page } = app
  const files: string[] = []
  page.on('download', (download) => files.push(download.suggestedFilename()))
  const save = page.getByText('下载', { exact: true }).last()

  await app.login('owner')
  const { id, system } = billAt(app, 'unpaid')
  await app.open('AccountBillDetail', { id })
  await page.getByText('查看发票').click()
  await page.getByRole('dialog').getByText('下载').waitFor()

  await page.route('**/files/**', (route) => route.fulfill({ status: 403, body: '链接已失效' }))
  await save.click()
  await page.getByText('下载文件时出现错误。').waitFor()
  await heard('the browser itself reports the failed call', () => app.errors.length > 0)
  app.errors.length = 0
  await page.getByText('确定', { exact: true }).click()
  assert.deepEqual(files, [])
  await page.unroute('**/files/**')
  await save.click()
  await page.getByText(/文件保存至.*发票/).waitFor()
  await page.getByText('取消', { exact: true }).click()

  // Who closes it while it is being saved is told as well.
  await page.route('**/files/**', async (route) => {
    await page.getByRole('dialog').waitFor({ state: 'detached' })
    await route.continue()
  })
  await save.click()
  await page.getByRole('button', { name: '返回' }).last().click()
  await page.getByText(/文件保存至.*发票/).waitFor()
  await page.unroute('**/files/**')

  await save.click()
  await page.getByText(/文件保存至.*结算单/).waitFor()
  await heard('all files have come', () => files.length === 3)
  assert.deepEqual(files, [`发票${id}.pdf`, `发票${id}.pdf`, `${system.name}2026-05结算单.pdf`])
})

journey('in "2.0" an owner reads what companies owe and what they have paid', async (app) => {
  const { page, simulator } = app
  const visible = (text: string | RegExp) => page.getByText(text).filter({ visible: true })
  const lastQuery = () => simulator.requests.filter(({ path }) => path.endsWith('/bills/page')).at(-1)

  await app.login('manager')
  await page.getByRole('button', { name: '应用', exact: true }).click()
  await visible('光伏账单').click()
  await visible('未支付').first().waitFor()

  await page.getByRole('tab', { name: '逾期' }).click()
  await visible(/滞纳金/)
    .first()
    .waitFor()
  await page.getByRole('button', { name: '筛选' }).click()
  await page.getByRole('checkbox').first().click()
  await page.getByText('确定', { exact: true }).click()
  await heard('one company is asked for', () => JSON.stringify(lastQuery()).includes('userTenantIds'))
  await page.getByRole('tab', { name: '当前' }).click()
  await page.getByRole('button', { name: '筛选' }).click()
  await page.getByRole('checkbox', { checked: true }).waitFor()
  await page.getByText('重置', { exact: true }).click()
  await page.getByRole('tab', { name: '逾期' }).click()
  await visible(/滞纳金/)
    .first()
    .click()
  await visible('账单明细').waitFor()
  await visible(/^¥ \d+\.\d\d$/).waitFor()
  await page.goBack()

  await visible('历史账单').click()
  await visible(/^共计[1-9]\d*单$/).waitFor()
  await visible('已支付').first().waitFor()
  await survivesOutage(app, 'AccountBill')
})
