/*
 * Relieves alarms singly and in batches, and compares the pages with the simulator's own world.
 * That world is both the source of what to expect and a means to end alarms behind the page's
 * back. Faults refuse, cut or delay answers at chosen moments, so the order of fault, choice and
 * confirmation matters in each journey. The last journey turns an alarm into a task and checks
 * what the editor is given.
 */
import assert from 'node:assert/strict'
import { followRequests, heard } from '../../steps'
import { type Account, type App, journey, personIn } from '../../support'

/**
 * The account is looked up once, but the returned function reads the world anew at each call.
 * Comparing two calls therefore shows what has changed between them.
 */
const alarmsOf = ({ simulator: { world } }: App, who: Account) => {
  const account = personIn(world, who)
  return () => world.alarms.since(world.stationsOf(account)).filter(({ end }) => end === undefined)
}

const levels = ['紧急', '重要', '次要', '一般']

/**
 * The name is a number followed by the label, such as "3 紧急", so the count itself need not be
 * known.
 */
const countOf = ({ page }: App, label: string) => page.getByRole('button', { name: new RegExp(`^\\d+\\s*${label}$`) })

journey('an alarm is relieved once the platform agrees, then several at once; their counts follow', async (app) => {
  const { page, simulator } = app
  const lasting = alarmsOf(app, 'owner')
  const settled = followRequests(page)
  const relief = page.getByRole('dialog', { name: '提示' })

  await app.login('owner')
  // Level 0 is the first entry of the levels above, 紧急, which is the filter chosen below.
  const [grave] = lasting().filter(({ level }) => level === 0)
  assert.ok(grave)
  const count = lasting().length
  await app.open('AlarmPage')
  await countOf(app, '紧急').click()
  await page.getByText(grave.incident.name, { exact: true }).last().waitFor()
  await heard('only the chosen level is listed', () =>
    simulator.requests.some(({ body }) => JSON.stringify(body ?? {}).includes('"column":"alarmLevel"')),
  )

  const refusal = simulator.faults.add({ path: '/relieve', code: 'B1', errorMsg: '设备仍在告警', times: 1 })
  await page.getByText('解除告警', { exact: true }).first().click()
  await relief.getByLabel('备注').fill('已更换接头')
  await relief.getByRole('button', { name: '确定' }).click()
  await page.getByText('设备仍在告警').waitFor()
  refusal()
  // After the refusal the alarm must still last, and the typed remark must still be there for
  // another try.
  assert.equal(lasting().length, count)
  assert.equal(await relief.getByLabel('备注').inputValue(), '已更换接头')
  // Two quick clicks must relieve one alarm: the count may fall by one and no more.
  await relief.getByRole('button', { name: '确定' }).dblclick()
  await relief.waitFor({ state: 'hidden' })
  await heard('the alarm is relieved', () => lasting().length === count - 1)

  // Those that are tasks already can't be ticked.
  const free = levels
    .map((label, level) => ({
      label,
      first: lasting()
        .filter((alarm) => alarm.level === level)
        .slice(0, 10),
    }))
    .find(({ first }) => first.some(({ isTask }) => !isTask))
  assert.ok(free)
  // This tap takes back the filter chosen earlier. If the free level is 紧急 itself, the next tap
  // chooses it again.
  await countOf(app, '紧急').click()
  await countOf(app, free.label).click()
  await settled()
  await page.getByText('批量解除告警').click()
  await page.getByRole('checkbox', { name: '全选' }).click()
  await page.getByRole('checkbox', { name: /^选择/, checked: true }).first().waitFor()
  await page.getByRole('button', { name: '确定' }).click()
  await relief.getByRole('button', { name: '确定' }).click()
  await relief.waitFor({ state: 'hidden' })
  // One alarm went before. With 8 at first, 7 were left, so the batch must bring them to 6 or
  // fewer.
  await heard('all chosen alarms are relieved', () => lasting().length < count - 1)

  await page.getByRole('tab', { name: '历史告警' }).click()
  // Past alarms must offer nothing to relieve.
  await page.getByText('解除告警').waitFor({ state: 'hidden' })
  await page.getByText(grave.device.system.station.name, { exact: true }).filter({ visible: true }).first().click()
  await page.getByText('备注', { exact: true }).waitFor()
})

