/*
 * Checks the endpoint tables of both workspaces without sending a request. The feature modules are
 * read from the folder and compared with `published`, so a new module that was never spread into
 * it is noticed. Full addresses come from `addressOf`, which joins a group's prefix with an
 * endpoint's path, and are held against a general pattern and a list of samples.
 */
import { readdirSync } from 'node:fs'
import { addressOf, isEndpoint } from './address'
import { groups, published } from './groups'
import type { EndpointGroup } from './types'

type Table = Readonly<Record<string, EndpointGroup>>

test('every group stands in the tables, under a name that no other has', () => {
  const features = readdirSync(__dirname).filter((file) => !/^(groups|supplement|v2)\.|\.(records|test)\./.test(file))
  // Modules that export no object with a `prefix` add nothing here. Comparing by identity also
  // finds name clashes: when two modules export the same name, the later spread wins and the
  // earlier group is reported.
  const lost = features.flatMap((file) =>
    Object.entries<Partial<EndpointGroup>>(require(`./${file}`))
      .filter(([name, group]) => group.prefix !== undefined && (published as Table)[name] !== group)
      .map(([name]) => `${name} of ${file}`),
  )
  expect(lost).toEqual([])
})

test('every address begins with "/api/" and holds it once', () => {
  for (const table of Object.values<Table>(groups))
    for (const group of Object.values(table))
      for (const endpoint of Object.values(group).filter(isEndpoint))
        expect(addressOf(endpoint, group).path).toMatch(/^\/api\/(?!.*\/api\/)/)
})

// `undefined` means that the workspace must not offer the endpoint: `profit.today` resolves in
// "2.0" alone, `profit.rewards` in "3.0" alone.
test.each([
  ['3.0', 'efficiency', 'list', 'post /api/varn-tavio-app/v1/efficiency/station_efficiency/page'],
  ['3.0', 'profit', 'rewards', 'post /api/varn-v2-tavio-app/station/profit/v1/station/rewards'],
  ['3.0', 'profit', 'today', undefined],
  ['2.0', 'profit', 'today', 'get /api/varn-tavio-app/v4/asset/{stationId}/profit/info/today'],
  ['2.0', 'profit', 'rewards', undefined],
  ['3.0', 'nearlyGrid', 'summary', 'get /api/varn-tavio-app/v4/stations/nearly_grid/summary?recentMonth={recentMonth}'],
  ['3.0', 'user', 'permissions', 'get /api/varn-v2-tavio-app/v1/user_tenant/permissions'],
  ['2.0', 'user', 'permissions', 'get /api/varn-tavio-app/v1/user_tenant/permissions'],
  ['2.0', 'user', 'system', undefined],
  ['3.0', 'alarmStatic', 'show', 'get /api/varn-tavio-app/v2/alarms/devices/{alarmId}'],
  ['2.0', 'alarmStatic', 'show', 'get /api/varn-tavio-app/v1/alarms/devices/{alarmId}'],
  ['3.0', 'scoreRank', 'profits', 'post /api/varn-tavio-app/v4/stations/performance_ranks/profits/months/page'],
  ['2.0', 'scoreRank', 'electricityRanking', undefined],
] as const)('%s: %s.%s', (workspace, groupName, name, address) => {
  const group = (groups[workspace] as Table)[groupName]
  const endpoint = group?.[name]
  // A missing group and a missing endpoint both leave `found` falsy, which the next line turns
  // into `undefined`.
  const found = group && isEndpoint(endpoint) && addressOf(endpoint, group)
  expect(found ? `${found.method} ${found.path}` : undefined).toBe(address)
})

test('callers that join an address by hand get the same one', () => {
  const { processControl, assetsFile } = groups['3.0']
  // This prefix has no slash at its end, so the caller adds one; the next pair is joined without
  // any.
  expect(`${processControl.prefix}/${processControl.uploadpic.post}`).toBe('/api/process-control/progress/sub/finish')
  expect(assetsFile.prefix + assetsFile.index.get).toBe('/api/voroza/app/asset/contract')
})
