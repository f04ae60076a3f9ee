import assert from 'node:assert/strict'
import type { PageQuery } from '@/services/endpoints/paging'
import { survivesOutage } from '../../outage'
import { heard } from '../../steps'
import { type App, journey, personIn } from '../../support'

/** What the last request of a list asked for, by column. */
function askedFor({ simulator }: App, path: string) {
  const query = simulator.requests.findLast((request) => request.path.endsWith(path))?.body as PageQuery | undefined
  return JSON.stringify(Object.fromEntries(query?.queryConditions?.map((one) => [one.column, one.matchValue]) ?? []))
}

journey('a repair is found among those that are done, its assessment unfolded, and all of it read', async (app) => {
  const { page, simulator } = app
  const button = (name: string | RegExp) => page.getByRole('button', { name })
  const asked = () => askedFor(app, '/maintain_task/page')
  const retry = page.getByText('加载失败，点击重试')
  const failOnce = (path: string) => simulator.faults.add({ path, code: 'B0001', errorMsg: '系统繁忙', times: 1 })

  await app.login('owner')
  await app.open('OmTasks', { taskStatus: [10, 30] })
  await page.getByText('计划完成时间：').first().waitFor()
  assert.equal(asked(), '{"taskStatus":[10,30]}')
  await button('筛选').click()
  await page.getByRole('checkbox', { name: '逾期未接收' }).click()
  await button('确定').click()
  await heard('only late ones are asked for', () => asked() === '{"taskStatus":[10]}')
  await button(/^\d+\s*已完成/).click()
  await heard('the filter is gone', () => asked() === '{"taskStatus":[50]}')
  await page.getByText('处理时长：').first().waitFor()

  failOnce('/fault_fix/access')
  await button('检修评估').first().click()
  await retry.waitFor()
  assert.equal(await page.getByText('成功完成了').count(), 0, 'nothing is said of a repair that nobody knows')
  await retry.click()
  await page.getByText('成功完成了').first().waitFor()
  await button('展开').first().click()
  await page.getByText('功率曲线').waitFor()
  await page.getByText('完成任务', { exact: true }).waitFor()

  await page.goBack()
  failOnce('/maintain_task/7')
  await page
    .getByRole('link', { name: /^故障检修/ })
    .first()
    .click()
  await retry.click()
  await page.getByText('处理人备注：').waitFor()
  await button('查看图片1').first().waitFor()
  await survivesOutage(app, 'OmTasks')
})

journey('whoever opens a task far down the list returns to his place in rows that are loaded anew', async (app) => {
  const { page, simulator } = app
  const tasks = page.getByRole('link').filter({ hasText: '计划完成时间：', visible: true })
  const pages = () => simulator.requests.filter(({ path }) => path.endsWith('/maintain_task/page')).length

  await app.login('owner')
  await app.open('OmTasks')
  await tasks.first().hover()
  await heard('further tasks have come', async () => {
    await page.mouse.wheel(0, 9000)
    return (await tasks.count()) > 12
  })
  const task = tasks.nth(12)
  await task.scrollIntoViewIfNeeded()
  const place = await task.boundingBox()
  const asked = pages()
  await task.click()
  await page.getByRole('button', { name: '返回' }).last().click()
  await heard('they are asked for once more', () => pages() > asked)
  await page.waitForTimeout(500)
  assert.deepEqual(await task.boundingBox(), place)
  assert.equal(pages(), asked + 1)
})

journey('in "2.0" the notice of a task opens it: to be worked on, or to be read once it is done', async (app) => {
  const { page, simulator } = app
  const { world } = simulator
  const notices = page.getByRole('link', { name: /发送时间/ })
  const account = personIn(world, 'partner')
  const open = world.notices.of(account, world.stationsOf(account), 'todo').find(({ about }) => about.status < 50)

  await app.login('partner')
  await app.open('MsTodoList')
  simulator.faults.add({
    path: `/maintain_task/${open?.about.id}`,
    code: 'A0404',
    errorMsg: '任务不存在或已删除',
    times: 1,
  })
  await notices.first().click()
  await page.getByText('任务不存在或已删除').waitFor()
  await notices.first().click()
  await page.getByLabel('发起人备注').waitFor()

  await page.goBack()
  await page.getByRole('tab', { name: '已办' }).click()
  await heard('those that are done are asked for', () => askedFor(app, '/notification/page').includes('"solved":true'))
  await notices.first().click()
  await page.getByText('任务详情').waitFor()
  await page.getByText('完成时间：').waitFor()
  await survivesOutage(app, 'MsTodoList')
})
