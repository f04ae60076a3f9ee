/*
 * Drives sample and demo screens of the interface parts in a browser: toasts, sheets, tabs,
 * panels, sliders, inputs and the themed package. Each journey logs in first, opens a screen, acts
 * on it and waits for what the page then shows, so a wait that runs out is itself a failure. The
 * journeys share no state beyond the helpers at the top. Toasts need care between steps: one that
 * is still up would upset the next count of alerts, which is why they are tapped away before going
 * on.
 */
import assert from 'node:assert/strict'
import type { Page } from 'playwright-core'
import { reachable, tapBeside } from '../../steps'
import { type App, journey } from '../../support'

/** Opens the samples of one family of components. */
const samples = (app: App, family: string) => app.open('ComponentStates', { family })

/**
 * A click by coordinates hits whatever lies on top at that point. A locator's click would instead
 * wait until its own element is uncovered, so it could not show what a covering toast does with a
 * tap.
 */
async function tapAt(page: Page, x: number, y: number) {
  await reachable(page)
  await page.mouse.click(x, y)
}

/** Waits for a toast and taps it away. */
async function tapAway(page: Page, text: string) {
  const toast = page.getByRole('alert').filter({ hasText: text })
  await toast.waitFor()
  // Toasts that wait for their turn must not be in the page yet, so the count covers every alert
  // and not just the one with this text.
  assert.equal(await page.getByRole('alert').count(), 1, 'one at a time')
  // The point is fixed and does not depend on the toast's own box.
  await tapAt(page, 187, 100)
  // Without this wait the next call could still count the old toast beside the new one.
  await toast.waitFor({ state: 'detached' })
}

journey('toasts take turns, cover what lies below them and stand in front of windows', async (app) => {
  const { page } = app
  await app.login('owner')
  const button = (name: string) => page.getByRole('button', { name, exact: true })
  await app.open('DemoGallery', { screen: 'ToastDemo' })

  await button('多个toast').click()
  for (const text of ['多个toast', '自动执行01', '自动执行02']) await tapAway(page, text)

  await button('long toast').click()
  // The button is measured for a tap by coordinates, because the toast is expected to lie over it.
  // Without a box the tap would go to (20, 20).
  const { x = 0, y = 0 } = (await button('Open Modal').boundingBox()) ?? {}
  await page.getByRole('alert').waitFor()
  await tapAt(page, x + 20, y + 20)
  await page.getByRole('alert').waitFor({ state: 'detached' })
  // Had the tap gone through the toast to the button below, a dialog would be open now.
  assert.equal(await page.getByRole('dialog').count(), 0, 'the first tap only hides the toast')

  await button('Open Modal').click()
  await button('Hello Toast').click()
  // The toast has to be found inside the dialog's element; one drawn elsewhere in the page would
  // not count.
  await page.getByRole('dialog').getByRole('alert').waitFor()
  await tapAway(page, 'hello')
  await button('Hide Modal').click()
  await page.getByRole('dialog').waitFor({ state: 'detached' })

  await button('test close loading').click()
  // No tap comes between the two texts, so the second has to appear without the first being tapped
  // away.
  for (const text of ['测试', 'hello']) await page.getByRole('alert').filter({ hasText: text }).waitFor()
  assert.equal(await page.getByRole('progressbar').count(), 0, 'each loading sign was closed')
  await tapAway(page, 'hello')
})

journey('sheets report the choice, and only what allows it closes beside its content', async (app) => {
  const { page } = app
  await app.login('owner')
  await samples(app, 'dialogs')
  const open = (name: string) => page.getByRole('button', { name, exact: true }).click()

  await open('ActionSheet')
  await page.getByRole('button', { name: '从相册选择' }).click()
  await tapAway(page, '选了第2项')

  await open('ActionSheetOptions')
  await page.getByRole('radio', { name: '按月' }).click()
  await page.getByRole('dialog').waitFor({ state: 'detached' })
  // The sheet is opened again to see that the choice was kept: the radio must now be found
  // checked.
  await open('ActionSheetOptions')
  await page.getByRole('radio', { name: '按月', checked: true }).waitFor()
  await tapBeside(page)
  await page.getByRole('dialog').waitFor({ state: 'detached' })

  await open('TitleModal')
  // This tap must not close the window. If it did, the close button on the next line could not be
  // found.
  await tapBeside(page)
  await page.getByRole('button', { name: '关闭' }).click()
  await page.getByRole('dialog').waitFor({ state: 'detached' })
})

journey(
  'in "2.0" tabs show their screens, a new list of them begins anew, and the active one stays in view',
  async (app) => {
    const { page } = app
    const tab = (name: string) => page.getByRole('tab', { name, exact: true })
    const selected = page.getByRole('tab', { selected: true })

    await app.login('investor')
    await app.open('Home', { screen: 'TabsDemo' })
    await page.getByText('Profit').waitFor()
    await tab('收益').click()
    await page.getByRole('button', { name: '切换' }).click()
    await page.getByText('Run').waitFor()
    // The new list has to start with this tab selected, although no tab of it was tapped.
    await tab('运行').and(selected).waitFor()

    await samples(app, 'tabs')
    // The handle pins one element, so that its position can be read inside the page.
    const last = await tab('第12类应用').elementHandle()
    await last?.click()
    // The tab's right edge must come within a width of 375: at 380 the wait goes on, at 375 it
    // ends. A missing element counts as 999 and never passes.
    await page.waitForFunction((element) => (element?.getBoundingClientRect().right ?? 999) <= 375, last)
    await tab('第12类应用').and(selected).waitFor()
  },
)

