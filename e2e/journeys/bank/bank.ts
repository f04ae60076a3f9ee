import assert from 'node:assert/strict'
import { heard } from '../../steps'
import { type App, journey, personIn } from '../../support'

/** The figures on the bank's home for the projects that wait for it: all, then each state. */
const countWaiting = ({ page }: App, all: number, toDo: number, underReview: number, passed: number) =>
  page
    .getByRole('link')
    .filter({ hasText: `待授信${all}${toDo}待处理${underReview}审核中${passed}审核通过` })
    .waitFor()

/** How often the platform was told to decide something. */
const decisions = ({ simulator }: App) =>
  simulator.requests.flatMap(({ path }) => path.match(/\/(approve|approve\/quota|reject)$/)?.[1] ?? [])

journey('a bank reviews a project and grants a quota, and its home counts it at once', async (app) => {
  const { page, simulator } = app
  const visible = (text: string | RegExp) => page.getByText(text, { exact: true }).filter({ visible: true })
  const back = page.getByRole('button', { name: '返回', exact: true }).last()
  const retry = visible('加载失败，点击重试')

  await app.login('bank')
  await countWaiting(app, 9, 4, 3, 2)
  const repair = simulator.faults.add({ path: '/period/params', status: 500 })
  await page.getByRole('link', { name: /^待授信/ }).click()
  await visible('东莞晴川食品').click()
  await retry.waitFor()
  await visible('下一步').click()
  await visible('通过并进行额度批复').click({ force: true })
  repair()
  await retry.click()
  await visible('预估项目造价').waitFor()
  assert.deepEqual(decisions(app), [], 'nothing is approved on figures that did not come')

  await visible('通过并进行额度批复').dblclick()
  await visible('请输入贷款批复额度').waitFor()
  await visible('返回资料审核').click()
  await visible('营业执照').waitFor()
  await visible('下一步').click()
  await visible('通过并进行额度批复').click()

  const amount = page.getByRole('textbox', { name: '请输入金额' })
  const type = async (text: string) => {
    await page.getByRole('button', { name: '请输入金额' }).click()
    await amount.fill(text)
    await visible('确定').last().click()
    await amount.waitFor({ state: 'hidden' })
  }
  await type('1,000')
  assert.ok(await page.getByRole('button', { name: '确定' }).isDisabled(), 'no other amount is sent than was seen')
  await type('1234567')
  await visible('1,234,567.00').waitFor()
  await visible('确定').click()
  await visible('您批复的额度为：').waitFor()
  simulator.faults.add({ path: '/approve/quota', times: 1, errorMsg: '系统繁忙' })
  await visible('确定').last().click()
  await visible('系统繁忙').waitFor()
  await visible('系统繁忙').waitFor({ state: 'hidden' })
  // The quota is granted, yet neither that nor the list arrives.
  simulator.faults.add({ path: '/approve/quota', cut: true, afterWork: true })
  const findAgain = simulator.faults.add({ path: '/overview/approve/', status: 500 })
  await visible('确定').last().click()
  await visible('网络不给力，请稍后重试…').waitFor()
  findAgain()
  await visible('确定').last().click()
  await visible('额度批复 批复123.4567万').waitFor()
  assert.deepEqual(decisions(app), ['approve', 'approve', 'approve/quota', 'approve/quota'])

  await back.click()
  await page.getByRole('link', { name: /东莞晴川食品.*审核通过/s }).waitFor()
  await back.click()
  await countWaiting(app, 9, 3, 3, 3)
})

