import assert from 'node:assert/strict'
import { describe } from 'node:test'
import samples from '@/pages/developer/screens'
import { tabs } from '@/workspace/tabs'
import { spoiledLooks } from '../../spoil'
import { followRequests } from '../../steps'
import { type Account, accounts, journey } from '../../support'
import { sampleParams, screensOf, visitors } from '../../visits'

/** A workspace's screens are looked at side by side in so many apps. */
const PARTS = 3

describe('badly formed answers take no screen down', { concurrency: 3 }, () => {
  for (const account of Object.keys(accounts) as Account[])
    journey(`the home of ${account}`, async (app) => {
      await app.login(account)
      await followRequests(app.page)()
      const { problems } = await spoiledLooks(app, { route: 'TabHome', isTab: true })
      assert.deepEqual(problems, {})
    })

  for (const workspace of ['3.0', '2.0'] as const)
    for (let part = 0; part < PARTS; part++)
      journey(`the screens of ${workspace}, part ${part + 1}`, async (app) => {
        await app.login(visitors[workspace])
        await followRequests(app.page)()
        const usual = sampleParams(app.simulator.world, visitors[workspace])
        const tabNames: string[] = tabs[workspace].tabs.map(({ screen }) => screen)
        const pages = screensOf(workspace).filter((name) => !tabNames.includes(name) && !(name in samples))
        const lost: Record<string, object> = {}
        for (const name of pages.filter((_, index) => index % PARTS === part)) {
          const { problems } = await spoiledLooks(app, { route: name, params: usual[name] })
          if (Object.keys(problems).length > 0) lost[name] = problems
        }
        assert.deepEqual(lost, {})
        // A single card may be lost, and has told the console why.
        app.errors.length = 0
      })
})
