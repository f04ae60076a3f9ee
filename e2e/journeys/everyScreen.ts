import assert from 'node:assert/strict'
import { test } from 'node:test'
import { screens, tabScreens } from '../../src/shell/routes/screens'
import type { Workspace } from '../../src/workspace/types'
import { type Account, openApp } from '../support'

/** They begin or end a session; journeys of their own follow them. */
const ofTheSession = ['HHome', 'TabsNavigationCenter', 'Login', 'CodeVerify', 'LoginModal']

/** What screens cannot do without. */
const params: Record<string, object> = {}

const accounts: Record<Workspace, Account> = { '3.0': 'owner', '2.0': 'partner' }

const firstLine = (text: string) => text.split('\n', 1)[0] ?? ''

for (const workspace of ['3.0', '2.0'] as const) {
  test(`every screen of "${workspace}" opens`, async () => {
    const names = [...Object.keys(tabScreens[workspace]), ...Object.keys(screens[workspace])]
    const app = await openApp()
    const problems: Record<string, string[]> = {}
    try {
      await app.login(accounts[workspace])
      await app.page.waitForLoadState('networkidle')
      for (const name of names.filter((candidate) => !ofTheSession.includes(candidate))) {
        const seen = app.errors.length
        app.simulator.unanswered.clear()
        await app.open(name, params[name] ?? {})
        await app.page.waitForTimeout(600)
        const found = [...app.errors.slice(seen).map(firstLine), ...app.simulator.unanswered]
        if (await app.page.getByText('页面打开失败').count()) found.push('crashed')
        if (found.length > 0) problems[name] = found
        if (!(name in tabScreens[workspace])) await app.page.keyboard.press('Escape')
      }
      assert.deepEqual(problems, {})
    } finally {
      await app.close()
    }
  })
}