journey('what a colleague has decided is not taken for one’s own', async (app) => {
  const { page, simulator } = app
  const visible = (text: string | RegExp) => page.getByText(text, { exact: true }).filter({ visible: true })

  await app.login('bank')
  const { world } = simulator
  const account = personIn(world, 'bank')
  for (const loses of [false, true]) {
    const loan = world.loansOf(account).find(({ stage }) => stage === 'reviewing')
    assert.ok(loan)
    await app.open('BankProjectList')
    await visible(loan.station.name).click()
    await page.getByRole('button', { name: '请输入金额' }).click()
    await page.getByRole('textbox', { name: '请输入金额' }).fill('8000000')
    await visible('确定').last().click()
    await page.getByRole('textbox', { name: '请输入金额' }).waitFor({ state: 'hidden' })
    await visible('确定').click()
    await visible('您批复的额度为：').waitFor()
    world.loans.grant(loan, 1_000_000)
    if (loses) {
      simulator.faults.add({ path: '/approve/quota', status: 502, times: 1 })
      await visible('确定').last().click()
      await visible('服务异常，请稍后重试').waitFor()
    }
    await visible('确定').last().click()
    await visible('该项目不在额度批复阶段').waitFor()
    await visible('您批复的额度为：').waitFor()
    await page.getByRole('button', { name: '关闭' }).click()
    await page.getByRole('button', { name: '返回', exact: true }).last().click()
    await page.getByRole('link', { name: new RegExp(`${loan.station.name}.*审核通过`, 's') }).click()
    await visible('额度批复 批复100万').waitFor()
    await page.getByRole('button', { name: '返回', exact: true }).last().click()
  }

  const loan = world.loansOf(account).find(({ stage }) => stage === 'todo') ?? assert.fail()
  const [roof = assert.fail()] = loan.station.systems
  await visible(loan.station.name).click()
  await visible('营业执照').waitFor()
  roof.capacity = 777
  await visible('下一步').click()
  await visible('777.00').waitFor()
  const refuse = async () => {
    await visible('拒绝').click()
    await visible('企业资质不符合要求').click()
    await visible('确定').click()
  }
  simulator.faults.add({ path: '/reject', status: 502, times: 1 })
  await refuse()
  await visible('服务异常，请稍后重试').waitFor()
  world.loans.reject(loan, '其他原因')
  await refuse()
  await visible('该项目已按“其他原因”拒绝，本次选择未生效').waitFor()
})

journey(
  'a bank refuses a project for a reason that it has seen; its lists lead to what became of the others',
  async (app) => {
    const { page, simulator } = app
    const visible = (text: string | RegExp) => page.getByText(text, { exact: true }).filter({ visible: true })
    const back = page.getByRole('button', { name: '返回', exact: true }).last()

    await app.login('bank')
    const repair = simulator.faults.add({ path: '/reject_reasons', status: 500 })
    await app.open('BankProjectList')
    await visible('苏州星野产业园').click()
    await visible('返回资料审核').click()
    await visible('营业执照').waitFor()
    await visible('拒绝').click()
    const retry = page.getByRole('dialog').getByText('加载失败，点击重试')
    await retry.waitFor()
    repair()
    await retry.click()
    await visible('企业资质不符合要求').click()
    simulator.faults.add({ path: '/reject', cut: true, afterWork: true })
    await visible('确定').click()
    await visible('待授信项目 8').waitFor()

    await page.getByRole('tab', { name: '终止' }).click()
    await visible('终止项目 3').waitFor()
    await page.getByText('企业资质不符合要求').waitFor()

    await page.getByRole('tab', { name: '建设' }).click()
    await visible('南通鸿屿机械').click()
    await visible('- 设备采购').waitFor()
    await visible('设备信息').click()
    await visible('逆变器').waitFor()
    await page.getByRole('tab', { name: '审核' }).last().click()
    await page.getByRole('button', { name: '查看销售合同' }).click()
    await page.locator('canvas').first().waitFor()
    await page.getByRole('button', { name: '关闭' }).click()
    await page.getByRole('tab', { name: '投产' }).click()
    await back.click()
    await visible('并网项目 15').waitFor()

    const rows = visible('发电收益/融资金额：')
    await page.mouse.move(187, 500)
    await heard('all have come', async () => {
      await page.mouse.wheel(0, 9000)
      return (await rows.count()) > 12
    })
    await rows.last().click()
    await back.click()
    await heard('the list begins anew', async () => ((await rows.first().boundingBox())?.y ?? 0) > 100)
  },
)
