/*
 * Sends feedback with pictures through the form and checks what arrives at the simulated platform.
 * The first journey gathers three pictures from album and camera, meets an empty text and a failed
 * upload, and then succeeds. The second leaves the form and logs out during an upload, and makes
 * sure nothing is completed under the next user.
 */
import assert from 'node:assert/strict'
import { heard, takeFiles } from '../../steps'
import { journey } from '../../support'

const pictures = ['logo', 'empty-sample'].map((name) => `src/assets/img/components/${name}.png`)

// The camera is granted beforehand, so no permission prompt stands in the way of the video.
journey(
  'a feedback reaches the platform with pictures from the album and the camera',
  { context: { permissions: ['camera'] } },
  async (app) => {
    const { page, simulator } = app
    const button = (name: string | RegExp) => page.getByRole('button', { name })
    const uploads = () => simulator.requests.filter(({ path }) => path.endsWith('/feedbacks/images')).length

    await app.login('owner')
    await page.getByTestId('com.lumora.tavioapp:id/TabMine').click()
    await page.getByText('反馈建议').click()
    await page.getByLabel('反馈内容', { exact: true }).fill('曲线很清楚')

    await button('上传图片').click()
    await takeFiles(page, pictures)
    // One picture is ticked in the album and the other inside its preview. Both must count, as
    // 使用照片(2/5) shows afterwards.
    await page.getByRole('checkbox', { name: '选择' }).first().click()
    await button('预览').nth(1).click()
    await page.getByText('1 / 1').waitFor()
    await page.getByRole('checkbox', { name: '选择' }).last().click()
    await button('返回').last().click()
    // The second click must not reach the button that lies at the same place of the form.
    await page.getByText('使用照片(2/5)').dblclick()
    await page.getByRole('img', { name: '图片2' }).waitFor()
    // Emptied on purpose, so that the first 提交 is refused for want of text.
    await page.getByLabel('反馈内容', { exact: true }).fill('')

    await button('上传图片').click()
    await page.getByText('拍摄').click()
    await page.locator('video').waitFor()
    // videoWidth is 0 until the stream has delivered its size, so the shutter is not pressed
    // before there is a picture.
    await page.waitForFunction(() => document.querySelector('video')?.videoWidth)
    await button('拍照').click()
    await button('重拍').click()
    await button('拍照').click()
    await button('使用照片').click()
    await page.getByRole('img', { name: '图片3' }).waitFor()
    await button('查看图片2').click()
    await page.getByText('2 / 3').waitFor()
    await button('返回').last().click()

    await page.getByRole('radio', { name: '交互体验' }).click()
    await button('提交').click()
    await page.getByText('请输入反馈内容').waitFor()
    await page.getByLabel('反馈内容').fill('曲线很清楚，谢谢！')

    // Fails the first upload alone. One counted request proves that the pictures go one after
    // another and that a failure stops the rest and the feedback itself.
    simulator.faults.add({ path: '/feedbacks/images', code: 'B0001', errorMsg: '系统繁忙', times: 1 })
    await button('提交').click()
    await page.getByText('第1张图片未能上传：系统繁忙').waitFor()
    assert.equal(uploads(), 1, 'nothing follows a picture that failed')
    assert.equal(simulator.world.feedback.length, 0)

    await button('提交').click()
    await page.getByText('提交成功').waitFor()
    // The default lets a world without feedback fail in the comparison, not in the destructuring.
    // The keys are taken out because the files behind them are compared separately.
    const [{ imageFileKeys, ...feedback } = {}] = simulator.world.feedback
    assert.deepEqual(feedback, {
      from: '1001',
      type: 4,
      content: '曲线很清楚，谢谢！',
      contractInformation: '13800000001',
      channel: 'TAVIO-App',
    })
    // Wrapping and flattening accepts a single key as well as a list of keys.
    const sent = [imageFileKeys].flat().map((key) => simulator.world.uploads.get(String(key)))
    // ffd8 are the two bytes a JPEG file begins with. So the PNG pictures arrive converted, named
    // by their position from 0.
    assert.deepEqual(
      sent.map((file) => [file?.name, file?.content.subarray(0, 2).toString('hex')]),
      ['0.jpg', '1.jpg', '2.jpg'].map((name) => [name, 'ffd8']),
    )
  },
)

journey('a form takes no entries while it is sent, and what it sends is never sent by the next user', async (app) => {
  const { page, simulator } = app
  const content = page.getByLabel('反馈内容', { exact: true })
  const uploads = () => simulator.requests.filter(({ path }) => path.endsWith('/feedbacks/images')).length

  await app.login('owner')
  await page.getByTestId('com.lumora.tavioapp:id/TabMine').click()
  await page.getByText('反馈建议').click()
  await content.fill('曲线很清楚')
  await page.getByRole('button', { name: '上传图片' }).click()
  await takeFiles(page, pictures.slice(0, 1))
  await page.getByRole('checkbox', { name: '选择' }).first().click()
  await page.getByText('使用照片(1/5)').click()
  await page.getByRole('img', { name: '图片1' }).waitFor()

  // Eight seconds leave room to leave the form and log out while the picture is still on its way.
  simulator.faults.add({ path: '/feedbacks/images', delay: 8000 })
  await page.getByRole('button', { name: '提交' }).click()
  await heard('the picture is on its way', () => uploads() === 1)
  await page.getByTestId('toast-layer').click()
  // Playwright waits for an element to be clickable, so giving up after 500 ms shows that the
  // field cannot be reached.
  await assert.rejects(content.click({ timeout: 500 }))

  await page.getByRole('button', { name: '返回' }).click()
  await page.getByText('设置', { exact: true }).click()
  await page.getByText('退出当前账号').click()
  await page.getByText('确定', { exact: true }).click()
  // Set up before the login, because the delayed answer may come in while the next user logs in.
  const arrival = page.waitForResponse((response) => response.url().endsWith('/feedbacks/images'))
  await app.login('partner')
  await arrival
  // Absence can be checked only after a pause, in which a message or the feedback would have
  // appeared.
  await page.waitForTimeout(500)
  assert.equal(await page.getByText(/提交成功|未能上传/).count(), 0)
  assert.deepEqual(simulator.world.feedback, [])
})
