/*
 * Covers the lists of stations: keeping one at hand, filtering and searching, projects closed to
 * the user, and losing the connection. Expected names come from the simulator's world, and its
 * requests and stored state are checked beside the screen. Control passes to shared steps for the
 * search and the outage.
 */
import assert from 'node:assert/strict'
import { survivesOutage } from '../../outage'
import { heard, search } from '../../steps'
import { journey } from '../../support'

journey('a station that was searched for is kept at hand, and let go again', async (app) => {
  const { page, simulator } = app
  const station = simulator.world.stations[25]
  // An undefined selected puts no condition on the tab, so the same helper finds it in either
  // state.
  const tab = (name: RegExp, selected?: boolean) => page.getByRole('tab', { name, selected })
  assert.ok(station)

  await app.login('manager')
  await app.open('StationList')
  // Nothing is at hand yet.
  await tab(/^所有电站40$/, true).waitFor()

  await page.getByRole('button', { name: '请输入电站名称' }).click()
  await search(page, station.name)
  // Stays until refusal(), so the first click must show the platform's message and leave the
  // button ready for another try.
  const refusal = simulator.faults.add({ path: '/quick_access', code: 'B0001', errorMsg: '系统繁忙' })
  const pin = page.getByRole('button', { name: '添加快捷访问' }).filter({ visible: true })
  await pin.click()
  await page.getByRole('alert').getByText('系统繁忙').waitFor()
  refusal()
  await pin.click()
  await page.getByRole('button', { name: '删除快捷访问' }).filter({ visible: true }).waitFor()
  await page.getByRole('alert').getByText('已成功添加快捷访问').waitFor()

  await page.getByText('取消', { exact: true }).click()
  // Clicked without a count in the pattern; the next line then demands exactly one station.
  await tab(/^快捷访问/).click()
  await tab(/^快捷访问1$/, true).waitFor()
  await page.getByText(station.name, { exact: true }).waitFor()
  await page.getByRole('button', { name: '删除快捷访问' }).click()
  await tab(/^快捷访问0$/, true).waitFor()
  await page.getByText('暂无数据').waitFor()
  // The screen could be empty by itself, so the world is asked whether the entry is really gone.
  assert.equal(simulator.world.quickAccess.size, 0)
})

journey('the asset list goes from what runs to what is being built, filtered alike', async (app) => {
  const { page, simulator } = app
  // Gives the body of the latest request to that path as text. With no such request the result is
  // undefined, so a list has to be loaded first.
  const lastQuery = (path: string) =>
    JSON.stringify(simulator.requests.findLast((request) => request.path.endsWith(path))?.body)

  await app.login('manager')
  await app.open('OverviewStations')
  // 36 running, 2 on trial and 2 under construction make up the 40 stations that the manager has
  // in the journey above.
  await page.getByRole('tab', { name: '运行中 36' }).waitFor()
  await page.getByRole('button', { name: '筛选' }).click()
  await page.getByRole('checkbox', { name: '智慧金融' }).click()
  await page.getByRole('button', { name: '确定' }).click()
  await heard('the filter is asked for', () => lastQuery('/running/page').includes('isFinance'))

  await page.getByRole('tab', { name: '调试中 2' }).click()
  await page.getByText('平台调试中，发电数据仅供参考').waitFor()
  await page.getByRole('tab', { name: '建设中 2' }).click()
  await page.getByRole('tab', { name: '建设', exact: true }).click()
  await page.getByText(/进行中，请及时上传项目资料$/).waitFor()
  // The filter set on the running stations must be sent along with the stage chosen here. The
  // pattern expects both in one body, the filter first.
  assert.match(lastQuery('/under_user/all_station/page'), /isFinance.*"building"/)
  // What is chosen is still there for whoever opens the filter again.
  await page.getByRole('button', { name: '筛选' }).click()
  await page.getByRole('checkbox', { name: '智慧金融', checked: true }).waitFor()
  await page.getByRole('button', { name: '关闭' }).click()

  const testing = simulator.world.stations[15]?.name ?? ''
  await page.getByRole('button', { name: '请输入电站名称' }).click()
  await search(page, testing)
  // The link's name joins the station and its state, so the hit must also show that it is on
  // trial.
  await page.getByRole('link', { name: `${testing} 调试中` }).click()
  await page.getByRole('heading', { name: testing }).waitFor()
})

journey('projects of others are listed, and stay closed', async (app) => {
  const { page, simulator } = app

  await app.login('partner')
  await app.open('OverviewProgress')
  // Waits for the list with its count, so that the click below meets a loaded project.
  await page.getByRole('tab', { name: /^申报\d+$/ }).waitFor()
  await page.getByText(simulator.world.planned[0]?.name ?? '', { exact: true }).click()
  await page.getByRole('alert').getByText('暂无访问权限').waitFor()
})

journey('the lists keep their stations without a connection', async (app) => {
  await app.login('manager')
  // One route after the other, since both use the same app.
  for (const route of ['StationList', 'OverviewProgress']) await survivesOutage(app, route)
})
