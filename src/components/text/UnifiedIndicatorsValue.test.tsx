import { render, screen } from '@testing-library/react-native'
import { Text } from './Text'
import { UnifiedIndicatorsValue } from './UnifiedIndicatorsValue'

const texts = () => screen.getAllByText(/.*/).map(({ props }) => props.children)
const convert = (value: number) => ({ value: (value / 1000).toFixed(1), unit: 'MWh' })

test.each([
  ['zero', { value: 0 }, [0]],
  ['a text as it comes, without a unit', { value: '12.50', showUnit: true }, ['12.50']],
  ['null', { value: null, children: <Text>无</Text> }, ['--']],
  ['null in words of its own', { value: null, emptyPlace: '-' }, ['-']],
  ['what stands in for an absent value', { children: <Text>无</Text> }, ['无']],
  ['a converted number', { value: 1500, convert }, ['1.5']],
  ['a converted text with its unit', { value: '1500kWh', convert, showUnit: true }, ['1.5', 'MWh']],
  ['a text that is no number', { value: '--', convert }, ['NaN']],
  ['a unit of its own', { value: 1500, convert, showUnit: true, customUnit: '度' }, ['1.5', '度']],
])('a figure shows %s', async (_, props, expected) => {
  await render(<UnifiedIndicatorsValue {...props} />)
  expect(texts()).toEqual(expected)
})
