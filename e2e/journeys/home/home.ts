/*
 * Covers the home in two extremes: an owner with stations and several product apps, and an account
 * with neither permissions nor stations. The owner's journey goes down the page, from a failed
 * card to the totals, the faults and the ranking, then changes tabs and finally the product app,
 * which has to show in the page and in the headers of its requests.
 */
import assert from 'node:assert/strict'
import { drag, heard } from '../../steps'
import { journey } from '../../support'

journey('an owner sees what the stations bring, and another home with another product app', async (app) => {
  const { page, simulator } = app

  const repair = simulator.faults.add({ path: '/assets_manage/detail', status: 500 })
  await app.login('owner')
  const retry = page.getByRole('button', { name: '加载失败，点击重试' })
  await retry.first().waitFor()
  repair()
  await retry.first().click()
  await page.getByText('澄阳新能源有限公司').waitFor()
  await retry.first().waitFor({ state: 'detached' })

  await page.getByText('总计收益').waitFor()
  await page.getByRole('button', { name: '切换总计' }).click()
  await page.getByText('绿色能源总供应量').waitFor()
  // The choice between the two totals has to outlast a reload.
  await page.reload()
  await page.getByText('绿色能源总供应量').waitFor()

  await page.getByRole('tab', { name: '设备故障' }).click()
  await page.getByRole('button', { name: '展开' }).click()
  await page.getByRole('button', { name: '收起' }).waitFor()

  const ranking = page.getByText('绩效排行')
  await ranking.scrollIntoViewIfNeeded()
  const top = async () => (await ranking.boundingBox())?.y ?? 0
  const before = await top()
  // The finger starts 60 pixels below the title and moves up by 200. The title must follow by more
  // than 100, which leaves room for a scroll that starts late.
  await drag(page, before + 60, before - 140)
  await heard('the page scrolls under a finger on the ranking', async () => (await top()) < before - 100)

  await page.getByTestId('com.lumora.tavioapp:id/TabMine').click()
  const loadedAgain = page.waitForResponse((response) => response.url().endsWith('/modules/info'))
  await page.getByTestId('com.lumora.tavioapp:id/TabHome').click()
  await loadedAgain

  await page.getByRole('button', { name: '切换应用，当前新能源资产管理' }).click()
  await page.getByRole('radio', { name: '新能源运维管理' }).click()
  // The second click must not reach the tab that lies below the button.
  await page.getByRole('button', { name: '确定' }).dblclick()
  // A trial click only checks that the text could be clicked, so it fails while something still
  // covers it.
  await page.getByText('运维场站总数').click({ trial: true })
  await page.getByText('日均等效发电小时数(h)').waitFor()
  const request = simulator.requests.find(({ path }) => path.endsWith('/maintenance_manage/detail'))
  assert.equal(request?.headers['app-application-code'], 'Tavio-Kestle-Care')
})

journey('without permissions and stations the home is empty, not broken', async (app) => {
  const { page } = app

  await app.login('nobody')
  await page.getByText('本月暂无排行数据').waitFor()
  // A count does not wait. It means something here because the empty ranking was awaited first.
  assert.equal(await page.getByText('更多应用').count(), 0)
  assert.equal(await page.getByText('加载失败，点击重试').count(), 0)
})
