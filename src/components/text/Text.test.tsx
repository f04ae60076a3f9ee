import { fireEvent, render, screen } from '@testing-library/react-native'
import { useState } from 'react'
import { unstable_TextAncestorContext as WithinText } from 'react-native'
import { Text, TextInput } from './Text'

jest.mock('@/platform/screen', () => ({ screen: { width: 360, height: 780, pixelRatio: 3, statusBarHeight: 24 } }))

test('a text is drawn once at the size that fits the screen, whatever the system’s font setting', async () => {
  await render(
    <Text
      style={[
        { fontSize: 12, fontFamily: 'DIN' },
        { fontSize: 16, lineHeight: 24 },
      ]}
    >
      发电
    </Text>,
  )
  expect(screen.getByText('发电').props).toMatchObject({
    allowFontScaling: false,
    style: { fontSize: 46 / 3, lineHeight: 69 / 3, fontFamily: 'DIN' },
  })
})

test('a size of 0 is no size', async () => {
  await render(<Text style={{ fontSize: 0, color: 'red' }}>用电</Text>)
  expect(screen.getByText('用电').props.style).not.toHaveProperty('fontSize')
})

test('on Android a text names its letters, one within another has the other’s', async () => {
  await render(
    <>
      <Text>红枣2503</Text>
      <Text style={{ fontFamily: 'DIN' }}>12</Text>
      <WithinText value={true}>
        <Text style={{ color: 'red' }}>kWh</Text>
      </WithinText>
    </>,
  )
  expect(screen.getByText('红枣2503')).toHaveStyle({ fontFamily: 'sans-serif' })
  expect(screen.getByText('12')).toHaveStyle({ fontFamily: 'DIN' })
  expect(screen.getByText('kWh')).toHaveProp('style', { color: 'red' })
})

let written = ''

function Field() {
  const [value, setValue] = useState('125')
  written = value
  return <TextInput keyboardType="numeric" value={value} onChangeText={setValue} testID="field" />
}

test('a field hands on a plain number, and leaves what is typed as it is until the user has left it', async () => {
  await render(<Field />)
  const field = screen.getByTestId('field')
  await fireEvent.changeText(field, '12。5')
  expect([field.props.value, written]).toEqual(['12。5', '12.5'])
  await fireEvent(field, 'blur')
  expect(field.props.value).toBe('12.5')
  await fireEvent.changeText(field, '¥12,500.00 ')
  expect(field.props.value).toBe('12500.00')
})
