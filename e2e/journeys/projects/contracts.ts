import assert from 'node:assert/strict'
import { test } from 'node:test'
import { search } from '../../steps'
import { openApp } from '../../support'

test('a partner writes a contract for a company that nobody knew, changes it and deletes it', async () => {
  const app = await openApp()
  const { page, simulator } = app
  const { contracts, people } = simulator.world
  const button = (name: string | RegExp) => page.getByRole('button', { name, exact: true })
  const field = (name: string) => page.getByRole('textbox', { name, exact: true })
  const inWindow = (text: string) => page.getByRole('dialog').getByText(text, { exact: true })
  // A window that has closed is still there for a moment, with a button of that name.
  const confirm = page.locator('#root').getByRole('button', { name: '确定', exact: true })
  const newest = () => contracts.of([])[0]
  const saves = () => simulator.requests.filter(({ method, path }) => method !== 'GET' && /v3\/contracts/.test(path))
  try {
    await app.login('partner')
    await app.open('ContractManager')
    await button('新增项目').click()
    await field('合同编号').fill('XN20260616001')
    await button(/^合同日期/).click()
    await inWindow('确定').click()
    await field('场站名称').fill('宁波新禾分布式光伏')
    await field('场站简称').fill('新禾智慧光伏')

    await button(/^场站元素/).click()
    await page.getByRole('checkbox', { name: '光伏' }).click()
    await inWindow('确定').click()
    await button('场站元素 光伏').click()
    await page.getByRole('checkbox', { name: '储能' }).click()
    await button('关闭').click()
    await button('场站元素 光伏').waitFor()

    await button(/^资产所有方/).click()
    await search(page, '新禾食品')
    await button('新增资产所有方').click()
    await field('公司名称').fill('新禾食品有限公司')
    await confirm.click()
    await page.getByText('请输入代表姓名', { exact: true }).waitFor()
    await field('代表姓名').fill('何新')
    await field('用户名').fill('hexin')
    await field('手机号').fill('13700000001')
    await field('邮箱').fill('hexin@xinhe.example')
    await field('初始密码').fill('tavio2026')
    // The company is there, yet neither the answer nor the search for it comes back: what is corrected then is lost.
    simulator.faults.add({ path: '/tenants', cut: true, afterWork: true, times: 1 })
    const findAgain = simulator.faults.add({ path: 'tenant/alternatives', errorMsg: '系统繁忙' })
    await confirm.dblclick()
    await page.getByText('未收到平台答复，可能已提交成功').waitFor()
    findAgain()
    await field('手机号').fill('13700000002')
    await confirm.click()
    await page.getByText('再次提交').click()
    await page.getByText('上次提交的公司已新增，本次修改未生效').waitFor()
    await button('资产所有方 新禾食品有限公司').waitFor()
    assert.equal(people.byPhone('13700000001')?.company, '新禾食品有限公司')

    await button(/^EPC/).click()
    await search(page, '筑光')
    await page.getByRole('button', { name: '筑光工程有限公司' }).click()
    const refused = { json: { status: '0', infocode: '10003' } }
    await page.route('**/place/text*', (route) => route.fulfill(refused), { times: 1 })
    await button(/^场站地址/).click()
    await page.getByText('暂无数据').waitFor()
    await page.route('**/config/district*', (route) => route.fulfill(refused), { times: 1 })
    await button('城市 苏州市').click()
    await page.getByText('加载失败，点击重试').click()
    await search(page, '宁波')
    await page.getByRole('button', { name: '宁波市' }).click()
    await button('城市 宁波市').waitFor()
    await search(page, '慈溪')
    await button(/^慈溪市科技园/).click()
    await button('场站地址 浙江省宁波市慈溪市创新路18号').waitFor()
    await button(/^系统电价类型/).click()
    await page.getByRole('button', { name: '工商业两部制 35千伏' }).click()
    await button('系统电价类型 工商业两部制 35千伏').waitFor()

    await page.getByRole('switch', { name: '是否是金融贷款模式' }).click()
    await button(/^授信银行/).click()
    await page.getByRole('option', { name: '江南惠农银行' }).click()
    await button(/^售电类型/).click()
    await page.getByRole('option', { name: '全部自用' }).click()
    await button(/^投资类型/).click()
    await page.getByRole('option', { name: '业主自投' }).click()
    await button(/^投产时间/).click()
    await inWindow('确定').click()
    await field('屋顶材质').fill('彩钢瓦')
    await field('并网等级').fill('10kV')
    await confirm.click()
    await page.getByText('请输入装机容量(kW)', { exact: true }).last().waitFor()
    await field('装机容量(kW)').fill('2.01')
    await confirm.click()
    await page.getByText('请选择授信项目').last().waitFor()
    await button(/^授信项目/).click()
    await page.getByRole('option').first().click()
    assert.equal(saves().length, 0)

    simulator.faults.add({ path: 'v3/contracts', code: 'B0001', errorMsg: '系统繁忙', times: 1 })
    await confirm.click()
    await page.getByText('系统繁忙').waitFor()
    await confirm.dblclick()
    await page.getByText('项目录入成功').waitFor()
    assert.equal(saves().length, 2, 'the failure and one contract')
    const { stationInfo, code, financeBankId } = newest() ?? {}
    assert.deepEqual([code, financeBankId], ['XN20260616001', '1'])
    const capacity = stationInfo?.attributes.find(({ attributeCode }) => attributeCode === 'FinishedPowerCapacity')
    assert.equal(capacity?.attributeValue, '2010')

    await page.getByRole('link', { name: /新禾智慧光伏/ }).click()
    await page.getByText('项目详情').waitFor()
    // Meanwhile a colleague writes down another roof.
    const opened = newest() ?? assert.fail()
    const roof = { attributeCode: 'RoofMaterial', attributeValue: '混凝土' }
    const others = opened.stationInfo.attributes.filter(({ attributeCode }) => attributeCode !== 'RoofMaterial')
    const changed = { ...opened, stationInfo: { ...opened.stationInfo, attributes: [...others, roof] } }
    contracts.save(changed, opened)
    simulator.faults.add({ path: 'v3/contracts', errorMsg: '系统繁忙', times: 1 })
    await button('修改').click()
    await page.getByText('系统繁忙').waitFor()
    await page.getByText('彩钢瓦').waitFor()
    await button('修改').dblclick()
    await field('场站简称').fill('新禾光伏')
    assert.equal(await field('屋顶材质').inputValue(), '混凝土')
    await button('保存').click()
    await page.getByText('项目修改成功').waitFor()
    await page.getByRole('link', { name: /新禾光伏/ }).waitFor()

    await button('请输入电站名称').click()
    await search(page, '新禾')
    await page
      .getByRole('link', { name: /新禾光伏/ })
      .last()
      .waitFor()
    await button('删除').last().focus()
    await button('删除').last().click()
    await page.getByText('确定删除该合同?').waitFor()
    simulator.faults.add({ path: `/contracts/${newest()?.id}`, errorMsg: '该合同正在审批', times: 1 })
    await inWindow('确定').click()
    await page.getByText('该合同正在审批').waitFor()
    await button('删除').last().click()
    await page.getByText('确定删除该合同?').waitFor()
    // It is deleted, though the answer is lost.
    simulator.faults.add({ path: `/contracts/${newest()?.id}`, cut: true, afterWork: true })
    await inWindow('确定').click()
    await page
      .getByRole('link', { name: /新禾光伏/ })
      .last()
      .waitFor({ state: 'detached' })
    await page.getByText('取消', { exact: true }).click()
    await button('新增项目').waitFor()
    await page.getByRole('link', { name: /新禾光伏/ }).waitFor({ state: 'detached' })
    assert.notEqual(newest()?.code, 'XN20260616001')
    assert.deepEqual(
      app.errors.filter((error) => !error.includes('ERR_INCOMPLETE')),
      [],
    )
  } finally {
    await app.close()
  }
})
