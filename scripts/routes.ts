// Counts the screens by route: npm run routes. With --missing it names those that do not exist yet.
import { routeNames } from '../src/shell/routes/routes'
import { screens, tabScreens } from '../src/shell/routes/screens'
import { tabs } from '../src/workspace/tabs'

const showsMissing = process.argv.includes('--missing')

for (const workspace of ['3.0', '2.0'] as const) {
  const names = [...routeNames[workspace], ...tabs[workspace].tabs.map(({ screen }) => screen)]
  const built = { ...screens[workspace], ...tabScreens[workspace] }
  const missing = names.filter((name) => !(name in built))
  console.log(`${workspace}: ${names.length - missing.length} of ${names.length} routes and tabs have a screen`)
  if (showsMissing) for (const name of missing) console.log(`  ${name}`)
}
