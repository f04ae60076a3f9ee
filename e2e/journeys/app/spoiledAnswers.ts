import assert from 'node:assert/strict'
import { describe, test } from 'node:test'
import samples from '@/pages/developer/screens'
import { tabs } from '@/workspace/tabs'
import { spoiledLooks } from '../../spoil'
import { followRequests } from '../../steps'
import { type Account, accounts, openApp } from '../../support'
import { sampleParams, screensOf, visitors } from '../../visits'

/** A workspace's screens are looked at side by side in so many apps. */
const PARTS = 3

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
        assert.deepEqual(await spoiledLooks(app, { route: 'TabHome', isTab: true }), {})
      }))

  for (const workspace of ['3.0', '2.0'] as const)
    for (let part = 0; part < PARTS; part++)
      test(`the screens of ${workspace}, part ${part + 1}`, () =>
        visit(visitors[workspace], async (app) => {
          const usual = sampleParams(app.simulator.world, visitors[workspace])
          const tabNames: string[] = tabs[workspace].tabs.map(({ screen }) => screen)
          const pages = screensOf(workspace).filter((name) => !tabNames.includes(name) && !(name in samples))
          const problems: Record<string, object> = {}
          for (const name of pages.filter((_, index) => index % PARTS === part)) {
            const found = await spoiledLooks(app, { route: name, params: usual[name] })
            if (Object.keys(found).length > 0) problems[name] = found
          }
          assert.deepEqual(problems, {})
        }))
})
