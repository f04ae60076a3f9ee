import { fireEvent, render, screen } from '@testing-library/react-native'
import { StyleSheet, Text } from 'react-native'
import { HSteps } from '../HSteps'
import { StepItem } from '../StepItem'
import { VSteps } from '../VSteps'
import { alternatingStepHeight, connector, segments } from './geometry'

test('a connector joins the edges of two icons through their middle', () => {
  const icon = { x: 15, y: 4, width: 20, height: 20 }
  expect(connector(icon, 50, 2)).toEqual({ left: 35, right: -15, top: 13, height: 2 })
})

test.each([
  ['at the top of a tall column', 0, 80, undefined, { top: 20, height: 60 }],
  ['below the top', 6, 80, { top: 0, height: 6 }, { top: 26, height: 54 }],
  ['filling its column', 0, 20, undefined, undefined],
])('an icon %s has lines where there is room', (_, y, columnHeight, upper, lower) => {
  const icon = { x: 5, y, width: 20, height: 20 }
  const column = { x: 10, y: 0, width: 30, height: columnHeight }
  const place = { left: 24, width: 2 }
  expect(segments(icon, column, 2)).toEqual({
    upper: upper && { ...place, ...upper },
    lower: lower && { ...place, ...lower },
  })
})

test.each([
  [50, 88],
  [100, 88],
  [200, 128],
])('alternating content %d high makes a step %d high', (content, height) => {
  expect(alternatingStepHeight(content)).toBe(height)
})

const boxes = () => screen.container.queryAll(() => true)

async function measureAll() {
  for (const box of boxes()) await fireEvent.layout(box, { width: 20, height: 20 })
}

const lineColors = () => boxes().flatMap(({ props }) => StyleSheet.flatten(props.style)?.backgroundColor ?? [])

test.each([
  [0, ['grey', 'grey']],
  [1, ['blue', 'grey']],
  [3, ['blue', 'blue']],
])('with %d of three steps done the lines are %j', async (current, colors) => {
  await render(
    <HSteps current={current} lineColor="grey" activeLineColor="blue">
      {['a', 'b', 'c'].map((id) => (
        <StepItem key={id} icon={<Text />}>
          {id}
        </StepItem>
      ))}
    </HSteps>,
  )
  await measureAll()
  expect(lineColors()).toEqual(colors)
})

test('a pressed step reports its index, an icon function knows its place', async () => {
  const press = jest.fn()
  await render(
    <HSteps current={1}>
      <StepItem icon={({ index, current }) => <Text>{`${index} of ${current}`}</Text>}>first</StepItem>
      <StepItem icon={null} onPress={press}>
        second
      </StepItem>
    </HSteps>,
  )
  expect(screen.getByText('0 of 1')).toBeTruthy()
  await fireEvent.press(screen.getByText('first'))
  await fireEvent.press(screen.getByText('second'))
  expect(press.mock.calls).toEqual([[1]])
})

test.each([
  ['nothing', undefined],
  ['an empty place', [<StepItem key="a" icon={null} />, null]],
  ['another element', <Text key="a">step</Text>],
])('%s among the steps draws none of them and says so', async (_, children) => {
  const log = jest.spyOn(console, 'error').mockImplementation()
  await render(<VSteps>{children}</VSteps>)
  expect(screen.toJSON()).toBeNull()
  expect(log).toHaveBeenCalledWith('Steps direct children must be StepItem.')
  log.mockRestore()
})
