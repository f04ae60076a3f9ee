import assert from 'node:assert/strict'
import { survivesOutage } from '../../outage'
import { heard, search } from '../../steps'
import { journey, personIn } from '../../support'

journey('an investor finds the bills that wait for him, and one less after each that he confirms', async (app) => {
  const { page, simulator } = app
  const { world } = simulator
  const visible = (text: string | RegExp) => page.getByText(text).filter({ visible: true })
  const tile = (name: string) => page.getByRole('checkbox', { name }).filter({ visible: true })
  const cards = page.getByRole('link').filter({ hasText: '系统名称：', visible: true })
  const waiting = world.bills.lately(world.stations).filter(({ stage }) => stage === 'investor').length

  await app.login('owner')
  await visible('电费账单').click()
  await cards.first().waitFor()

  const repair = simulator.faults.add({ path: '/bills/v1/page', errorMsg: '账单正在更新' })
  await tile('待支付').click()
  await visible('加载失败，点击重试').waitFor()
  // No bill stands below a status that is not its own.
  await cards.first().waitFor({ state: 'detached' })
  repair()
  await visible('加载失败，点击重试').click()
  await cards.filter({ hasText: '待支付' }).first().waitFor()

  await page.getByRole('button', { name: '筛选，已选1项' }).click()
  const sheet = page.getByRole('dialog')
  await sheet.getByText('待确认').click()
  await sheet.getByText('资方').click()
  await sheet.getByText('确定', { exact: true }).click()
  await tile(`${waiting} 待确认`).waitFor()
  await cards.filter({ hasText: '资方' }).first().click()
  await visible('确认无误').click()
  await visible('确认无误成功').waitFor()
  await page.goBack()
  await tile(`${waiting - 1} 待确认`).waitFor()
  await heard('as many bills are listed', async () => (await cards.count()) === waiting - 1)
  await survivesOutage(app, 'ElectricityBill')
})

journey('a maintainer looks for the bill of a storage, confirms it and sees who is next', async (app) => {
  const { page, simulator } = app
  const { world } = simulator
  const visible = (text: string | RegExp) => page.getByText(text).filter({ visible: true })
  const cards = page.getByRole('link').filter({ hasText: '系统名称：', visible: true })
  const account = personIn(world, 'care')
  const waiting = world.bills.lately(world.stationsOf(account)).filter(({ stage }) => stage === 'maintainer')
  const bill = waiting.find(({ system }) => system.type === 'Ess_Station')
  assert.ok(bill)

  await app.login('care')
  await app.open('ElectricityBill')
  await page.getByRole('checkbox', { name: `${waiting.length} 待确认` }).click()
  await heard('those that wait for him are listed', async () => (await cards.count()) === waiting.length)
  await page.getByRole('button', { name: '请输入场站名称', exact: true }).click()
  await search(page, bill.system.name)
  // The newest bill comes first.
  await visible(bill.system.name).first().click()
  await visible('放电收益').waitFor()
  await visible(/^储能电表反向无功#1/).waitFor()
  await visible('确认无误').click()
  await visible('确认无误成功').waitFor()
  await visible('确认无误成功').waitFor({ state: 'hidden' })
  await visible('确认无误').click()
  await visible('待资方确认').waitFor()
})
