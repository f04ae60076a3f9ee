import assert from 'node:assert/strict'
import { test } from 'node:test'
import { survivesOutage } from '../../outage'
import { openApp } from '../../support'

test('the homes of both workspaces keep what they show without a connection', { concurrency: true }, async (t) => {
  for (const [account, sign] of [
    ['owner', '澄阳新能源有限公司'],
    ['care', '运维场站总数'],
    ['bank', '江南惠农银行'],
  ] as const)
    await t.test(account, async () => {
      const app = await openApp()
      try {
        await app.login(account)
        await app.page.getByText(sign).first().waitFor()
        await survivesOutage(app, 'TabHome')
        assert.deepEqual(app.errors, [])
      } finally {
        await app.close()
      }
    })
})
