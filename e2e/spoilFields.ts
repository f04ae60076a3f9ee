// Spoils the answers that screens read, one field at a time, and lists what costs more than a card:
// npm run spoil -- <account> <Route> [<Route> …]
import type { ScreenName } from '@/hooks/useNavigate'
import { tabs } from '@/workspace/tabs'
import { spoiledLooks } from './spoil'
import { followRequests } from './steps'
import { type Account, accounts, openApp } from './support'
import { sampleParams } from './visits'

async function spoilFields([account, ...routes]: string[]) {
  if (!account || !(account in accounts)) throw new Error(`Name an account: ${Object.keys(accounts).join(', ')}`)
  const app = await openApp()
  await app.login(account as Account)
  await followRequests(app.page)()
  const usual = sampleParams(app.simulator.world, account as Account)
  const tabNames: string[] = Object.values(tabs).flatMap((rules) => rules.tabs.map(({ screen }) => screen))
  for (const route of (routes.length > 0 ? routes : ['TabHome']) as ScreenName[]) {
    const view = { route, params: usual[route], isTab: tabNames.includes(route) }
    const { problems, quietly } = await spoiledLooks(app, view, true)
    console.log(`${route}: ${Object.keys(problems).length} problems`)
    for (const [field, found] of Object.entries(problems)) console.log(`  ${field}: ${found.join(', ')}`)
    const quiet = Object.entries(quietly)
    if (quiet.length > 0) console.log('  No offer to try again, which is right only where there is nothing to show:')
    for (const [field, loss] of quiet) console.log(`    ${field}: ${loss}`)
  }
  await app.close()
}

spoilFields(process.argv.slice(2)).then(
  () => process.exit(0),
  (error) => {
    console.error(error)
    process.exit(1)
  },
)
