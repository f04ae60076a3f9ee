import { fireEvent, render, screen } from '@testing-library/react-native'
import { Text } from 'react-native'
import { Slider } from '../Slider'

const days = ['周一', '周二', '周三']
const weather = days.map((day) => <Text key={day}>{`${day}的天气`}</Text>)

test('both rows of a slider share one choice', async () => {
  const onChange = jest.fn()
  await render(<Slider axis={{ above: days, below: weather }} initIndex={2} onChange={onChange} />)
  const chosen = () => {
    const cells = screen.getAllByRole('radio')
    return screen.getAllByRole('radio', { checked: true }).map((cell) => cells.indexOf(cell))
  }
  expect(chosen()).toEqual([2, 5])
  await fireEvent.press(screen.getByText('周二的天气'))
  await fireEvent.press(screen.getByText('周二'))
  expect(chosen()).toEqual([1, 4])
  expect(onChange.mock.calls).toEqual([[1], [1]])
})
