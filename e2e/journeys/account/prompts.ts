import assert from 'node:assert/strict'
import { heard, tapBeside } from '../../steps'
import { journey } from '../../support'

journey(
  'introduction, new features, upgrade and questionnaire come one after the other',
  // On a phone as small as this, a window must not put its cross under the system's buttons.
  { introduction: true, context: { viewport: { width: 320, height: 569 } } },
  async (app) => {
    const { page, simulator } = app
    const close = page.getByRole('button', { name: '关闭' })
    const steps = [
      { sign: page.getByLabel('功能介绍1'), end: close },
      { sign: page.getByText('新功能上线').first(), end: page.getByText('我知道了') },
      { sign: page.getByText('去更新'), end: close },
      { sign: page.getByText('点击参与'), end: close },
    ]

    Object.assign(simulator.world.prompts, { newFeatures: true, upgrade: 'offered', survey: true })
    await app.login('partner')
    for (const [index, { sign, end }] of steps.entries()) {
      await sign.waitFor()
      for (const later of steps.slice(index + 1)) assert.equal(await later.sign.count(), 0)
      await end.click()
      await sign.waitFor({ state: 'hidden' })
    }
  },
)

journey('nothing leads past a forced update', async (app) => {
  const { page, simulator } = app
  const update = page.getByText('去更新')

  simulator.world.prompts.update = 'forced'
  await app.login('owner')
  await page.getByRole('dialog').waitFor()
  await page.keyboard.press('Escape')
  await tapBeside(page)
  await page.goBack()
  await heard('the phone is known by its user', () => simulator.push.aliases.length === 1)
  simulator.push.tap({ pageKey: 'warningMessage', params: { id: 1, messageTarget: 1 } })
  await page.getByText('告警通知').last().waitFor()
  await page.waitForTimeout(500)
  assert.ok(await update.isVisible())
  await page.reload()
  await update.waitFor()
  assert.equal(await page.getByRole('button', { name: '关闭' }).count(), 0)
})

journey('whoever looks for an update finds it, whatever waits for him at the tabs', async (app) => {
  const { page, simulator } = app
  const notice = page.getByText('去更新')
  const close = page.getByRole('button', { name: '关闭' })

  Object.assign(simulator.world.prompts, { releasePictures: true, upgrade: 'offered' })
  await app.login('owner')
  await page.getByText('我知道了').waitFor()
  // As a tapped notification does it.
  await app.open('AboutUs')
  await notice.waitFor()
  await close.click()
  await notice.waitFor({ state: 'hidden' })
  await page.getByText('检查更新').click()
  await notice.waitFor()
  await close.click()
  await page.getByRole('button', { name: '返回' }).last().click()
  await page.getByText('我知道了').click()
  // The tabs had the same notice.
  await page.waitForTimeout(500)
  assert.equal(await page.getByRole('dialog').count(), 0)
})
