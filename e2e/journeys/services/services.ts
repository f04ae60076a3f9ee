/*
 * Checks the page of services in both layouts: how tabs and scrolling follow each other, how a web
 * app is opened and recorded, and which groups a user gets. The second journey also delays an
 * answer to see that it does not pull the user away from where he has gone since.
 */
import assert from 'node:assert/strict'
import { heard, webPageIn } from '../../steps'
import { journey, personIn } from '../../support'

journey('the grid of services follows its tabs, opens a web app and keeps the token to itself', async (app) => {
  const { page, simulator } = app
  const tab = (name: string) => page.getByRole('tab', { name })
  const notice = page.getByText('功能开发中 敬请期待...')
  const selected = page.getByRole('tab', { selected: true })

  await app.login('owner')
  await page.getByText('更多应用').click()
  await tab('增值服务').click()
  await page.getByText('配储测算').click()
  await notice.waitFor()
  await notice.waitFor({ state: 'hidden' })

  // The wheel acts on whatever lies under the mouse, so the pointer goes over the grid first. The
  // long way up must then select the first group's tab without a click.
  await page.getByText('光伏测算').hover()
  await page.mouse.wheel(0, -5000)
  await selected.filter({ hasText: '基础服务' }).waitFor()

  await tab('投建管理').click()
  await page.getByText('项目管理').click()
  const webApp = webPageIn(page).getByText(/建设中|调试中/)
  await webApp.first().waitFor()
  const view = () => simulator.tracked.find(({ componentId }) => componentId === 'SupportWebView')
  await heard('the web app counts as seen', () => view() !== undefined)
  // The record is searched as text: the user's id may stay readable, while the token has to appear
  // as three stars.
  assert.match(JSON.stringify(view()), /proManagement\?puserid=S1001&ptoken=\*\*\*/)
})

journey('in workspace 2.0 permissions and identities decide which services there are', async (app) => {
  const { page, simulator } = app
  // allTextContents() does not wait, so an entry of the grid has to be there before the headings
  // are read.
  const services = async () => {
    await page.getByRole('button', { name: '应用', exact: true }).click()
    await page.getByText('资产台账').waitFor()
    return page.getByRole('heading').allTextContents()
  }

  const partner = personIn(simulator.world, 'partner')
  // Grants every permission except one; the headings compared below are what remains.
  partner.permitted = (id) => id !== 'SmartOperation'
  await app.login('partner')
  assert.deepEqual(await services(), ['应用', '基础服务', '投建一体化', '收益结算'])
  await page.getByText('快速建站').waitFor()

  simulator.faults.add({ path: '/app_home_page', delay: 1000, times: 1 })
  // Listening starts before the click, so the answer cannot slip past.
  const late = page.waitForResponse(/app_home_page/)
  await page.getByRole('link', { name: '运维超脑', exact: true }).click()
  await page.getByRole('button', { name: '我的', exact: true }).click()
  await late
  // Gives the late answer time to open a screen, which is what must not happen.
  await page.waitForTimeout(300)
  assert.ok(await page.getByText('反馈建议').isVisible(), 'a late answer calls nobody away')

  // Called for its navigation alone. The delay is used up, so this time the link leads on.
  await services()
  await page.getByRole('link', { name: '运维超脑', exact: true }).click()
  await page.getByText('资产台账').waitFor({ state: 'hidden' })
})