journey(
  'an alarm that is relieved is gone from the pages that led to it, and they ask once for what they show',
  async (app) => {
    const { page, simulator } = app
    const settled = followRequests(page)
    const seen = (text: string) => page.getByText(text, { exact: true }).filter({ visible: true })
    const relief = page.getByRole('dialog', { name: '提示' })

    await app.login('owner')
    const alarm = alarmsOf(app, 'owner')().find(({ device }) => device.type === 'Inverter')
    assert.ok(alarm)
    await app.open('FaultDetail', { stationId: alarm.device.system.station.id })
    await seen(alarm.device.name).click()
    await seen(alarm.incident.name).click()
    // The newest alarm stands first among those of all devices of this name.
    await seen('解除告警').first().click()
    await relief.getByLabel('备注').fill('已恢复通讯')
    await relief.getByRole('button', { name: '确定' }).click()
    await relief.waitFor({ state: 'hidden' })
    await settled()

    // Marks where the record stands, so that only requests made on the way back are compared.
    const earlier = simulator.requests.length
    // From the search to the list, and from there to the device.
    await page.goBack()
    await settled()
    await page.goBack()
    await seen('设备详情').waitFor()
    await seen(alarm.incident.name).waitFor({ state: 'hidden' })
    await settled()
    await page.goBack()
    await seen(alarm.device.name).waitFor({ state: 'hidden' })
    await settled()
    const calls = simulator.requests.slice(earlier).map(({ path, query, body }) => JSON.stringify([path, query, body]))
    // A set drops repeats: calls a, b, a would become a, b and differ. Query and body are part of
    // each entry, so the same path may be asked for with other conditions.
    assert.deepEqual(calls, [...new Set(calls)])
  },
)

