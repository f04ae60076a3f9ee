import { parseArgs } from 'node:util'
import { requirePlatformPort } from '../scripts/lib/ports.mjs'
import { loadHandlers, missing } from './http/routes'
import { startSimulator } from './server'
import { PASSWORD, SMS_CODE } from './world/people'

const options = {
  port: { type: 'string', default: '4300' },
  app: { type: 'string' },
  stations: { type: 'string' },
  now: { type: 'string' },
  'daily-reports': { type: 'boolean', default: process.env.EXPO_PUBLIC_BRAND === 'tamsu' },
  missing: { type: 'boolean', default: false },
} as const

const values = readOptions()

function readOptions() {
  try {
    const { values } = parseArgs({ options })
    if (values.now !== undefined && Number.isNaN(Date.parse(values.now)))
      refuse('--now takes a time such as 2026-06-15T11:30+08:00.')
    if (values.stations !== undefined && !/^\d+$/.test(values.stations)) refuse('--stations takes a number.')
    return values
  } catch {
    return refuse(`The simulated platform takes these options: --${Object.keys(options).join(', --')}`)
  }
}

function refuse(reason: string): never {
  console.error(reason)
  process.exit(1)
}

async function main() {
  if (values.missing) await listMissing()
  else await run()
}

async function listMissing() {
  await loadHandlers()
  const endpoints = missing()
  for (const { name, method, path } of endpoints) console.log(`${name.padEnd(44)} ${method.padEnd(6)} ${path}`)
  console.log(`${endpoints.length} endpoints have no handler yet.`)
}

async function run() {
  await requirePlatformPort()
  const { url, world } = await startSimulator({
    port: Number(values.port),
    app: values.app,
    now: values.now,
    dailyReports: values['daily-reports'],
    stations: values.stations === undefined ? undefined : Number(values.stations),
  })
  const accounts = world.people.accounts.map(({ phone, workspace, about }) => `  ${phone}   ${workspace}   ${about}`)
  console.log(`
  Tavio      ${url}
  模拟平台   ${url}/simulator

  账号          版本
${accounts.join('\n')}

  密码 ${PASSWORD}   短信验证码 ${SMS_CODE}
`)
}

main().catch((error) => {
  console.error(error)
  process.exit(1)
})
