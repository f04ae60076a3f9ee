/*
 * Opens each kind of home, if need be after a change of product app, and checks that it stays
 * filled during an outage. The journeys run side by side, each with a login of its own.
 */
import { describe } from 'node:test'
import { survivesOutage } from '../../outage'
import { type Account, journey } from '../../support'

/** Each with a sign of its home; the parks are another product app of the owner. */
const homes: { account: Account; productApp?: string; sign: string }[] = [
  { account: 'owner', sign: '澄阳新能源有限公司' },
  { account: 'owner', productApp: '园区能碳监测', sign: '今日负荷总用电量' },
  { account: 'care', sign: '运维场站总数' },
  { account: 'bank', sign: '江南惠农银行' },
]

describe('a home keeps what it shows without a connection', { concurrency: true }, () => {
  // The sign also names the journey, which tells the two homes of the owner apart.
  for (const { account, productApp, sign } of homes)
    journey(sign, async (app) => {
      const { page } = app

      await app.login(account)
      if (productApp) {
        await page.getByRole('button', { name: /^切换应用/ }).click()
        await page.getByRole('radio', { name: productApp }).click()
        await page.getByRole('button', { name: '确定' }).click()
      }
      // The home must be filled before the outage, or there would be nothing to keep.
      await page.getByText(sign).first().waitFor()
      await survivesOutage(app, 'TabHome')
    })
})
