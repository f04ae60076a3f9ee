import assert from 'node:assert/strict'
import { test } from 'node:test'
import { findNode } from '../../steps'
import { type App, openApp } from '../../support'

/** A build of the partner that stands at a status. */
function buildAt({ simulator: { world } }: App, wanted: number) {
  const build = world.builds.of(world.stations).find(({ status }) => status === wanted)
  assert.ok(build, `a build at ${wanted}`)
  return build
}

test('a builder moves devices between the nodes of the topology', async () => {
  const app = await openApp()
  const { page, simulator } = app
  const { faults, requests, world } = simulator
  const button = (name: string) => page.getByRole('button', { name, exact: true }).filter({ visible: true })
  const device = (name: string) => page.getByRole('checkbox', { name })
  const isChosen = (name: string) => device(name).getAttribute('aria-checked')
  const tap = async (node: string) => {
    const { x, y } = await findNode(page, node)
    await page.touchscreen.tap(x, y)
  }
  try {
    await app.login('partner')
    const build = buildAt(app, 40)
    const { station, entries, mounts } = build
    const root = `${station.id}-1`
    const [first, second] = entries.filter(({ templateCode }) => templateCode === 'Inverter')
    const [gateway] = entries
    assert.ok(first && second && gateway)
    world.builds.enter(build, [{ code: 'AUX1', templateCode: 'ElectricMeter', attributes: {} }])
    const auxiliary = entries.at(-1) ?? assert.fail()
    auxiliary.meterAttribute = 2

    await app.open('StationBuildCycle', { id: station.id, name: station.name })
    await findNode(page, root)
    faults.add({ path: '/leaf/mounts', status: 500, times: 1 })
    await tap(`${root}-1-0`)
    const retry = page.getByText('加载失败，点击重试')
    await retry.waitFor()
    assert.equal(await button('确认').count(), 0, 'nothing can be sent before the devices are known')
    await retry.click()
    await device(first.code).click()
    await device(second.code).click()
    faults.add({ path: '/leaf/mounts', delay: 500, times: 1 })
    await button('确认').dblclick()
    await button('确认').waitFor({ state: 'detached' })
    assert.deepEqual(mounts.inverters.get(`${root}-1`), [first.id, second.id])
    assert.equal(requests.filter(({ method, path }) => method === 'PUT' && path.endsWith('/leaf/mounts')).length, 1)

    await tap(`${root}-2-0`)
    await device('LM110K').first().waitFor()
    assert.equal(await device(first.code).count(), 0, 'what hangs on one node is offered at no other')
    await button('关闭').click()
    await button('确认').waitFor({ state: 'detached' })
    await tap(`${root}-1-0`)
    await device(first.code).click()
    await button('确认').click()
    await button('确认').waitFor({ state: 'detached' })
    assert.deepEqual(mounts.inverters.get(`${root}-1`), [second.id])

    await tap(root)
    await device(gateway.code).click()
    await device(auxiliary.code).click()
    await device(gateway.code).click()
    assert.equal(await isChosen(auxiliary.code), 'false', 'no auxiliary meter without a main one')
    assert.ok(await device(auxiliary.code).isDisabled())
    await device(gateway.code).click()
    await device(auxiliary.code).click()
    await button('确认').click()
    await button('确认').waitFor({ state: 'detached' })
    assert.deepEqual(mounts.meters.get(root), [gateway.id, auxiliary.id])
    assert.deepEqual(
      app.errors.filter((error) => !error.includes('500')),
      [],
    )
  } finally {
    await app.close()
  }
})
