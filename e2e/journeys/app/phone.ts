import assert from 'node:assert/strict'
import { describe, test } from 'node:test'
import { openPhone } from '../../phone/phone'
import { sampleParams, screensOf, visitors } from '../../visits'

/** The ground of pages in dark mode. */
const DARK = 0xff222222

for (const system of ['android', 'ios'] as const)
  test(`with ${system}, pages stay light and the status bar can be read on each tab`, async () => {
    const phone = await openPhone(system)
    try {
      await phone.login('bank')
      const seen: unknown[] = []
      for (const tab of ['Services', 'TabMine', 'Services', 'TabHome']) {
        phone.press(tab)
        await phone.atRest()
        seen.push(phone.statusBar())
        assert.equal(phone.shows(DARK), false)
      }
      assert.deepEqual(seen, ['dark', 'light', 'dark', 'light'])
    } finally {
      await phone.close()
    }
  })

for (const system of ['android', 'ios'] as const)
  test(`with ${system}, the first tap on what can be pressed counts while the keyboard is open`, async () => {
    const phone = await openPhone(system)
    try {
      await phone.login('owner')
      phone.open('StationDetail', sampleParams(phone.simulator.world, 'owner').StationDetail ?? {})
      await phone.atRest()
      await phone.touch('成本设置')
      await phone.write('建站成本', '1000')
      await phone.touch('确定')
      assert.equal(phone.simulator.requests.filter(({ method }) => method === 'PUT').length, 1)

      phone.open('TodoEditor', {})
      await phone.atRest()
      await phone.write('发起人备注', '请带梯子')
      await phone.touch('重要等级 请选择重要等级')
      await phone.touch('紧急')
      await phone.touch('重要等级 紧急')
    } finally {
      await phone.close()
    }
  })

const systemNotice = { pageKey: 'versionMessage', params: { id: 1 } }

test('who swipes the app away on Android still gets his alarms, and opens one by a tap', async () => {
  const phone = await openPhone('android')
  const { push, simulator } = phone
  const [warning] = simulator.world.warnings.since(simulator.world.stations, 0)
  try {
    await phone.login('owner')
    phone.swipeAway()
    await phone.atRest()
    assert.deepEqual([phone.text(), push.alias()], ['', '1001'])

    push.tap({ pageKey: 'ewMessage', params: { id: warning?.id } })
    phone.reopen()
    await phone.atRest()
    assert.match(phone.text(), /预警发生时间/)
    phone.swipeAway()
    phone.reopen()
    await phone.atRest()
    assert.match(phone.text(), /我的/)
    assert.doesNotMatch(phone.text(), /预警发生时间/)

    phone.emit('reLanuch')
    await phone.atRest()
    assert.equal(push.alias(), '')
    push.tap(systemNotice)
    await phone.login('care')
    assert.equal(push.alias(), '1002')
    assert.doesNotMatch(phone.text(), /系统通知/)
  } finally {
    await phone.close()
  }
})

for (const system of ['android', 'ios'] as const)
  test(`with ${system}, a notification that started the app waits for the login of the user before, and of nobody else`, async () => {
    const stored = new Map([['introduced', 'true']])
    const opened: boolean[] = []
    for (const account of ['owner', 'owner', 'care'] as const) {
      const phone = await openPhone(system, systemNotice, stored)
      const isOpen = () => opened.push(phone.text().includes('系统通知'))
      try {
        await phone.login(account)
        isOpen()
        if (account === 'owner') continue
        phone.push.tap(systemNotice)
        await phone.atRest()
        isOpen()
      } finally {
        await phone.close()
      }
    }
    assert.deepEqual(opened, [false, true, false, true])
  })

describe('every screen opens on a phone', { concurrency: true }, () => {
  for (const system of ['android', 'ios'] as const) {
    for (const workspace of ['3.0', '2.0'] as const) {
      test(`with ${system}, in workspace ${workspace}`, async () => {
        const phone = await openPhone(system)
        const problems: Record<string, string[]> = {}
        try {
          await phone.login(visitors[workspace])
          assert.match(phone.text(), /我的/)
          const usual = sampleParams(phone.simulator.world, visitors[workspace])
          for (const name of screensOf(workspace)) {
            phone.errors.length = 0
            phone.open(name, usual[name] ?? {})
            await phone.atRest()
            const found = [...phone.errors]
            if (phone.text().includes('页面打开失败')) found.push('crashed')
            if (found.length > 0) problems[name] = found
            phone.back()
          }
          assert.deepEqual(problems, {})
        } finally {
          await phone.close()
        }
      })
    }
  }
})
