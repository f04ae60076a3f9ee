import assert from 'node:assert/strict'
import { describe } from 'node:test'
import { tabs } from '@/workspace/tabs'
import { followRequests } from '../../steps'
import { journey } from '../../support'
import { sampleParams, screensOf, visitors } from '../../visits'

const firstLine = (text: string) => text.split('\n', 1)[0] ?? ''

describe('every screen opens', { concurrency: true }, () => {
  for (const workspace of ['3.0', '2.0'] as const) {
    journey(`in workspace ${workspace}`, async (app) => {
      const atRest = followRequests(app.page)
      const problems: Record<string, string[]> = {}

      await app.login(visitors[workspace])
      await atRest()
      const usual = sampleParams(app.simulator.world, visitors[workspace])
      const tabNames: string[] = tabs[workspace].tabs.map(({ screen }) => screen)
      for (const name of screensOf(workspace)) {
        const seen = app.errors.length
        app.simulator.unanswered.clear()
        await app.open(name, usual[name] ?? {})
        await atRest()
        const found = [...app.errors.slice(seen).map(firstLine), ...app.simulator.unanswered]
        if (await app.page.getByText('页面打开失败').count()) found.push('crashed')
        if (await app.page.getByText('加载失败').filter({ visible: true }).count()) found.push('could not load')
        if (found.length > 0) problems[name] = found
        if (!tabNames.includes(name)) await app.page.keyboard.press('Escape')
      }
      assert.deepEqual(problems, {})
    })
  }
})
