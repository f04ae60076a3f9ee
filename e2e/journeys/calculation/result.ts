/*
 * Two journeys go through PV calculations in a real page against the simulator. The first searches
 * for an old calculation, survives a failed load of its result, reads the chart and the details,
 * then changes the roof area and calculates again. The second leaves a half-filled form to look
 * into the history and goes back screen by screen to see that the input is still there. The
 * simulator's request log tells a list that was loaded again from one that was merely kept.
 */
import assert from 'node:assert/strict'
import { chartIn, heard, reachable, search } from '../../steps'
import { journey } from '../../support'

journey('a user finds a calculation again and reads what it came to, and from what', async (app) => {
  const { page, simulator } = app
  // Screens further down the stack may still be in the page, so hidden matches are dropped; two
  // matches would make a click or waitFor fail in strict mode.
  const visible = (text: string | RegExp) => page.getByText(text, { exact: true }).filter({ visible: true })
  const back = page.getByRole('button', { name: '返回', exact: true }).last()
  // Counts from the start of the journey, so the checks compare totals: 2 after the search, 3
  // after the return to the list.
  const pages = () => simulator.requests.filter(({ path }) => path.endsWith('/pv/page')).length

  await app.login('owner')
  await app.open('PvCalculationList')
  await visible('苏州锦溪厂房屋顶').waitFor()
  // The term ends in a space, and the project must be found all the same.
  await search(page, '宁波 ')
  await visible('苏州锦溪厂房屋顶').waitFor({ state: 'hidden' })
  assert.equal(pages(), 2, 'one question for the list, one for the search')

  const repair = simulator.faults.add({ path: '/result', status: 500 })
  await visible('宁波越明冷链中心').click()
  const retry = visible('加载失败，点击重试')
  await retry.waitFor()
  assert.ok(await page.getByRole('button', { name: '修改参数重新测算' }).isDisabled(), 'nobody knows of what')
  repair()
  await retry.click()
  await visible('680.00').waitFor()

  await visible('年发电量与收益').click()
  await visible('25年税前发电收益总额：').waitFor()
  const chart = chartIn(page)
  await chart.locator('canvas').click()
  await chart.getByText('年发电量:').waitFor()

  await visible('宁波越明冷链中心').click()
  await visible('浙江省宁波市').waitFor()
  await visible('详细').click()
  await visible('年运维成本：').waitFor()
  await back.click()
  await visible('25年总发电量：').waitFor()

  // Changed, a calculation keeps its id.
  await visible('修改参数重新测算').click()
  const roof = page.getByPlaceholder('请输入屋顶面积').filter({ visible: true })
  await roof.waitFor()
  assert.equal(await roof.inputValue(), '6800')
  // The figure shown is a tenth of the roof area: 6800 gave the 680.00 above, 5000 must give
  // 500.00.
  await roof.fill('5000')
  await visible('开始测算').click()
  await visible('500.00').waitFor()
  await visible('25年总发电量：').waitFor()

  await back.click()
  await visible('苏州锦溪厂房屋顶').waitFor()
  assert.equal(await page.getByPlaceholder('请输入历史项目名称').inputValue(), '')
  // The list can be visible before its request is logged, hence a wait and not a plain assertion.
  await heard('the list is loaded anew', () => pages() === 3)
})

journey('a look at what was calculated before loses nothing that is half written', async (app) => {
  const { page } = app
  const visible = (text: string) => page.getByText(text, { exact: true }).filter({ visible: true })
  const field = (name: string) => page.getByRole('textbox', { name, exact: true }).filter({ visible: true })
  const back = async () => {
    await reachable(page)
    await page.getByRole('button', { name: '返回', exact: true }).last().click()
  }

  await app.login('investor')
  await app.open('PvCalculationCreateAndEdit')
  await field('项目名称').fill('常州新厂房')
  await visible('查看历史').click()
  await visible('宁波越明冷链中心').click()
  // The double click must open one form only. A second one would add a step to the way back that
  // is walked below.
  await visible('修改参数重新测算').dblclick()
  await field('屋顶面积').fill('5000')
  await visible('查看历史').click()
  await visible('宁波越明冷链中心').waitFor()
  await back()
  await visible('修改项目测算').waitFor()
  assert.equal(await field('屋顶面积').inputValue(), '5000')

  // The way back from the new result leads past its form.
  await visible('开始测算').click()
  await visible('500.00').waitFor()
  await back()
  await visible('项目列表').waitFor()
  await back()
  await visible('新建项目测算').waitFor()
  assert.equal(await field('项目名称').inputValue(), '常州新厂房')
})
