import { fireEvent, render, screen } from '@testing-library/react-native'
import { Checkbox } from './Checkbox'

test('a checkbox reports its state at once and after every change, whoever made it', () => {
  const report = jest.fn()
  render(<Checkbox value onValueChange={report} />)
  fireEvent.press(screen.getByRole('checkbox', { checked: true }))
  screen.rerender(<Checkbox value={false} onValueChange={report} />)
  screen.rerender(<Checkbox value onValueChange={report} />)
  expect(report.mock.calls).toEqual([[true], [false], [true]])
})
