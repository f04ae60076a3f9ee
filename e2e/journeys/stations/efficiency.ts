/*
 * Looks at a station's costs and consumption while the user changes months and periods and the
 * platform is slow or fails. Delays show that old figures disappear and that a late answer does
 * not replace a newer one; failures show that a retry brings the data back.
 */
import assert from 'node:assert/strict'
import { heard } from '../../steps'
import { journey } from '../../support'

journey('an owner finds out what a park pays for, in one month after the other', async (app) => {
  const { page, simulator } = app
  const best = page.getByRole('button', { name: '最优计费策略' })
  const retry = page.getByText('加载失败，点击重试').first()

  await app.login('owner')
  await app.open('StationDetail', { stationId: simulator.world.stations[0]?.id, activeTab: 'efficiency' })
  await best.click()
  await page.getByText(/^当月基本电费最优计费策略为按需，可节省[\d.]+元$/).waitFor()
  // A click goes to the centre of an element by default. The position moves it to the edge of the
  // backdrop, away from the dialog.
  await page.getByTestId('modal-backdrop').click({ position: { x: 5, y: 700 } })

  // A month that is still on its way shows nothing of the one before.
  const answer = simulator.faults.add({ path: '/overview', delay: 1500 })
  await page.getByRole('button', { name: '月份 2026/05' }).click()
  // One step up turns month 05 into 04, as the button's new label confirms.
  await page.getByRole('spinbutton', { name: '月' }).press('ArrowUp')
  await page.getByText('确定', { exact: true }).click()
  await page.getByRole('button', { name: '月份 2026/04' }).waitFor()
  // The hint must vanish before it is awaited again; otherwise the one of May would satisfy the
  // second wait.
  await best.waitFor({ state: 'hidden' })
  await best.waitFor()
  answer()

  const repair = simulator.faults.add({ path: '/electricity_curve', status: 500 })
  await page.getByRole('tab', { name: '电度电费分析' }).click()
  await page.getByRole('button', { name: /^峰/ }).click()
  // The rest of the analysis has to appear although its curve fails.
  await page.getByText(/^光伏消纳电量 \(kWh\)/).waitFor()
  await retry.waitFor()
  repair()
  await retry.click()
  await retry.waitFor({ state: 'hidden' })
  const on = page.getByRole('button', { name: '后七天' }).first()
  // Four clicks lead from the first page to the fifth. With seven days each, four pages cover 28
  // days, so April's 29th and 30th are left for the last.
  for (let week = 2; week <= 5; week++) await on.click()
  // Where the month ends, one of the buttons for the next seven days goes away and a single one
  // remains.
  await heard(
    'April ends on the fifth page',
    async () => (await page.getByRole('button', { name: '后七天' }).count()) === 1,
  )

  await page.getByRole('tab', { name: '力调电费分析' }).click()
  await page.getByText('关口点1：').waitFor()
})

journey(
  'what a park uses is told for the time that was chosen last, however late another answer comes',
  async (app) => {
    const { page, simulator } = app
    const station = simulator.world.stations[0] ?? assert.fail()
    const figures = page.getByRole('button', { name: /用电量占比/ })

    // Spent by the first load, so the retry succeeds without lifting it.
    simulator.faults.add({ path: '/basic_data', code: 'B0001', errorMsg: '系统繁忙', times: 1 })
    await app.login('owner')
    await app.open('StationDetail', { stationId: station.id, activeTab: 'run' })
    await page.getByRole('alert').getByText('系统繁忙').waitFor()
    await page.getByText('加载失败，点击重试').click()
    await page.getByRole('tab', { name: '年' }).click()
    await page
      .getByText(/^[\d.]+ \([\d.]+%\) 万kWh$/)
      .first()
      .waitFor()

    await figures.first().waitFor()
    const levels = page.getByRole('radiogroup').last()
    // With times at 1 the delay hits the request for the month, which goes out first. The one for
    // the year overtakes it.
    simulator.faults.add({ path: '/period/electricity', delay: 1500, times: 1 })
    await levels.getByRole('radio', { name: '月' }).click()
    await levels.getByRole('radio', { name: '年' }).click()
    await page.getByText('2026', { exact: true }).waitFor()
    await figures.first().waitFor()
    const ofYear = await figures.allInnerTexts()
    // Longer than the delay of 1500 ms, so the month's answer has come in before the figures are
    // compared again.
    await page.waitForTimeout(2000)
    assert.deepEqual(await figures.allInnerTexts(), ofYear)

    const gate = page.getByRole('link', { name: '关口1' })
    await gate.click()
    await gate.waitFor({ state: 'hidden' })
  },
)
