import { fireEvent, render, screen } from '@testing-library/react-native'
import { Text } from 'react-native'
import { Collapse } from '../Collapse'
import { CollapsePanel } from '../CollapsePanel'

const panels = ['1', '2', '3'].map((name) => (
  <CollapsePanel key={name} header={`panel ${name}`}>
    <Text>content {name}</Text>
  </CollapsePanel>
))

const shown = () => screen.queryAllByText(/^content/).map((text) => text.props.children[1])

test.each([
  ['several at once', { defaultActiveKey: ['1'] }, ['1'], ['3', '1'], [['1', '3'], ['3']]],
  ['one at a time', { accordion: true, defaultActiveKey: ['2', '3'] }, ['2'], ['2', '3', '1'], [[], ['3'], ['1']]],
  ['none at first', {}, [], ['2', '1'], [['2'], ['2', '1']]],
  ['none, as the owner gives no keys', { activeKey: undefined, defaultActiveKey: ['1'] }, [], ['3'], [['3']]],
])('panels open %s', async (_, props, openAtFirst, presses, reports) => {
  const onChange = jest.fn()
  await render(
    <Collapse {...props} onChange={onChange}>
      {panels}
    </Collapse>,
  )
  expect(shown()).toEqual(openAtFirst)
  expect(onChange).not.toHaveBeenCalled()
  for (const name of presses) await fireEvent.press(screen.getByText(`panel ${name}`))
  expect(onChange.mock.calls.map(([keys]) => keys)).toEqual(reports)
  expect(shown()).toEqual([...(reports.at(-1) ?? [])].sort())
})

test('keys from the owner replace those that presses opened', async () => {
  await render(<Collapse activeKey={['1']}>{panels}</Collapse>)
  await fireEvent.press(screen.getByText('panel 2'))
  expect(shown()).toEqual(['1', '2'])
  await screen.rerender(<Collapse activeKey={['3']}>{panels}</Collapse>)
  expect(shown()).toEqual(['3'])
})

test('panels without keys are counted with what stands between them, not with empty places', async () => {
  const onChange = jest.fn()
  const november = (
    <>
      <Text>2022</Text>
      <CollapsePanel header="November">
        <Text>content</Text>
      </CollapsePanel>
    </>
  )
  await render(
    <Collapse onChange={onChange} destroyInactivePanel>
      {null}
      <CollapsePanel header="December" />
      {november}
    </Collapse>,
  )
  expect(screen.getByText('2022')).toBeTruthy()
  expect(screen.queryByText('content', { includeHiddenElements: true })).toBeNull()
  await fireEvent.press(screen.getByText('November'))
  expect(onChange).toHaveBeenCalledWith(['3'])
  expect(screen.getByText('content')).toBeTruthy()
})
