import assert from 'node:assert/strict'
import { journey } from '../../support'

journey('the older workspace introduces itself once, before any other window', { introduction: true }, async (app) => {
  const { page, simulator } = app
  simulator.world.prompts.update = 'offered'
  const button = (name: string) => page.getByRole('button', { name, exact: true })
  const update = page.getByText('去更新')

  await app.login('investor')
  await button('下一步').waitFor()
  assert.equal(await button('上一步').count(), 0)
  for (let turned = 0; turned < 7; turned++) {
    const next = page.getByRole('img', { name: `功能介绍${turned + 2}` })
    await button('下一步').click()
    await page.waitForFunction((slide) => slide?.getBoundingClientRect().left === 0, await next.elementHandle())
  }
  await button('上一步').waitFor({ state: 'detached' })
  assert.equal(await update.count(), 0)
  await button('知道了').click()
  await update.waitFor()

  await page.reload()
  await update.waitFor()
  assert.equal(await page.getByRole('img', { name: '功能介绍1' }).count(), 0)
})
