import { survivesOutage } from '../../outage'
import { journey, personIn } from '../../support'

journey('a bank sees what the station of a project earns, card by card', async (app) => {
  const { page, simulator } = app
  const visible = (text: string | RegExp) => page.getByText(text, { exact: true }).filter({ visible: true })

  await app.login('bank')
  const repair = simulator.faults.add({ path: '/recent', status: 500 })
  await app.open('BankProjectList', { activeKey: 'grid' })
  await visible('绍兴云澜冷链').click()
  await page.getByRole('tab', { name: '投产' }).click()
  await visible(/^总收益：¥ [\d.]+ 万元$/).waitFor()
  const retry = visible('加载失败，点击重试')
  await retry.waitFor()
  repair()
  await retry.click()
  await visible(/^¥ [\d.]+ 万元$/)
    .nth(1)
    .waitFor()
  await retry.waitFor({ state: 'hidden' })

  const { world } = simulator
  const project = world.loansOf(personIn(world, 'bank')).find(({ stage }) => stage === 'onGrid')
  await survivesOutage(app, 'BankProjectDetail', {
    id: project?.id,
    stationId: project?.station.id,
    periodId: 30,
    activeKey: 'productionContent',
  })
})
