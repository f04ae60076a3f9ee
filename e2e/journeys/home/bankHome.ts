/*
 * Shows the home of a bank with a survey in front and one failing figure, then leaves it for a
 * stage of the projects and returns. The return has to fetch the figures again but not bring the
 * survey back.
 */
import assert from 'node:assert/strict'
import { journey } from '../../support'

journey(
  'a bank sees what it has lent, looks at a stage of its projects and comes back to fresh figures',
  async (app) => {
    const { page, simulator } = app
    const invitation = page.getByText('满意度调查')
    const retry = page.getByText('加载失败，点击重试')

    simulator.world.prompts.satisfaction = true
    const repair = simulator.faults.add({ path: '/finance/period', code: 'B0001', errorMsg: '系统繁忙' })
    await app.login('bank')
    await invitation.waitFor()
    await page.getByRole('button', { name: '关闭' }).click()
    await page.getByText('江南惠农银行').waitFor()

    await retry.waitFor()
    repair()
    await retry.click()
    await page.getByRole('link', { name: /^并网 [1-9]/ }).click()
    await page.getByText('金融授信总额').waitFor({ state: 'hidden' })

    // Listening starts before the home is opened, or a quick answer could be missed.
    const refreshed = page.waitForResponse((response) => response.url().endsWith('/finance/count'))
    await app.open('TabHome')
    await refreshed
    await page.getByText('金融授信总额').waitFor()
    assert.equal(await invitation.count(), 0)
  },
)
