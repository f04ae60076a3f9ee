/*
 * Follows the curves of the home page through taps, overlapping requests and a failure. The
 * requests that the simulator has recorded show what was asked for, while the chart's texts show
 * what was drawn. The order matters: both first curves must have been asked for before a column is
 * tapped.
 */
import assert from 'node:assert/strict'
import { chartIn, heard } from '../../steps'
import { journey } from '../../support'

journey(
  'the curves tell more of a tapped column, and follow the last choice whatever else is on its way',
  async (app) => {
    const { page, simulator } = app
    const chart = chartIn(page)
    const asked = () => simulator.requests.filter(({ path }) => path.endsWith('/tag_curve'))
    const choose = (name: string) => page.getByRole('tab', { name, exact: true }).click()
    const tapColumn = () => chart.locator('canvas').click({ position: { x: 155, y: 100 } })

    await app.login('owner')
    await page.getByText(/^光伏总消纳率: \d+%$/).waitFor()
    await heard('both curves are asked for', () => asked().length === 2)

    await tapColumn()
    await chart.getByText('光伏消纳率:').waitFor()
    await page.getByText('消纳收益').waitFor()
    await page.getByRole('button', { name: '收起' }).click()

    // One curve request is held back for 800 ms, so that a later choice can overtake it.
    simulator.faults.add({ path: '/tag_curve', delay: 800, times: 1 })
    // The wait starts before the choices, or an early response could be missed.
    const late = page.waitForResponse((response) => response.request().postDataJSON()?.dateType === 'total')
    await choose('月')
    await choose('储能')
    await late
    await tapColumn()
    await chart.getByText(/充电量:.*放电量:.*收益:/s).waitFor()
    await page.getByText('放电收益').waitFor()
    const last = asked().at(-1)?.body as { systemType: string; dateType: string }
    assert.deepEqual([last.systemType, last.dateType], ['Ess_Station', 'month'])

    // This fault has no limit of times and lasts until repair() is called.
    const repair = simulator.faults.add({ path: '/tag_curve', status: 500 })
    await choose('年')
    const retry = page.getByRole('button', { name: '加载失败，点击重试' })
    await retry.waitFor()
    repair()
    await retry.click()
    await retry.waitFor({ state: 'detached' })
  },
)
