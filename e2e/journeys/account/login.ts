import assert from 'node:assert/strict'
import { heard, leaveAndReturn } from '../../steps'
import { accounts, journey } from '../../support'

journey(
  'after the consent a code logs in: not a wrong one, not without a network, but a pasted one',
  { context: { permissions: ['clipboard-read', 'clipboard-write'] } },
  async (app) => {
    const { page, simulator } = app
    const consent = page.getByText('用户协议与隐私保护')
    const home = page.getByTestId('com.lumora.tavioapp:id/TabHome')
    const told = async (text: string) => {
      await page.getByText(text).waitFor()
      await page.getByText(text).waitFor({ state: 'hidden' })
    }

    await page.getByText('不同意').click()
    await page.waitForURL('about:blank')
    await page.goto(simulator.url)
    await page.getByText('《隐私政策》').click()
    await consent.waitFor({ state: 'hidden' })
    await page.goBack()
    await consent.waitFor()
    await page.getByText('同意', { exact: true }).click()

    await page.getByPlaceholder('请输入手机号码').fill(accounts.owner)
    await page.getByText('获取验证码').click()
    await page.getByText('请先阅读并同意协议').waitFor()
    await page.getByTestId('checkbox').click()
    await page.getByText('获取验证码').click()

    const code = page.getByLabel('验证码')
    const tried = () => simulator.requests.filter(({ path }) => path.endsWith('/sms-legal-login')).length
    await code.fill('111111')
    await page.getByText('验证码错误，请重新输入').waitFor()
    await code.fill('333333')
    await heard('a code that follows at once is tried, too', () => tried() === 2)
    await told('验证码错误，请重新输入')
    await code.click({ position: { x: 20, y: 20 } })
    for (const _ of '111111') await page.keyboard.press('Backspace')
    assert.equal(await code.inputValue(), '', 'a tap on any box continues behind the last digit')
    await page.context().setOffline(true)
    await code.fill('222222')
    await told('网络不给力，请稍后重试…')
    await page.context().setOffline(false)

    await page.evaluate(() => navigator.clipboard.writeText(' 246 810'))
    await code.selectText()
    await page.keyboard.press('Control+V')
    await home.waitFor()
    await page.reload()
    await home.waitFor()
  },
)

journey('tabs open when the platform allows them: after an outage, and after a refusal', async (app) => {
  const { page, simulator } = app
  const home = page.getByTestId('com.lumora.tavioapp:id/TabHome')

  const heal = ['permissions', 'user_info'].map((path) => simulator.faults.add({ path, cut: true }))
  await app.login('owner')
  await page.getByText('网络不给力，请稍后重试…').waitFor()
  assert.equal(await home.count(), 0)

  for (const end of heal) end()
  await home.waitFor()
  await leaveAndReturn(page)
  await page.getByText('林知远').waitFor()

  const end = simulator.faults.add({ path: 'permissions', errorMsg: '无访问权限' })
  await page.reload()
  await page.getByTestId('com.lumora.tavioapp:id/TabMine').waitFor()
  assert.equal(await home.count(), 0, 'what was allowed before counts no more')
  end()
  await home.waitFor()
})
