/*
 * Leads from a station with a weak string to the inverter behind it and through the form that sets
 * its strings. Changes are first cancelled, then refused for a missing number, then lost to
 * failing requests, and at last saved. Between these steps the form is compared with what it
 * should have kept, and at the end the simulated world itself is asked which strings are on.
 */
import assert from 'node:assert/strict'
import { WEAK_STRING } from '../../../simulator/world/incidents'
import { heard } from '../../steps'
import { journey } from '../../support'

journey(
  'a station in trouble leads to the weak string; its inverter keeps its strings until others are saved',
  async (app) => {
    const { page, simulator } = app
    const { incidents, strings } = simulator.world
    // The name has to match exactly, as "PV-1" would otherwise also find PV-12.
    const isSwitchOn = (number: number) => page.getByRole('switch', { name: `PV-${number}`, exact: true }).isChecked()

    await app.login('owner')
    const weak = incidents.open().find(({ name }) => name === WEAK_STRING)
    const [inverter] = weak?.devices ?? []
    assert.ok(weak && inverter)
    await app.open('FaultDetail', { stationId: weak.system.station.id })
    await page.getByText(inverter.name, { exact: true }).click()
    await page.getByText('组串详情').click()
    await page.getByText('电流过低：1').waitFor()

    await page.getByRole('button', { name: '配置', exact: true }).click()
    const inputs = page.getByLabel('请输入MPPT数量')
    await inputs.fill('3')
    await page.getByRole('button', { name: '全部关闭' }).click()
    await page.getByText('已接：0').waitFor()
    await page.getByRole('button', { name: '取消' }).click()
    await page.getByText('电流过低：1').waitFor()
    // Opened again after the cancel, the form must have forgotten both changes: 14 strings are
    // connected and the number is 5, not 3.
    await page.getByRole('button', { name: '配置', exact: true }).click()
    await page.getByText('已接：14').waitFor()
    assert.equal(await inputs.inputValue(), '5')

    await inputs.fill('0')
    await page.getByRole('button', { name: '保存' }).click()
    await page.getByText('请先输入MPPT数量').waitFor()
    await inputs.fill('4')
    const repair = simulator.faults.add({ path: '/smart_configurations', code: 'B1', errorMsg: '系统繁忙' })
    await page.getByRole('button', { name: '智能配置' }).click()
    await page.getByText('系统繁忙').waitFor()
    repair()
    // With all strings off first, a switch found on afterwards can only come from the smart
    // configuration.
    await page.getByRole('button', { name: '全部关闭' }).click()
    await page.getByRole('button', { name: '智能配置' }).click()
    await page.getByText('配置成功').waitFor()
    await page.getByText('配置成功').waitFor({ state: 'hidden' })
    assert.ok(await isSwitchOn(12))
    await page.getByRole('switch', { name: 'PV-12' }).click()

    simulator.faults.add({ path: '/series/configurations', code: 'B1', errorMsg: '保存失败', times: 1 })
    const save = async () => {
      await page.getByRole('button', { name: '保存' }).click()
      // The double click must count as one save. The fault is good for one request, so a second
      // one would slip past it.
      await page.getByRole('button', { name: '确定' }).dblclick()
    }
    await save()
    await page.getByText('保存失败').waitFor()
    // The failed save must leave the form as it was, for the next attempt sends it unchanged.
    assert.equal(await isSwitchOn(12), false)
    await save()
    await page.getByText('未接：1').waitFor()
    const connected = () => strings.of(inverter).map((mppt) => mppt.strings.filter(({ isOn }) => isOn).length)
    // Four MPPTs with three strings each make 12; without PV-12 the last keeps two, which gives
    // 3,3,3,2. Of the 14 strings connected before, PV-12 to PV-14 are now off, as the record below
    // has to say.
    await heard('the chosen strings are saved', () => connected().join() === '3,3,3,2')
    await page.getByText('配置记录').click()
    await page.getByText(/由林知远关闭了PV-12 , PV-13 , PV-14$/).waitFor()
  },
)
