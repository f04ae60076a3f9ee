import assert from 'node:assert/strict'
import { heard, lastVisit, takeFiles } from '../../steps'
import { type App, journey } from '../../support'

const photo = 'src/assets/img/components/empty-sample.png'
const pdf = { name: '交底记录.pdf', mimeType: 'application/pdf', buffer: Buffer.from('%PDF-1.4') }

journey('a builder delivers a document, changes it and delivers it again', async (app) => {
  const { page, simulator } = app
  const { projects, stations } = simulator.world
  const station = stations[13]
  const button = (name: string) => page.getByRole('button', { name, exact: true })
  const document = () =>
    station &&
    projects
      .mattersOf(station)
      .flatMap(({ subMatters }) => subMatters)
      .find(({ name }) => name === '屏柜安装技术交底')
  const query = () => simulator.requests.findLast(({ path }) => path.endsWith('progress/sub/finish'))?.query

  await app.login('partner')
  await app.open('StationDetail', { stationId: station?.id, activeTab: 'project' })
  await button('项目待办').click()
  await page.getByRole('tab', { name: '建设期', selected: true }).waitFor()
  await page.getByRole('link', { name: '请上传屏柜安装技术交底' }).click()

  await page.getByText('请上传加盖公章的屏柜安装技术交底').waitFor()
  await takeFiles(page, pdf, '立即上传PDF')
  await page.getByText(pdf.name).waitFor()
  await page.getByText('立即上传图片').click()
  await takeFiles(page, photo)
  await page.getByRole('checkbox', { name: '选择' }).first().click()
  await page.getByText(/^使用照片/).click()
  await button('查看图片1').waitFor()
  assert.ok(await button('发布资料').isDisabled(), 'a document has a date')
  await page.getByText('请选择"交底时间"').click()
  await page.getByText('确定', { exact: true }).click()
  await page.getByText('2026-06-16').waitFor()

  simulator.faults.add({ path: 'sub/finish', code: 'A0220', errorMsg: '登录信息已失效', times: 1 })
  await button('发布资料').click()
  await page.getByText('文件上传失败').waitFor()
  assert.equal(document()?.fileKeys.length, 0)
  // The files arrive, yet neither the answer nor the list of documents comes back.
  simulator.faults.add({ path: 'sub/finish', cut: true, afterWork: true, times: 1 })
  const findAgain = simulator.faults.add({ path: 'project/un_complete', errorMsg: '系统繁忙' })
  await button('发布资料').click()
  await page.getByText('未收到平台答复，可能已提交成功').waitFor()
  findAgain()
  await button('发布资料').click()
  await page.getByText('发布成功').waitFor()
  await page.getByText('交底时间：2026-06-16').waitFor()
  assert.equal(document()?.fileKeys.length, 2)
  assert.equal(query()?.isFirstTime, 'true')

  const [picture] = document()?.fileKeys ?? []
  await button('修改').click()
  await button('返回').click()
  await page.getByText('继续上传').click()
  await button('查看图片1').click()
  await page.getByText('1 / 1').waitFor()
  await button('删除').click()
  await page.getByText('删除', { exact: true }).last().click()
  await button('重新发布').click()
  await heard('the picture is taken out', () => document()?.fileKeys.length === 1)
  assert.deepEqual([query()?.isFirstTime, query()?.fileKeys], ['false', picture])

  await button('修改').waitFor()
  await button('返回').click()
  await page.getByRole('link', { name: '屏柜安装技术交底', exact: true }).waitFor()
  await button('返回').click()
  await page.getByRole('link', { name: /屏柜安装/ }).click()
  await page.getByRole('tab', { name: '建设期', selected: true }).waitFor()
  await page.getByText('还有2项资料待上传').waitFor()
  const seen = JSON.stringify({ stationId: station?.id, period: '2' })
  await heard('the period counts as seen', () => JSON.stringify(lastVisit(simulator, 'ProjProgress')?.param) === seen)
  await page.getByText('pdf0.pdf').click()
  await page.getByText('PDF预览').waitFor()
})

