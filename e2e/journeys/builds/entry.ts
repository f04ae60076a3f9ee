import assert from 'node:assert/strict'
import { qrCode } from '../../../artwork/kit/qrCode'
import { render } from '../../../simulator/site/pictures'
import { draw, heard, takeFiles } from '../../steps'
import { journey, personIn } from '../../support'

const [typed, scanned, forgotten] = ['LM110K2026060001', 'LM110K2026060002', 'LM110K2026060003']

journey(
  'a builder enters devices, typed and read from a picture, and none of it is lost on the way',
  { context: { permissions: ['camera'] } },
  async (app) => {
    const { page, simulator } = app
    const { world, faults, requests } = simulator
    const button = (name: string) => page.getByRole('button', { name, exact: true })
    const field = (name: string) => page.getByRole('textbox', { name, exact: true })
    const registrations = () => requests.filter(({ path }) => path.endsWith('/devices/batch')).length

    /** Takes a picture of a label from the album, or leaves it there. */
    async function scan(code: string, taken = true) {
      await button('上传图片').click()
      const picture = await render(qrCode(code), 600)
      await takeFiles(page, { name: 'label.png', mimeType: 'image/png', buffer: picture.asPng() })
      if (taken) await page.getByRole('checkbox', { name: '选择' }).first().click()
      await page.getByText(/^使用照片/).click()
    }

    /** Holds a label before the camera. */
    async function show(code: string) {
      const picture = await render(qrCode(code), 400)
      await page.evaluate(
        async (source) => {
          const label = new Image()
          label.src = source
          await label.decode()
          const view = document.createElement('canvas')
          Object.assign(view, { width: 640, height: 480 })
          setInterval(() => view.getContext('2d')?.drawImage(label, 120, 40), 100)
          navigator.mediaDevices.getUserMedia = async () => view.captureStream()
        },
        `data:image/png;base64,${picture.asPng().toString('base64')}`,
      )
    }

    const partner = personIn(world, 'partner')
    const build = world.builds.of(world.stationsOf(partner)).find(({ status }) => status === 10)
    assert.ok(build)
    const entered = () => build.entries.map(({ code }) => code)
    await app.login('partner')
    await app.open('StationBuildCycle', { id: build.station.id, name: build.station.name })

    await button('逆变器SN录入').click()
    await field('设备SN').fill(typed.slice(1))
    await button('确定').click()
    await page.getByText('SN号无法识别!').waitFor()
    await field('设备SN').fill(typed)
    await button('确定').click()
    await button(`移除${typed}`).waitFor()

    // Whoever leaves the scanner without a code finds the sheet as it was.
    await button('扫描设备SN').click()
    await page.getByText('轻触点亮').click()
    await page.getByText('轻触关闭').waitFor()
    await button('返回').last().click()
    await button(`移除${typed}`).waitFor()
    assert.equal(await field('设备SN').inputValue(), typed)

    await button('扫描设备SN').click()
    await scan(scanned, false)
    await page.waitForTimeout(500)
    assert.equal(await page.getByText('图片错误').count(), 0, 'nothing is wrong with no picture')
    await scan('no code of an inverter')
    await scan(`https://label.example/g/i?l=0&code=${scanned}`)
    await page.getByText(`扫码内容：${scanned}`).waitFor()
    await button('确定').click()
    await page.waitForFunction(
      (sn) => [...document.querySelectorAll('input')].some(({ value }) => value === sn),
      scanned,
    )
    await button('确定').click()
    await button(`移除${scanned}`).waitFor()
    await field('设备SN').fill(forgotten)

    faults.add({ path: '/devices/batch', code: 'B0001', errorMsg: '系统繁忙', times: 1 })
    await button('确认').click()
    await page.getByText('系统繁忙').waitFor()
    faults.add({ path: '/devices/batch', delay: 600, times: 1 })
    await button('确认').dblclick()
    await page.getByText(`${forgotten}未点击“确定”，尚未录入`).waitFor()
    await page.getByText('逆变器已录入： 2 台').waitFor()
    assert.deepEqual(entered(), [typed, scanned])
    assert.equal(registrations(), 2, 'one was refused, one sent')

    // The code of an inverter is none of a meter's business.
    faults.add({ path: '/attributes', code: 'B0001', times: 1 })
    await button('电能表SN录入').click()
    await page.getByText('加载失败，点击重试').click()
    await page.getByRole('radio', { name: '中电' }).click()
    assert.equal(await field('设备SN').inputValue(), '')
    await field('设备SN').fill('77')
    await button('确认').click()
    await page.getByText('请录入SN!').waitFor()
    await button('确定').click()
    await show('GRID 1')
    await button('扫描对应国网电表号').click()
    await page.getByText('扫码内容：GRID 1').waitFor()
    await button('重新扫描').click()
    await page.getByText('轻触点亮').waitFor()
    await page.getByText('扫码内容：GRID 1').waitFor()
    await button('确定').last().click()
    await button('移除77').waitFor()
    assert.equal(await field('对应国网电表号').inputValue(), 'GRID 1')
    await button('确认').click()
    await page.getByText('数据采集器已录入： 1 台').waitFor()
    assert.deepEqual(build.entries.at(-1)?.attributes, { Manufacturer: 'CET', MeterModel: '', NEMN: 'GRID 1' })

    await button('红外数据采集器SN录入').click()
    await field('设备SN').fill('88')
    await button('确定').click()
    await button('确认').click()
    await page.getByText('请选择电表厂家').waitFor()
    await page.getByRole('radio', { name: '远衡仪表' }).click()
    await field('倍率').fill('80倍')
    await button('确认').click()
    await page.getByText('倍率只能是数字，请重新录入').waitFor()
    await field('倍率').fill('80')
    await button('确认').click()
    await page.getByText('数据采集器已录入： 2 台').waitFor()
    assert.deepEqual(build.entries.at(-1)?.attributes, { Manufacturer: 'YH', Coefficient: '80' })

    await button('确认').waitFor({ state: 'detached' })
    await draw(page.getByText(`SN：${scanned}`), -80, 0)
    await button('删除').last().click()
    await heard('the last device is gone', () => !entered().includes(scanned))
    await page.getByText('逆变器已录入： 1 台').waitFor()
  },
)
