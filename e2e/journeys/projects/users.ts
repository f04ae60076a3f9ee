/*
 * Drives the form for adding a user through its steps (phone, names, company, confirmation)
 * against a simulated platform. The first journey picks the company from a search; the second
 * finds it filled in and fixed. Both plant faults in the simulator, then compare what the screen
 * says with the people in its world. Each round builds on the one before, because names and
 * numbers already used decide what is refused later.
 */
import assert from 'node:assert/strict'
import type { Page } from 'playwright-core'
import { journey } from '../../support'

/**
 * Playwright looks a locator up anew at each use, so one set serves every pass through the steps.
 * The exact name in press keeps a longer button label from matching.
 */
const wizard = (page: Page) => ({
  press: (name: string) => page.getByRole('button', { name, exact: true }).click(),
  canGoOn: () => page.getByRole('button', { name: '下一步' }).isEnabled(),
  phone: page.getByPlaceholder('请输入11位的手机号码'),
  name: page.getByPlaceholder('中文名'),
  username: page.getByPlaceholder('姓名拼音'),
  tenant: page.getByPlaceholder('请输入用户所属租户的名称'),
})

journey('whoever runs the platform adds users to a company that he chooses', async (app) => {
  const { page, simulator } = app
  const { press, canGoOn, phone, name, username, tenant } = wizard(page)
  const { people } = simulator.world
  // Counts at the moment of the call, so it can show that a number refused by the form itself sent
  // no request.
  const checks = () => simulator.requests.filter(({ path }) => path.endsWith('exist/user_info')).length

  await app.login('owner')
  await page.getByText('更多应用').click()
  await page.getByText('新增用户').click()
  await phone.fill('12700000001')
  await press('下一步')
  await page.getByText('请输入正确格式的手机号！').waitFor()
  assert.equal(checks(), 0)
  await phone.fill('13800000001')
  await press('下一步')
  await page.getByText('该手机号已注册').waitFor()
  await phone.fill('13700000001')
  await press('下一步')
  await name.fill('何新')
  await username.fill('hexin')
  await press('下一步')

  await tenant.fill('有限公司')
  // A string name matches as a part, so this finds each button whose label contains 有限公司.
  const hits = page.getByRole('button', { name: '有限公司' })
  await hits.nth(9).waitFor()
  // Scrolling to the tenth hit makes the list load on; index 19 exists once twenty hits are there.
  // Attached is enough, since the twentieth may lie out of view.
  await hits.nth(9).scrollIntoViewIfNeeded()
  await hits.nth(19).waitFor({ state: 'attached' })
  await tenant.fill('锦溪 ')
  await page.getByRole('button', { name: '无锡锦溪精密制造有限公司' }).click()
  assert.ok(await canGoOn())
  // Typing again drops the company chosen before, so the step stays closed until a hit is clicked.
  await tenant.fill('绿桥')
  assert.ok(!(await canGoOn()), 'a text is no choice')
  await page.getByRole('button', { name: '绿桥融资租赁有限公司' }).click()
  // The second click falls on the same spot after the step may have changed. It must not confirm,
  // hence the look into the world two lines on.
  await page.getByRole('button', { name: '下一步' }).dblclick({ delay: 100 })
  await page.getByRole('button', { name: '确定', exact: true }).waitFor()
  assert.ok(!people.byPhone('13700000001'), 'nobody is added before he was looked at')

  // The fault is spent after one request, so the second 确定 goes through without lifting it.
  simulator.faults.add({ path: 'user_tenant/user', code: 'B0001', errorMsg: '系统繁忙', times: 1 })
  await press('确定')
  await page.getByText('系统繁忙').waitFor()
  await press('我知道了')
  await press('确定')
  await page.getByText('用户新增成功').waitFor()
  const added = people.byPhone('13700000001')
  assert.deepEqual([added?.name, added?.username, added?.company], ['何新', 'hexin', '绿桥融资租赁有限公司'])

  await press('继续新增')
  await phone.fill('13700000002')
  await press('下一步')
  await name.fill('何欣')
  // The first round took hexin, so the same name is refused here and hexinxin passes.
  await username.fill('hexin')
  await press('下一步')
  await page.getByText('该用户名已存在').waitFor()
  await username.fill('hexinxin')
  await press('下一步')
  await tenant.waitFor()
  assert.equal(await tenant.inputValue(), '绿桥融资租赁有限公司')
  await press('下一步')
  await press('确定')
  await press('我知道了')
  await page.getByText('资产报告').waitFor()
  assert.ok(people.byPhone('13700000002'))
})

