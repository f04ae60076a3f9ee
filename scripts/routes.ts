// Counts the screens by route: npm run routes. With --missing it names those that do not exist yet.
import { loaderOf, screenNames, screens } from '../src/shell/routes/screens'

const showsMissing = process.argv.includes('--missing')

for (const workspace of ['3.0', '2.0'] as const) {
  const names = screenNames(workspace)
  const missing = names.filter((name) => !loaderOf(screens[name], workspace))
  console.log(`${workspace}: ${names.length - missing.length} of ${names.length} routes and tabs have a screen`)
  if (showsMissing) for (const name of missing) console.log(`  ${name}`)
}