journey('panels open and close, steps and sliders can be pressed, and inputs explain what is wrong', async (app) => {
  const { page } = app
  await app.login('owner')
  await samples(app, 'cards')
  await page.getByRole('button', { name: '2025-12' }).click()
  await page.getByText('展开：1、2').waitFor()
  // This panel was open from the start: after the first press the text lists 1 and 2, and this
  // press leaves 2 alone.
  await page.getByRole('button', { name: '2026-01' }).click()
  await page.getByText('展开：2', { exact: true }).waitFor()
  await page.getByText('一月的内容').waitFor({ state: 'hidden' })
  await page.getByRole('button', { name: '甲' }).click()
  await page.getByRole('button', { name: '乙' }).click()
  // Opening the second panel must take the first one's content out of the page, not merely hide
  // it.
  await page.getByText('甲的内容').waitFor({ state: 'detached' })

  await samples(app, 'steps')
  await page.getByRole('radio', { name: '12.18' }).last().click()
  await page.getByText('已选 12.18').waitFor()

  await app.open('DemoGallery', { screen: 'Demo' })
  const complaint = (text: string) => page.getByRole('alert').filter({ hasText: text })
  const name = page.getByLabel('名字'.repeat(6))
  // Entering and leaving the field without typing must bring no complaint.
  await name.focus()
  await name.blur()
  assert.equal(await page.getByRole('alert').count(), 0, 'nothing is wrong before the first edit')
  await name.fill('Lin')
  await complaint('必须输入中文').waitFor()
  await name.fill('')
  await complaint('名字不能为空').waitFor()
  await name.fill('林知远')
  // The match is by part of the text, so this also covers the complaint about an empty name.
  await complaint('名字').waitFor({ state: 'detached' })
  await page.getByLabel('邮箱').fill('lin.example')
  await complaint('不合法的邮箱').waitFor()
})

journey('small controls are hit beside their pictures, too, and keys do what a finger does', async (app) => {
  const { page } = app
  await app.login('owner')
  await samples(app, 'dialogs')
  const { x = 0, y = 0 } = (await page.getByRole('button', { name: '筛选' }).locator('img').boundingBox()) ?? {}
  // The point lies 10 to the left of and above the picture's corner, so the button must react
  // beyond its picture.
  await tapAt(page, x - 10, y - 10)
  const dialog = page.getByRole('dialog', { name: '筛选' })
  // The keys take turns: Escape closes the open dialog, Enter opens it again, Escape closes it
  // once more. Enter works only if the focus has gone back to the button. Waiting for the state
  // before each press keeps a key from arriving too early.
  for (const key of ['Escape', 'Enter', 'Escape']) {
    await dialog.waitFor({ state: key === 'Escape' ? 'visible' : 'detached' })
    await page.keyboard.press(key)
  }
  await dialog.waitFor({ state: 'detached' })

  await samples(app, 'cards')
  await page.getByText('更新于 --').press('Enter')
  await page.getByRole('dialog').getByText('数据核验中').waitFor()
  // Nothing here closes the dialog, so it has to go by itself.
  await page.getByRole('dialog').waitFor({ state: 'detached' })
  assert.equal(await page.getByRole('alert').count(), 0, 'the card around the figure was not pressed')

  await samples(app, 'tabs')
  await page.getByRole('tab', { name: '已完成' }).press(' ')
  await page.getByRole('tab', { name: '已完成', selected: true }).waitFor()
  // A tap close to the left edge must lead away from this screen.
  await tapAt(page, 2, 75)
  await page.getByRole('heading', { name: '组件 · 页签' }).waitFor({ state: 'hidden' })
})

journey('the package’s components follow their theme, and their toasts reach the app', async (app) => {
  const { page } = app
  await app.login('owner')
  await samples(app, 'package')
  // Reads the computed colour of the first div inside the button, so it tells what the theme
  // really yields.
  const background = (name: string) =>
    page
      .getByRole('button', { name, exact: true })
      .locator('div')
      .first()
      .evaluate((body) => getComputedStyle(body).backgroundColor)
  assert.equal(await background('primary'), 'rgb(10, 117, 238)')
  await page.getByRole('button', { name: '主题 default' }).click()
  await page.getByRole('button', { name: '主题 morsk-light' }).waitFor()
  assert.equal(await background('primary'), 'rgb(255, 190, 0)')

  await page.getByRole('button', { name: '提示' }).click()
  await tapAway(page, '基础包的提示')

  const mail = page.getByRole('textbox', { name: '邮箱' })
  await mail.focus()
  await mail.blur()
  // Here leaving the untouched field is enough for a complaint, unlike the name field of the demo
  // screen above.
  await page.getByRole('alert').filter({ hasText: '邮箱格式不合法' }).waitFor()
  await page.getByRole('radio', { name: '高' }).click()
  await page.getByText('已选第3档').waitFor()

  await page.getByRole('button', { name: '系统' }).click()
  await page.getByRole('option', { name: '储能' }).click()
  assert.equal(await page.getByRole('textbox', { name: '系统' }).inputValue(), '储能')

  // A window that closes gives the focus back, which may scroll the page.
  await page.getByRole('dialog').waitFor({ state: 'detached' })
  // The wheel acts on what lies under the mouse, so the mouse has to be over the list first.
  await page.getByText('第1行', { exact: true }).hover()
  await page.mouse.wheel(0, 2000)
  await page.getByText('第20行').waitFor({ state: 'attached' })
})
