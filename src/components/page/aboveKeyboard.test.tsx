import { HeaderHeightContext } from '@react-navigation/elements'
import { act, fireEvent, render, screen } from '@testing-library/react-native'
import type { ReactNode } from 'react'
import { Keyboard, StyleSheet } from 'react-native'
import { AboveKeyboard } from './AboveKeyboard'
import { WebContent } from './WebContent'

jest.mock('react-native-webview', () => ({ WebView: () => null }))

const HEADER = 80
const belowHeader = (content: ReactNode) => <HeaderHeightContext value={HEADER}>{content}</HeaderHeightContext>

test.each([
  ['a page', <AboveKeyboard key="page" />, 0],
  ['a page below a header', belowHeader(<AboveKeyboard />), HEADER],
  ['a web page below a header', belowHeader(<WebContent source={{ uri: 'https://a.example' }} />), HEADER],
])('on Android %s has its whole room again once the keyboard has gone', async (_, content, above) => {
  const tell = new Map<string, (event: object) => void>()
  jest.spyOn(Keyboard, 'addListener').mockImplementation((name, hear) => {
    const hearers = [tell.get(name), hear as never]
    tell.set(name, (event) => hearers.forEach((each) => void each?.(event)))
    return { remove() {} } as never
  })
  await render(content)
  const box = () => screen.root ?? screen.container
  await fireEvent.layout(box(), { width: 375, height: 800 - above })
  const room = async (event: string, screenY: number) => {
    await act(async () => tell.get(event)?.({ endCoordinates: { screenY } }))
    return StyleSheet.flatten(box().props.style).paddingBottom
  }
  // Without a keyboard the phone tells the height between its two bars. The first one has been open since before.
  expect(await room('keyboardDidHide', 728)).toBe(0)
  expect(await room('keyboardDidShow', 500)).toBe(300)
  expect(await room('keyboardDidHide', 728)).toBe(0)
  expect(await room('keyboardDidShow', 500)).toBe(300)
})
