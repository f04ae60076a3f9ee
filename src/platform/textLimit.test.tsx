import { fireEvent, render, screen } from '@testing-library/react-native'
import { useState } from 'react'
import { TextInput } from 'react-native'
import { useTextLimit } from './textLimit.ios'

let written = ''

function Field() {
  const [value, setValue] = useState('电站')
  written = value
  return <TextInput testID="field" {...useTextLimit({ maxLength: 3, value, onChangeText: setValue })} />
}

test('letters of a word under way may pass the limit in the field, but never reach the form', () => {
  render(<Field />)
  const field = screen.getByTestId('field')
  const type = (text: string) => {
    fireEvent.changeText(field, text)
    return [field.props.value, written]
  }
  expect(type('电站g')).toEqual(['电站g', '电站g'])
  expect(type('电站gao')).toEqual(['电站gao', '电站g'])
  expect(type('电站高')).toEqual(['电站高', '电站高'])
  expect(type('电站高ya')).toEqual(['电站高ya', '电站高'])
  expect(type('电站高压')).toEqual(['电站高', '电站高'])
  type('电站高ya')
  fireEvent(field, 'blur')
  expect([field.props.value, written]).toEqual(['电站高', '电站高'])
})
