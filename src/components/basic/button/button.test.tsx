import { render, screen, userEvent } from '@testing-library/react-native'
import { StyleSheet } from 'react-native'
import { Button } from '../Button'
import { KmButton } from '../KmButton'
import { buttonColors } from './colors'

test.each([
  ['a button', Button, {}, 1],
  ['a loading button', Button, { loading: true }, 0],
  ['a disabled button', Button, { disabled: true }, 0],
  ['a loading gradient button', KmButton, { loading: true }, 1],
  ['a disabled gradient button', KmButton, { disabled: true }, 0],
] as const)('%s passes its presses on or keeps them', async (_, Component, props, presses) => {
  const onPress = jest.fn()
  await render(<Component {...props} colors={['red', 'blue']} onPress={onPress} />)
  await userEvent.press(screen.getByRole('button'))
  expect(onPress).toHaveBeenCalledTimes(presses)
})

test.each([
  ['default', false, '#fff', '#DCDEE0', '#212121', '#DCDEE0', 0.4],
  ['default', true, '#fff', '#DCDEE0', '#DCDEE0', '#DCDEE0', 0.4],
  ['danger', false, '#EE0A24', undefined, '#fff', '#000', 0.2],
  ['danger', true, '#fff', '#EE0A24', '#EE0A24', '#EE0A24', 0.1],
] as const)('colours of a %s button, outlined: %s', (type, ghost, body, border, label, backgroundColor, opacity) => {
  expect(buttonColors(type, ghost)).toEqual({ body, border, label, pressedVeil: { backgroundColor, opacity } })
})

test.each([
  [undefined, 2],
  [0, 2],
  [8, 8],
])('a border radius of %s rounds box, body and veil by %d', async (borderRadius, radius) => {
  await render(
    <Button disabled testID="box" style={{ borderRadius }}>
      确定
    </Button>,
  )
  const box = screen.getByTestId('box')
  const [body, veil] = box.children
  for (const part of [box, body, veil])
    expect(typeof part === 'object' && StyleSheet.flatten(part.props.style).borderRadius).toBe(radius)
})
