/*
 * Opens the screens registered for each workspace one after another and collects what goes wrong:
 * errors of the page, requests the simulator could not answer, and the crash notice. Each
 * workspace has its own app and account, so both can run at the same time. Within one, the screens
 * share a session and must be opened in turn.
 */
import assert from 'node:assert/strict'
import { describe, test } from 'node:test'
import type { ScreenName } from '@/hooks/useNavigate'
import { screens, tabScreens } from '@/shell/routes/screens'
import type { Workspace } from '@/workspace/types'
import { usualParams } from '../params'
import { followRequests } from '../steps'
import { type Account, openApp } from '../support'

/** They begin or end a session; journeys of their own follow them. */
const ofTheSession = ['HHome', 'TabsNavigationCenter', 'Login', 'CodeVerify', 'LoginModal']

const accounts: Record<Workspace, Account> = { '3.0': 'owner', '2.0': 'partner' }

const firstLine = (text: string) => text.split('\n', 1)[0] ?? ''

describe('every screen opens', { concurrency: true }, () => {
  for (const workspace of ['3.0', '2.0'] as const) {
    test(`in workspace ${workspace}`, async () => {
      const names = [...Object.keys(tabScreens[workspace]), ...Object.keys(screens[workspace])] as ScreenName[]
      const app = await openApp()
      const atRest = followRequests(app.page)
      const problems: Record<string, string[]> = {}
      try {
        await app.login(accounts[workspace])
        await atRest()
        for (const name of names.filter((candidate) => !ofTheSession.includes(candidate))) {
          // Errors pile up over the whole run, so the count before opening marks where those of
          // this screen begin; unanswered requests are cleared for the same reason.
          const seen = app.errors.length
          app.simulator.unanswered.clear()
          await app.open(name, usualParams[name] ?? {})
          await atRest()
          const found = [...app.errors.slice(seen).map(firstLine), ...app.simulator.unanswered]
          if (await app.page.getByText('页面打开失败').count()) found.push('crashed')
          if (found.length > 0) problems[name] = found
          // Screens other than tabs are dismissed before the next one is opened.
          if (!(name in tabScreens[workspace])) await app.page.keyboard.press('Escape')
        }
        // Compared once at the end, so that one run can name several broken screens.
        assert.deepEqual(problems, {})
      } finally {
        await app.close()
      }
    })
  }
})
