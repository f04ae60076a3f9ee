import { fireEvent, render, screen } from '@testing-library/react-native'
import { useState } from 'react'
import { TextInput } from 'react-native'
import { useTextLimit } from './textLimit.ios'

let written = ''

function Field({ first }: { first: string }) {
  const [value, onChangeText] = useState(first)
  written = value
  return <TextInput {...useTextLimit({ value, onChangeText, maxLength: 6 })} testID="field" />
}

test.each([
  ['a word at the end is chosen from its letters', '逆变器', ['逆变器gu zhang', '逆变器故障'], '逆变器故障'],
  ['a word that has no room is left out', '逆变器已更换', ['逆变器已更换wan', '逆变器已更换完'], '逆变器已更换'],
  [
    'a word in the middle costs none of the end',
    '逆变器已更换',
    ['逆变器feng ji已更换', '逆变器风机已更换'],
    '逆变器已更换',
  ],
  [
    'a word replaces what there was room for of its letters',
    '逆变器更换',
    ['逆变器y更换', '逆变器yi更换', '逆变器已更换'],
    '逆变器已更换',
  ],
  ['as much of a pasted text stays as there is room for', '逆变器更换', ['逆变器已经更换'], '逆变器已更换'],
  ['half an emoji is none', '已更换风扇', ['已更换风扇👍'], '已更换风扇'],
])('%s', async (_, first, typed, left) => {
  await render(<Field first={first} />)
  for (const text of typed) await fireEvent.changeText(screen.getByTestId('field'), text)
  expect([screen.getByTestId('field').props.value, written]).toEqual([left, left])
})

test('letters beyond the limit never reach the form, and go with the focus', async () => {
  await render(<Field first="逆变器已更换" />)
  await fireEvent.changeText(screen.getByTestId('field'), '逆变器wan已更换')
  expect([screen.getByTestId('field').props.value, written]).toEqual(['逆变器wan已更换', '逆变器已更换'])
  await fireEvent(screen.getByTestId('field'), 'blur')
  expect(screen.getByTestId('field').props.value).toBe('逆变器已更换')
})
