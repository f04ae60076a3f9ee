/*
 * Reads notices and messages from the message centre and from tapped notifications, and sets what
 * is pushed. A notice is shown in a sandboxed frame, so its text and buttons are looked for inside
 * that frame, while the recorded requests tell whether it counts as read. The first journey needs
 * its order: a notice is read singly before all are marked, and the unread dot is checked after
 * that. The second journey tries a refused setting before a successful one.
 */
import assert from 'node:assert/strict'
import { survivesOutage } from '../../outage'
import { heard } from '../../steps'
import { journey, personIn } from '../../support'

journey(
  'announcements are read from the message centre and from notifications, and their dot goes out',
  async (app) => {
    const { page, simulator } = app
    // Charts of the home lie below it.
    const frame = page.locator('iframe[sandbox]')
    const notice = frame.contentFrame()
    const row = page.getByRole('button', { name: '系统通知' })

    await app.login('owner')
    await page.getByTestId('com.lumora.tavioapp:id/Messages').click()
    await row.getByLabel('未读').waitFor()
    await row.click()

    const [newest, older] = simulator.world.notices.of(
      personIn(simulator.world, 'owner'),
      simulator.world.stations,
      'system',
    )
    assert.ok(newest && older)
    const card = page.getByText(newest.about.content).first()
    // The first load fails once, and the frame must still offer a way to close it.
    simulator.faults.add({ path: `/v1/notification/${newest.about.id}`, code: 'B0001', errorMsg: '系统繁忙', times: 1 })
    await card.click()
    await notice.getByText('加载失败').waitFor()
    await notice.getByRole('button', { name: '关闭' }).click()
    await frame.waitFor({ state: 'detached' })

    // The style that a text brings is its own: it covers or hides no button.
    await page.route(`**/v1/notification/${newest.about.id}*`, async (route) => {
      // The real answer is fetched and only its content replaced, so the rest stays as the
      // simulator gave it.
      const response = await route.fetch()
      const answer = await response.json()
      const cover = 'position: fixed; top: 0; left: 0; width: 100%; height: 100%; z-index: 9'
      const style = '<style>button, i { display: none }</style>'
      // The text hides buttons, closes a div it never opened and spreads a paragraph over the
      // whole frame.
      const text = `${style}</div><i>草稿</i><p style="${cover}">${newest.about.content}</p>`
      await route.fulfill({ response, json: { ...answer, data: { content: JSON.stringify(text) } } })
    })
    await card.click()
    await notice.getByText(newest.about.content).waitFor()
    // The hidden word proves that the text's own style took effect; the click that follows proves
    // that it did not reach the button.
    assert.ok(await notice.getByText('草稿').isHidden())
    await notice.getByRole('button', { name: '我知道了' }).click()
    await frame.waitFor({ state: 'detached' })
    // The content is fetched by about.id, but the notice is marked as read by its own id.
    await heard('it counts as read', () =>
      simulator.requests.some(({ path }) => path.endsWith(`/unread/clear/${newest.id}`)),
    )

    // The list is in front already, and the second tap is for another notice.
    for (const { about } of [older, newest]) {
      // The older notice comes first, so the second tap must replace what was shown before.
      simulator.push.tap({ pageKey: 'versionMessage', params: { id: about.id } })
      await notice.getByText(about.content).waitFor()
      await page.getByRole('dialog').waitFor()
      await page.keyboard.press('Escape')
      await frame.waitFor({ state: 'detached' })
    }

    await page.getByText('全部已读').click()
    await heard('all count as read', () =>
      simulator.requests.some(({ path }) => path.endsWith('/tavio-ovik-system/unread/clear')),
    )
    await page.getByRole('button', { name: '返回' }).last().click()
    // The dot is gone only after the centre is in front again.
    await row.getByLabel('未读').waitFor({ state: 'detached' })
    await survivesOutage(app, 'Messages')
  },
)

journey('a user of "2.0" chooses what is pushed, and follows an older message to its inverter', async (app) => {
  const { page, simulator } = app
  const alarms = page.getByRole('switch', { name: '设备告警' })
  // Waits for the switch to stand this way, since it may change only after the answer.
  const isOn = (on: boolean) => page.getByRole('switch', { name: '设备告警', checked: on }).waitFor()

  await app.login('partner')
  await app.open('MsSetting')
  await isOn(true)
  simulator.faults.add({ path: '/message/update/config', code: 'B0001', errorMsg: '系统繁忙', times: 1 })
  await alarms.click()
  await page.getByText('系统繁忙').waitFor()
  // A refused change must leave the switch on. The fault is then used up, so the next tap
  // succeeds.
  await isOn(true)
  await alarms.click()
  await isOn(false)

  await app.open('MsList')
  await page
    .getByRole('button', { name: /^设备告警/ })
    .first()
    .click()
  await page.getByText('排查建议').waitFor()
  // The serial number leads from the message to the inverter's own page with its curve and
  // records.
  await page.getByText('SN：').click()
  await page.getByText('24小时功率曲线').waitFor()
  await page.getByText(/此设备已有\d+条运维记录/).waitFor()
})
