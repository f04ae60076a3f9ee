import { render, screen } from '@testing-library/react-native'
import { MonthBillCard } from './MonthBillCard'
import { MonthBillStat } from './MonthBillStat'

/** The texts on screen, from top to bottom. */
const texts = () => JSON.stringify(screen.toJSON()).match(/(?<="children":\[")[^"]+(?="[\],])/g)

test('a bill lists its periods as they come, then the total', async () => {
  const rows = [
    { type: 'total', generate: 12345.678, income: 2345678.906 },
    { type: 'valley', generate: '12.5', income: undefined },
    { type: 'holiday', generate: 0, income: 950 },
  ]
  await render(<MonthBillCard title="月度上网" data={rows} />)
  expect(texts()).toEqual([
    ...['月度上网', '谷', '12.50 ', 'kWh', '-- ', '元'],
    ...['0.00 ', 'kWh', '950.00 ', '元'],
    ...['总计', '12345.68 ', 'kWh', '2,345,678.91 ', '元'],
  ])
})

test('the head of a bill without data says what is missing', async () => {
  await render(<MonthBillStat period="" generate={undefined} income={1234} />)
  expect(texts()).toEqual(['周期：', '月发电：', '--', 'kWh', '月收益：', '1,234.00', '元'])
})
