import { NavigationContainer } from '@react-navigation/native'
import { render, screen } from '@testing-library/react-native'
import type { ReactElement } from 'react'
import { profiles } from '@/workspace/profile'
import { WorkspaceContext } from '@/workspace/useWorkspace'
import { BankCreditCard } from './BankCreditCard'
import { BankProjectStages } from './BankProjectStages'
import { StationRunCard } from './StationRunCard'

/** The figures on a card, from top to bottom. */
async function figuresOf(card: ReactElement) {
  await render(
    <WorkspaceContext value={profiles['2.0']}>
      <NavigationContainer>{card}</NavigationContainer>
    </WorkspaceContext>,
  )
  const texts = screen.getAllByText(/^[\d.-]+$|^万?元$|^万?kWh$|^[kMG]?W$|^千克$|^吨$|^家$/)
  return texts.map(({ props }) => props.children).join(' ')
}

test.each([
  ['nothing yet', {}, '-- 元 -- 家 -- 千克 -- W -- kWh'],
  [
    'large figures',
    { financeTotal: 1.5e5, projectNum: 12, carbonDioxide: 2500, powerCapacity: 3.2e6, totalElectricity: 1.2e4 },
    '15.00 万元 12 家 2.50 吨 3.20 MW 1.20 万kWh',
  ],
  ['a figure just under the next unit', { carbonDioxide: 999.999 }, '-- 元 -- 家 1.00 吨 -- W -- kWh'],
])('the credit card shows %s', async (_, totals, figures) => {
  expect(await figuresOf(<BankCreditCard {...totals} />)).toBe(figures)
})

test.each([
  [950, '950.0 元'],
  [1.2e5, '12.0 万元'],
])('last month’s profit of %d reads %s', async (lastMontGenerateProfit, figure) => {
  expect(await figuresOf(<BankProjectStages upGridCount={{ lastMontGenerateProfit }} />)).toContain(figure)
})

test.each([
  [{}, '-- -- kWh -- -- --'],
  [{ normalNum: 14, offlineNum: 2, abnormalNum: 1, todayElectricity: 0 }, '17 0.00 kWh 14 2 1'],
])('the stations of %j run as %s', async (overview, figures) => {
  expect(await figuresOf(<StationRunCard {...overview} />)).toBe(figures)
})
