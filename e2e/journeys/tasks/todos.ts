import assert from 'node:assert/strict'
import { search } from '../../steps'
import { journey, personIn } from '../../support'

journey('a todo leads to its details and to a new task; a linked company can be asked to do it', async (app) => {
  const { page, simulator } = app
  const button = (name: string | RegExp) => page.getByRole('button', { name })
  const pick = async (field: RegExp, name: string) => {
    await button(field).click()
    await search(page, name)
    await button(name).last().click()
  }

  await app.login('owner')
  await app.open('TodoCenter')
  const card = page.getByRole('link', { name: /待办.*发起人/ }).first()
  await card.click()
  await page.getByText('发起人图片预览：').waitFor()
  await button('返回').last().click()

  await page.getByText('运维商管理').click()
  await page.getByText('运维负责人：').waitFor()
  await button('关联客户').click()
  await button('提交').click()
  await page.getByText('请选择运维公司和运维负责人').waitFor()
  await pick(/^运维公司/, '晨光运维服务有限公司')
  await pick(/^运维负责人/, '唐运来')
  // It is linked, though the answer is lost.
  simulator.faults.add({ path: 'POST /api/varn-tavio-app/v1/epcs/tenants', cut: true, afterWork: true, times: 1 })
  await button('提交').click()
  await page.getByText('新建任务').waitFor()
  const account = personIn(simulator.world, 'owner')
  assert.equal(simulator.world.companies.linksOf(account)[0]?.company.name, '晨光运维服务有限公司')
})
