import assert from 'node:assert/strict'
import { reachable } from '../../steps'
import { type App, journey, personIn } from '../../support'

/** What the platform was sent to calculate with. */
const commits = ({ simulator }: App) => simulator.requests.filter(({ path }) => path.endsWith('/pv/commit'))

journey('a roof is described, calculated, and calculated anew with other figures', async (app) => {
  const { page, simulator } = app
  const visible = (text: string | RegExp) => page.getByText(text, { exact: true }).filter({ visible: true })
  const field = (name: string) => page.getByRole('textbox', { name, exact: true }).filter({ visible: true })
  const start = visible('开始测算')
  const choose = async (row: string, ...options: string[]) => {
    await page
      .getByRole('button', { name: new RegExp(`^${row} `) })
      .filter({ visible: true })
      .click()
    for (const name of options) await page.getByRole('option', { name, exact: true }).click()
  }

  await app.login('owner')
  await app.open('PvCalculationCreateAndEdit')
  await start.click()
  await visible('此项不能为空').nth(5).waitFor()
  assert.equal(await visible('此项不能为空').count(), 6)

  await field('项目名称').fill('常州新厂房')
  await field('屋顶面积').fill('10000')
  await choose('屋顶类型', '彩钢瓦屋面')
  await field('全年用电量').fill('300')
  await choose('电价模式', '折扣电价')
  await choose('地区', '江苏省', '常州市')
  await visible('确定').click()
  await visible('江苏省/常州市').waitFor()
  await field('电价折扣').fill('850')
  await visible('电价折扣不得超过100%').waitFor()
  await start.click()
  assert.equal(commits(app).length, 0, 'nothing is sent while something is wrong')
  await field('电价折扣').fill('85')
  await visible('详细').click()
  assert.equal(await field('年运维成本').inputValue(), '56000')

  // Who looks at the region again keeps the price that he typed.
  await field('工商业日间加权电价').fill('0.7')
  await choose('地区')
  await visible('确定').click()
  assert.equal(await field('工商业日间加权电价').inputValue(), '0.7')

  // The price of the former region is never used for the next one.
  const repair = simulator.faults.add({ path: '/business_price', status: 500 })
  await choose('地区', '广东省', '佛山市')
  await visible('确定').click()
  await visible('此项不能为空').waitFor()
  assert.equal(await field('工商业日间加权电价').inputValue(), '')
  repair()
  await choose('地区', '江苏省', '常州市')
  await visible('确定').click()
  await visible('此项不能为空').waitFor({ state: 'hidden' })

  // It is calculated, though the answer is lost.
  simulator.faults.add({ path: '/pv/commit', times: 1, cut: true, afterWork: true })
  await start.dblclick()
  await visible('修改参数重新测算').waitFor()
  assert.equal(commits(app).length, 1, 'a second press sends nothing')

  // Whoever goes back and calculates anew changes the project that he has just made.
  await page.getByRole('button', { name: '返回', exact: true }).last().click()
  await field('屋顶面积').fill('8000')
  await start.click()
  await visible('1.12').waitFor()

  await visible('修改参数重新测算').click()
  await visible('修改项目测算').waitFor()
  assert.equal(await field('项目名称').isEditable(), false)
  await choose('电价模式', '固定电价')
  await field('固定电价').fill('0.55')
  simulator.faults.add({ path: '/pv/commit', times: 1, errorMsg: '系统繁忙' })
  await start.click()
  await visible('系统繁忙').waitFor()
  assert.equal(await field('固定电价').inputValue(), '0.55')
  await start.click()
  await visible('修改参数重新测算').waitFor()
  await reachable(page)
  await page.getByRole('button', { name: '返回', exact: true }).last().click()
  assert.equal(await field('固定电价').inputValue(), '0.55', 'the way back leads to the latest figures')

  const { world } = simulator
  const stored = world.calculations
    .of(personIn(world, 'owner').id)
    .filter(({ projectName }) => projectName === '常州新厂房')
  assert.equal(stored.length, 1)
  assert.equal(stored[0]?.adcode, '320400')
  assert.equal(stored[0]?.fixedPrice, '0.55')
  assert.equal(stored[0]?.sellingPrice, undefined)
})
