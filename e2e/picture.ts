// Takes pictures of screens: npm run picture -- <account> <Route> [<Route>:{"param":1} …]
// Options: --now <time>, --app <folder or address> (default dist/web), --out <folder> (default dist/pictures), --wait <ms>, --full, --size 430x932
import { mkdirSync } from 'node:fs'
import { join } from 'node:path'
import { parseArgs } from 'node:util'
import type { ScreenName } from '@/hooks/useNavigate'
import { type Account, accounts, openApp } from './support'
import { sampleParams } from './visits'

const { values, positionals } = parseArgs({
  allowPositionals: true,
  options: {
    now: { type: 'string' },
    app: { type: 'string', default: 'dist/web' },
    out: { type: 'string', default: 'dist/pictures' },
    wait: { type: 'string', default: '1500' },
    size: { type: 'string', default: '375x812' },
    full: { type: 'boolean', default: false },
  },
})
async function takePictures([account, ...routes]: string[]) {
  if (!account || !(account in accounts)) throw new Error(`Name an account: ${Object.keys(accounts).join(', ')}`)
  const [width = 375, height = 812] = values.size.split('x').map(Number)
  mkdirSync(values.out, { recursive: true })
  const app = await openApp({ now: values.now, app: values.app, context: { viewport: { width, height } } })

  app.page.on('console', (message) => {
    if (message.type() === 'warning') console.log(`warning: ${message.text()}`)
  })

  const taken: string[] = []
  async function picture(name: string) {
    await app.page.waitForTimeout(Number(values.wait))
    const earlier = taken.filter((other) => other === name).length
    taken.push(name)
    const path = join(values.out, `${account}-${name}${earlier > 0 ? `-${earlier + 1}` : ''}.png`)
    await app.page.screenshot({ path, fullPage: values.full })
    console.log(path)
  }

  try {
    await app.login(account as Account)
    const usual = sampleParams(app.simulator.world, account as Account)
    if (routes.length === 0) await picture('home')
    for (const route of routes) {
      const [, name = route, params] = route.match(/^(\w+)(?::(.*))?$/s) ?? []
      await app.open(name, params ? JSON.parse(params) : usual[name as ScreenName])
      await picture(name)
    }
  } finally {
    for (const error of app.errors) console.log(`error: ${error}`)
    await app.close()
  }
}

takePictures(positionals).then(
  () => process.exit(0),
  (error) => {
    console.error(error)
    process.exit(1)
  },
)
