/*
 * Tries the controls with which something is picked: date wheels, album pictures, option lists, a
 * month sheet and rows that are drawn aside. Keys, wheel and drags are used in turn, and the
 * result is read from roles, names and positions. The date journey brings the wheels to known rows
 * before it drags, and the row journey measures the closed position before it moves anything.
 */
import assert from 'node:assert/strict'
import { readFileSync } from 'node:fs'
import { draw, heard, takeFiles } from '../../steps'
import { journey } from '../../support'

journey('the wheels of a date turn by keys, mouse wheel and drag', async (app) => {
  const { page } = app
  await app.login('owner')
  const button = (name: string | RegExp) => page.getByRole('button', { name })
  const wheel = (name: string) => page.getByRole('spinbutton', { name, exact: true })
  // Waits for the wheel of that name to report exactly this row.
  const stands = (name: string, row: string) =>
    page.locator(`[aria-label="${name}"][aria-valuetext="${row}"]`).waitFor()

  await app.open('DemoGallery', { screen: 'DatePickerDemo' })
  // The button has no name as long as no date is chosen; at the end it is found by the date.
  await button(/^$/).click()
  // Parsing stops at the sign after the digits, so "2026年" gives 2026. ArrowUp is expected to lead
  // to the year before, hence 2025.
  const year = Number.parseInt((await wheel('年').getAttribute('aria-valuetext')) ?? '', 10) - 1
  await wheel('年').press('ArrowUp')
  await stands('年', `${year}年`)
  for (const name of ['月', '日']) {
    await wheel(name).hover()
    // Far more than needed, so the wheel has to stop at its first row, 01.
    await page.mouse.wheel(0, -2000)
    await stands(name, `01${name}`)
  }
  const { height } = (await wheel('日').boundingBox()) ?? assert.fail()
  // Seven rows share the wheel's height. Drawing up by two of them leads from 01 to 03.
  const row = height / 7
  await draw(wheel('日'), 0, -2 * row)
  await stands('日', '03日')
  await button('确定').click()
  await button(`${year}-01-03`).waitFor()
})

journey('pictures come from the album in the order of selection and open over the whole screen', async (app) => {
  const { page } = app
  await app.login('owner')
  await app.open('DemoGallery', { screen: 'CameraDemo1' })
  await page.getByText('立即上传').click()
  const buffer = readFileSync('src/assets/img/components/logo.png')
  await takeFiles(
    page,
    ['a.png', 'b.png', 'c.png'].map((name) => ({ name, mimeType: 'image/png', buffer })),
  )
  const select = page.getByRole('checkbox', { name: '选择' })
  // The third picture is ticked before the first, so the first one must bear the number 2.
  await select.nth(2).click()
  await select.nth(0).click()
  await page.getByRole('checkbox', { name: '选择', checked: true }).first().getByText('2').waitFor()
  await page.getByText('使用照片(2/9)').click()
  await page.getByRole('button', { name: '查看图片' }).nth(1).click()
  await page.getByText('1 / 1').waitFor()
  await page.getByRole('button', { name: '返回' }).last().click()
  await page.getByText('立即上传').waitFor()
})

journey('options can be chosen without a mouse, and lists open at what is chosen', async (app) => {
  const { page } = app
  await app.login('owner')
  await app.open('ComponentStates', { family: 'inputs' })
  await page.getByRole('radio', { name: '充电桩' }).first().press(' ')
  await page.getByRole('button', { name: '系统 充电桩' }).waitFor()

  await page.getByRole('button', { name: '设备' }).press('Enter')
  const chosen = await page.getByRole('option', { name: '第13台逆变器', selected: true }).elementHandle()
  // The chosen option must lie wholly within the lower half of the window. A missing element gives
  // 0 for both edges and does not pass.
  await page.waitForFunction((option) => {
    const { top = 0, bottom = 0 } = option?.getBoundingClientRect() ?? {}
    return top > innerHeight / 2 && bottom < innerHeight
  }, chosen)
  await page.getByRole('option', { name: '第15台逆变器' }).press(' ')
  await page.getByRole('button', { name: '设备 第15台逆变器' }).waitFor()

  await app.open('ComponentStates', { family: 'dialogs' })
  await page.getByRole('button', { name: '选择月份' }).click()
  const january = page.getByRole('button', { name: '2026年1月', exact: true })
  await january.click()
  await page.getByRole('button', { name: '确认', exact: true }).click()
  await january.waitFor({ state: 'detached' })
})

journey('a mouse draws one row at a time aside from its button, and the Tab key uncovers it', async (app) => {
  const { page } = app
  await app.login('owner')
  await app.open('ComponentStates', { family: 'inputs' })
  const first = page.getByRole('button', { name: '组串式逆变器 A1' })
  const second = page.getByRole('button', { name: '组串式逆变器 A2' })
  await second.scrollIntoViewIfNeeded()
  const left = async (row: typeof first) => (await row.boundingBox())?.x ?? assert.fail()
  const closed = await left(first)
  // Distance from the closed position, negative when the row is drawn to the left.
  const away = async (row: typeof first) => Math.round((await left(row)) - closed)
  // The places are compared as text, such as "-48,0", so a rounded -0 equals 0.
  const rest = (...places: number[]) =>
    heard(`the rows rest at ${places}`, async () => `${[await away(first), await away(second)]}` === `${places}`)

  // The row is drawn by 80 but must come to rest at 48.
  await draw(first, -80, 0)
  await rest(-48, 0)
  await draw(second, -80, 0)
  // Drawing the second row must also close the first.
  await rest(0, -60)
  // A press without movement closes the row, and must not open what it stands for.
  await draw(second, 0, 0)
  await rest(0, 0)
  assert.equal(await page.getByText(/^打开：/).innerText(), '打开：', 'neither moving nor closing a row opens it')

  await first.click()
  // From the first row the focus moves on to the second row's button, which must uncover itself;
  // Enter then removes that row.
  await page.keyboard.press('Tab')
  await rest(0, -60)
  await page.keyboard.press('Enter')
  await second.waitFor({ state: 'detached' })
})