journey('anybody else adds users to his own company', async (app) => {
  const { page, simulator } = app
  const { press, phone, name, username, tenant } = wizard(page)

  await app.login('partner')
  await page.getByRole('button', { name: '应用', exact: true }).click()
  await page.getByText('新增用户').click()
  // Without times the fault stays until repair() is called. It has to stand before the company
  // step opens, because that is where the company is loaded.
  const repair = simulator.faults.add({ path: 'user_tenant/tenant', code: 'B0001', errorMsg: '系统繁忙' })
  await phone.fill('13700000001')
  await press('下一步')
  await name.fill('何新')
  await username.fill('hexin')
  await press('下一步')
  await page.getByText('加载失败，点击重试').waitFor()
  repair()
  await page.getByText('加载失败，点击重试').click()
  await tenant.waitFor()
  assert.equal(await tenant.inputValue(), '筑光工程有限公司')
  assert.ok(!(await tenant.isEditable()))
  await press('下一步')

  // He is added, yet neither the answer nor the look whether he is there comes back.
  simulator.faults.add({ path: 'user_tenant/user', cut: true, afterWork: true, times: 1 })
  // The phone step asks this same path, so findAgain() has to run before the number is entered
  // again below.
  const findAgain = simulator.faults.add({ path: 'exist/user_info', errorMsg: '系统繁忙' })
  await press('确定')
  await page.getByText('未收到平台答复，可能已提交成功').waitFor()
  findAgain()
  // Three steps back from the confirmation; the names tell which step each press arrives at.
  for (const _step of ['tenant', 'name', 'phone']) await press('上一步')
  await phone.fill('13700000002')
  await press('下一步')
  await username.fill('hexinxin')
  await press('下一步')
  await press('下一步')
  await press('确定')
  // The first submission did its work although its answer was lost. Sending the changed entries
  // must therefore report that user and add no second one: 13700000001 exists, 13700000002 does
  // not.
  await page.getByText('再次提交').click()
  await page.getByText('上次提交的用户已新增，本次修改未生效').waitFor()
  assert.ok(simulator.world.people.byPhone('13700000001'))
  assert.ok(!simulator.world.people.byPhone('13700000002'), 'nobody is there twice')

  await press('继续新增')
  await phone.fill('13700000003')
  await press('下一步')
  await name.fill('何欣')
  // hexinxin is still free, because the changed submission took no effect.
  await username.fill('hexinxin')
  await press('下一步')
  await press('下一步')
  await page.getByRole('button', { name: '确定', exact: true }).waitFor()
  // The connection breaks, and a colleague has given the number to somebody else.
  const { companies } = simulator.world
  // Runs after the phone step has accepted the number, so the clash can show up at the submission
  // alone. assert.fail() returns never, which leaves the company's type without undefined.
  companies.addUser(companies.all[0] ?? assert.fail(), { name: '何辛', username: 'hexinmax', phone: '13700000003' })
  const reconnect = simulator.faults.add({ path: 'user_tenant/user', cut: true })
  await press('确定')
  await page.getByText('未收到平台答复，可能已提交成功').waitFor()
  reconnect()
  // With the connection back, the repeated submission meets the colleague's entry and has to end
  // in a plain refusal instead of the message about an unknown outcome.
  await press('确定')
  await page.getByText('再次提交').click()
  await page.getByText('操作失败').waitFor()
  await page.getByText('该手机号已注册').waitFor()
  await press('我知道了')
  await page.getByText('资产台账').waitFor()
})
