import assert from 'node:assert/strict'
import { describe, test } from 'node:test'
import { openPhone } from '../../phone/phone'
import { sampleParams, screensOf, visitors } from '../../visits'

for (const system of ['android', 'ios'] as const)
  test(`with ${system}, the status bar can be read on each tab`, async () => {
    const phone = await openPhone(system)
    try {
      await phone.login('bank')
      const seen: unknown[] = []
      for (const tab of ['Services', 'TabMine', 'Services', 'TabHome']) {
        phone.press(tab)
        await phone.atRest()
        seen.push(phone.statusBar())
      }
      assert.deepEqual(seen, ['dark', 'light', 'dark', 'light'])
    } finally {
      await phone.close()
    }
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
