import { fireEvent, render, screen } from '@testing-library/react-native'
import { Checkbox } from './Checkbox'

test('a checkbox reports its state at once and after every change, whoever made it', async () => {
  const report = jest.fn()
  await render(<Checkbox value onValueChange={report} />)
  await fireEvent.press(screen.getByRole('checkbox', { checked: true }))
  await screen.rerender(<Checkbox value={false} onValueChange={report} />)
  await screen.rerender(<Checkbox value onValueChange={report} />)
  expect(report.mock.calls).toEqual([[true], [false], [true]])
})