journey('alarms that end by themselves take nothing from those that are relieved with them', async (app) => {
  const { page, simulator } = app
  const { alarms } = simulator.world
  const lasting = alarmsOf(app, 'owner')
  // Looks the alarm up by id in a fresh reading, since the objects picked earlier tell nothing
  // about later changes.
  const isOver = ({ id }: { id: string }) => !lasting().some((alarm) => alarm.id === id)
  const relief = page.getByRole('dialog', { name: '提示' })
  const confirm = page.getByRole('button', { name: '确定' })
  const refusal = page.getByText(/告警已解除$/)
  // Ticks rows by their place in the list and leaves the dialog open. The pattern starts with 选择,
  // which keeps the box for all rows out of the counting.
  const choose = async (...places: number[]) => {
    await page.getByText('批量解除告警').click()
    for (const place of places) await page.getByRole('checkbox', { name: /^选择/ }).nth(place).click()
    await confirm.click()
    await relief.waitFor()
  }

  await app.login('owner')
  // The places 0 and 1 used below stand for these alarms in this order.
  const [first, second, third, fourth] = lasting().filter(({ isTask }) => !isTask)
  assert.ok(first && second && third && fourth)
  await app.open('AlarmPage')
  await choose(0, 1)
  // The first alarm ends while the dialog is open, so the batch holds one that is already over and
  // gets refused.
  alarms.relieve([first], '设备恢复正常')
  await relief.getByLabel('备注').fill('已更换接头')
  await relief.getByRole('button', { name: '确定' }).click()
  await refusal.waitFor()
  assert.ok(!isOver(second))
  // The message has to go first, or the later waits could meet the old one.
  await refusal.waitFor({ state: 'hidden' })
  await relief.getByRole('button', { name: '确定' }).click()
  await relief.waitFor({ state: 'hidden' })
  // The second confirmation must relieve the remaining alarm with the remark typed before the
  // refusal.
  assert.equal(alarms.find(second.id, simulator.world.stations)?.remark, '已更换接头')

  // Neither the answer nor the look after it arrives, and the user turns to other alarms.
  await page.getByText('批量解除告警').waitFor()
  // The platform does the work, but its answer is lost, so the page cannot know that the third
  // alarm is over.
  simulator.faults.add({ path: '/relieve/batch', cut: true, afterWork: true, times: 1 })
  // Looking that alarm up fails as well, until findAgain() is called.
  const findAgain = simulator.faults.add({ path: `/alarms/devices/${third.id}`, status: 500 })
  await choose(0)
  await relief.getByRole('button', { name: '确定' }).click()
  await page.getByText('网络不给力，请稍后重试…').waitFor()
  findAgain()
  await relief.getByRole('button', { name: '取消' }).click()
  await relief.waitFor({ state: 'hidden' })
  // The third alarm is still listed at place 0 and is now chosen together with the fourth.
  await choose(0, 1)
  await relief.getByRole('button', { name: '确定' }).click()
  await refusal.waitFor()
  // The refusal must leave the fourth alarm as it was; confirming again relieves it.
  assert.ok(isOver(third) && !isOver(fourth))
  await refusal.waitFor({ state: 'hidden' })
  await relief.getByRole('button', { name: '确定' }).click()
  await relief.waitFor({ state: 'hidden' })
  assert.ok(isOver(fourth))

  // What is chosen next is not touched by what becomes of the last choice.
  simulator.faults.add({ path: '/relieve/batch', errorMsg: '系统繁忙', times: 1 })
  // The look that follows the failed batch takes 2 seconds, long enough to cancel and tick another
  // alarm meanwhile.
  simulator.faults.add({ path: 'GET /api/varn-tavio-app/v2/alarms/devices/', delay: 2000, times: 1 })
  await choose(0)
  const looked = page.waitForResponse(/\/alarms\/devices\/\d+/)
  await relief.getByRole('button', { name: '确定' }).click()
  await page.getByText('系统繁忙').waitFor()
  await relief.getByRole('button', { name: '取消' }).click()
  await page.getByText('批量解除告警').click()
  await page.getByRole('checkbox', { name: /^选择/ }).first().click()
  await looked
  // Gives the page time to act on the late answer, which must not clear the new tick.
  await page.waitForTimeout(500)
  assert.ok(await page.getByRole('checkbox', { name: /^选择/ }).first().isChecked())
  await page.getByRole('button', { name: '取消' }).click()

  const [single] = lasting()
  assert.ok(single)
  await page.getByText('解除告警', { exact: true }).first().click()
  await relief.getByLabel('备注').fill('已更换接头')
  // Leaving the screen hides the open dialog; after going back it must be there again to be
  // confirmed.
  await app.open('AboutUs')
  await relief.waitFor({ state: 'hidden' })
  const reloaded = page.waitForResponse(/\/alarms\/devices\/page/)
  await page.goBack()
  await reloaded
  // Ended after the list was loaded again, so the page still offers it. For a single alarm the
  // dialog closes along with the refusal, whereas a batch keeps it open for the rest.
  alarms.relieve([single], '设备恢复正常')
  await relief.getByRole('button', { name: '确定' }).click()
  await refusal.waitFor()
  await relief.waitFor({ state: 'hidden' })
})

journey('in "2.0" the alarms of a station are found, and one becomes a task', async (app) => {
  const { page, simulator } = app

  await app.login('manager')
  const alarm = alarmsOf(app, 'manager')().find(({ isTask }) => !isTask)
  assert.ok(alarm)
  const { station } = alarm.device.system
  await app.open('AlarmPage', { alarmName: station.name })
  await page.getByText('转为待办').filter({ visible: true }).first().click()
  // The last tracked entry tells which screen was opened and with what parameters.
  await heard('the editor is open', () => simulator.tracked.at(-1)?.componentId === 'TodoEditorPage')
  const { param } = simulator.tracked.at(-1) ?? {}
  // The editor counts levels the other way round: level 0 becomes 40 and level 3 becomes 10.
  assert.deepEqual(param, {
    stationId: station.id,
    stationName: station.name,
    alarmId: alarm.id,
    isConversion: true,
    alarmLevel: 40 - 10 * alarm.level,
    editType: 'add',
    detailedSource: 20,
    taskSource: 20,
  })

  // The id carries a suffix here, and the page must still show the alarm.
  await app.open('AlarmDetail', { alarmId: `${alarm.id}-202606` })
  await page.getByText('告警电站：').waitFor()
  await page.getByText('可能原因').waitFor()
})
