import assert from 'node:assert/strict'
import { survivesOutage } from '../../outage'
import { heard, tapBeside } from '../../steps'
import { journey, personIn } from '../../support'

journey('whoever sets the costs of a station sees it paid back, at the head of the list', async (app) => {
  const { page, simulator } = app
  const { world } = simulator
  const card = (name: string) =>
    page
      .getByText(name, { exact: true })
      .locator('xpath=ancestor::*[.//*[text()="展开" or text()="成本未设置无法计算"]][1]')

  const station = world
    .stationsOf(personIn(world, 'owner'))
    .find((one) => !world.costs.of(one) && one.systems.every(({ phase }) => phase === 'InService'))
  assert.ok(station)
  await app.login('owner')
  await app.open('AprTool')
  await page.getByRole('button', { name: '回本进度从高到低' }).click()
  await page.getByRole('radio', { name: '回本进度从低到高' }).click()

  await card(station.name).getByText('设置', { exact: true }).click()
  await page.getByLabel('建站成本').fill('100')
  await page.getByLabel('运维成本').fill('0')
  // A notification opens something else for a while.
  await app.open('SuggestionsPage')
  await page.getByLabel('建站成本').waitFor({ state: 'hidden' })
  await page.goBack()
  const refusal = simulator.faults.add({ path: `/${station.id}/cost`, code: 'B0001', errorMsg: '暂时无法保存' })
  await page.getByRole('button', { name: '确定' }).click()
  await page.getByRole('alert').getByText('暂时无法保存').waitFor()
  assert.equal(await page.getByLabel('建站成本').inputValue(), '100', 'the form keeps what was typed')
  refusal()
  await page.getByRole('button', { name: '确定' }).click()
  await page.getByLabel('建站成本').waitFor({ state: 'hidden' })

  await page.getByRole('button', { name: '回本进度从低到高' }).click()
  await page.getByRole('radio', { name: '回本进度从高到低' }).click()
  await card(station.name).getByLabel('第1名').waitFor()
  await card(station.name).getByText('已回本').waitFor()
  await card(station.name).getByText('展开').click()
  await page.getByText('100.00', { exact: true }).waitFor()
})

journey('an investor calculates what a station yields, and the list knows it', async (app) => {
  const { page, simulator } = app

  await app.login('investor')
  await app.open('AprTool')
  const uncounted = page.getByRole('button', { name: '测算', exact: true })
  await uncounted.first().waitFor()
  const before = await uncounted.count()
  await uncounted.first().click()
  await page.getByRole('button', { name: '开始计算' }).click()
  await page.getByRole('alert').getByText('建站成本必填').waitFor()
  await page.getByLabel('建站成本').fill('1.13万')
  await page.getByRole('button', { name: '开始计算' }).click()
  await page.getByText('换算年利率').waitFor()
  const sent = simulator.requests.findLast(({ path }) => path.endsWith('/cost'))
  assert.equal(Object(sent?.body).constructionAmt, 11_300)
  await tapBeside(page)
  await page.getByText('换算年利率').waitFor({ state: 'hidden' })
  await heard('one less is left', async () => (await uncounted.count()) === before - 1)
  await page.getByRole('button', { name: /^投产/ }).last().click()
  await page.getByRole('button', { name: '开始计算' }).waitFor()
})

for (const account of ['owner', 'investor'] as const)
  journey(`the list of returns of the ${account} keeps its stations without a connection`, async (app) => {
    await app.login(account)
    await survivesOutage(app, 'AprTool', undefined, 300)
  })
