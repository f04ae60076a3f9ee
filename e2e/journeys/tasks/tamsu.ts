import assert from 'node:assert/strict'
import { taskStatus } from '../../../src/utils/codes/taskStatus'
import { search, takeFiles } from '../../steps'
import { journey, personIn } from '../../support'

const INSPECTION = 30
const DAILY_REPORT = 80

journey(
  'an inspection and the report of a day are written in forms of their own, and read again',
  { app: 'dist/tamsu', simulator: { dailyReports: true } },
  async (app) => {
    const { page, simulator } = app
    const { world } = simulator
    const account = personIn(world, 'owner')
    const stations = world.stationsOf(account)
    const button = (name: string | RegExp) => page.getByRole('button', { name, exact: true })
    const tab = (name: string) => page.getByRole('tab', { name })
    const choose = async (label: string, option: string) => {
      await button(new RegExp(`^${label}`)).click()
      await page.getByRole('option', { name: option, exact: true }).click()
    }

    await app.login('owner')
    const inspection = world.tasks
      .of(stations, 0)
      .find(
        ({ taskType, status, received, processUserId }) =>
          taskType === INSPECTION &&
          status !== taskStatus.completed &&
          received < world.clock.now() &&
          processUserId === account.id,
      )
    assert.ok(inspection)
    await app.open('TodoEditor', { taskId: inspection.id, editType: 'edit' })
    await tab('桥架巡检').click()
    await page.getByRole('radio', { name: '异常' }).click()
    await page.getByLabel('异常说明').filter({ visible: true }).fill('盖板松动')
    await button('上传图片').filter({ visible: true }).last().click()
    await takeFiles(page, 'src/assets/img/components/logo.png')
    await tab('组件巡检').click()
    await page.getByRole('radio', { name: '正常' }).click()
    await page.getByLabel('巡检评估').fill('整体良好')
    await button('完成').click()
    await page.getByText('确定', { exact: true }).click()
    await page.getByText('任务已完成').waitFor()

    await app.open('OmTaskDetail', { taskId: inspection.id })
    await page.getByText('整体良好').waitFor()
    await tab('桥架巡检').click()
    await page.getByText('盖板松动').waitFor()
    await page.getByRole('img', { name: '图片1' }).last().waitFor()

    await app.open('TodoEditor', { editType: 'add' })
    await choose('任务类型', '光伏运维日报')
    await button('请选择电站').click()
    const [station] = stations
    assert.ok(station)
    await search(page, station.systems[0]?.name)
    await page.getByRole('button', { name: station.systems[0]?.name, exact: true }).click()
    await choose('重要等级', '一般')
    const loss = page.getByLabel('日运维损失电量')
    await loss.fill('1,250')
    await button('确认').click()
    assert.equal(await loss.inputValue(), '1,250')
    await loss.fill('12.345')
    await button('确认').click()
    await page.getByText('操作成功').waitFor()
    const report = world.tasks
      .of(stations, world.clock.now() - 60_000)
      .find(({ taskType }) => taskType === DAILY_REPORT)
    assert.ok(report)
    const processor = world.people.byId(report.processUserId) ?? assert.fail('Nobody does it.')
    world.tasks.update(processor, world.tasks.update(processor, report, {}), {})
    await app.open('OmTaskDetail', { taskId: report.id })
    await page.getByText('12.35 kWh').waitFor()
  },
)