journey('a document that has left the phone is delivered, though its user has given it up', async (app) => {
  const { page, simulator } = app
  const { projects, stations } = simulator.world
  const station = stations[13] ?? assert.fail()
  const button = (name: string) => page.getByRole('button', { name, exact: true })
  const keys = () => projects.mattersOf(station, 2).flatMap(({ subMatters }) => subMatters)[3]?.fileKeys.length
  const open = page.getByRole('link', { name: '请上传屏柜安装技术交底' })

  await app.login('partner')
  await app.open('projectAgent', { stationId: station.id, period: 'building' })
  await open.click()
  await takeFiles(page, pdf, '立即上传PDF')
  await page.getByText('请选择"交底时间"').click()
  await page.getByText('确定', { exact: true }).click()
  simulator.faults.add({ path: 'sub/finish', delay: 6000, times: 1 })
  await button('发布资料').click()
  await heard('the form has arrived', () => simulator.requests.some(({ path }) => path.endsWith('sub/finish')))
  await page.getByTestId('toast-layer').click()
  await button('返回').click()
  await page.getByText('确认退出').click()

  // The list doesn't know of it yet, and the form waits for the answer.
  await open.click()
  assert.equal(keys(), 0)
  await page.getByText('发布成功').waitFor()
  await page.getByText('交底时间：2026-06-16').waitFor()
  await button('修改').waitFor()
  assert.equal(keys(), 1)
  await button('返回').click()
  await page.getByRole('link', { name: '屏柜安装技术交底', exact: true }).waitFor()
})

/** Opens the schedule of a project and plans all its periods for today. */
async function plan({ page, open }: App, stationId?: string) {
  await open('projectAgent', { stationId, period: 'declaring' })
  await page.getByRole('link', { name: '进度', exact: true }).click()
  for (const stage of [
    '“项目申报”预计完成日期',
    '“项目施工”预计完成日期',
    '“并网发电”预计完成日期',
    '项目预计交付日期',
  ]) {
    await page.getByText(stage).click()
    await page.getByText('确定', { exact: true }).click()
    await page.getByRole('button', { name: '下一步', exact: true }).click()
  }
  await page.getByText('预计完成日期：2026-06-16').nth(3).waitFor()
}

journey('a project gets its schedule, and then the days on which its periods ended', async (app) => {
  const { page, simulator } = app
  const { projects, stations } = simulator.world
  const station = stations[33] ?? assert.fail()
  const button = (name: string) => page.getByRole('button', { name, exact: true })

  await app.login('partner')
  await plan(app, station.id)
  simulator.faults.add({ path: 'progress/expect_time', code: 'B0001', errorMsg: '系统繁忙', times: 1 })
  await button('确认发布').click()
  await page.getByText('系统繁忙').waitFor()
  await button('确认发布').click()
  await page.getByText('发布成功').waitFor()

  await page.getByRole('link', { name: '进度', exact: true }).click()
  await page.getByText('预计交付日期').first().waitFor()
  assert.ok(await button('发布').isDisabled())
  assert.ok(await button('建设期实际完成日期').isDisabled())
  await button('申报期实际完成日期').click()
  await page.getByText('确定', { exact: true }).click()
  await button('发布').click()
  await button('确认发布').waitFor()
  // A colleague is faster with the next one.
  projects.schedule(station, 'finishTime', new Map([[2, '2026-06-10']]))
  await button('确认发布').click()
  await page.getByText('实际完成日期已有更新，请核对后再发布').waitFor()
  await page.getByText('实际完成日期：2026-06-10').waitFor()
  await button('确认发布').click()
  await heard('both periods have ended', () => {
    const [first, second] = projects.scheduleOf(station)
    return first?.finishTime === '2026-06-16' && second?.finishTime === '2026-06-10'
  })
  await page.getByRole('link', { name: '进度', exact: true }).waitFor()
})

journey('dates that a colleague has planned meanwhile are kept and shown', async (app) => {
  const { page, simulator } = app
  const { projects, stations } = simulator.world
  const station = stations[33] ?? assert.fail()

  await app.login('partner')
  await plan(app, station.id)
  const periods = projects.scheduleOf(station).map(({ id }) => id)
  projects.schedule(station, 'expectTime', new Map(periods.map((id) => [id, '2026-09-01'])))
  await page.getByRole('button', { name: '确认发布', exact: true }).click()
  await page.getByText('预计完成日期已发布').waitFor()
  await page.getByText('2026-09-01').nth(3).waitFor()
  assert.ok(projects.scheduleOf(station).every(({ expectTime }) => expectTime === '2026-09-01'))
})
