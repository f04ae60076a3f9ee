import assert from 'node:assert/strict'
import { describe, test } from 'node:test'
import { tabs } from '@/workspace/tabs'
import { spoiledLooks } from '../../spoil'
import { followRequests } from '../../steps'
import { type Account, accounts, openApp } from '../../support'
import { sampleParams, screensOf, visitors } from '../../visits'

/** Calls the work for an account that has logged in. */
async function visit(account: Account, work: (app: Awaited<ReturnType<typeof openApp>>) => Promise<void>) {
  const app = await openApp()
  try {
    await app.login(account)
    await followRequests(app.page)()
    await work(app)
  } finally {
    await app.close()
  }
}

describe('badly formed answers take no screen down', { concurrency: 3 }, () => {
  for (const account of Object.keys(accounts) as Account[])
    test(`the home of ${account}`, () =>
      visit(account, async (app) => {
        assert.deepEqual(await spoiledLooks(app, 'TabHome', { isTab: true }), {})
      }))

  for (const workspace of ['3.0', '2.0'] as const)
    test(`the screens of ${workspace}`, () =>
      visit(visitors[workspace], async (app) => {
        const usual = sampleParams(app.simulator.world, visitors[workspace])
        const tabNames: string[] = tabs[workspace].tabs.map(({ screen }) => screen)
        const problems: Record<string, object> = {}
        for (const name of screensOf(workspace).filter((screen) => !tabNames.includes(screen))) {
          const found = await spoiledLooks(app, name, { params: usual[name] })
          if (Object.keys(found).length > 0) problems[name] = found
        }
        assert.deepEqual(problems, {})
      }))
})
