import { render } from '@testing-library/react-native'
import { Linking } from 'react-native'
import type { WebViewProps } from 'react-native-webview'
import { createOnShouldStartLoadWithRequest } from 'react-native-webview/lib/WebViewShared'
import { WebView } from './WebView'

const mockView = jest.fn((_props: WebViewProps) => null)
jest.mock('react-native-webview', () => ({ WebView: (props: WebViewProps) => mockView(props) }))

test.each([
  ['a text loads', { html: '' }, 'about:blank', true, 0],
  ['a text leads to no page', { html: '' }, 'https://b.example/', false, 0],
  ['a text dials no number', { html: '' }, 'tel:110', false, 0],
  ['a page leads to another', { uri: 'https://a.example' }, 'https://b.example/', true, 0],
  ['a page lets the phone dial', { uri: 'https://a.example' }, 'tel:110', false, 1],
])('%s', async (_, source, url, opens, outside) => {
  const phone = jest
    .spyOn(Linking, 'canOpenURL')
    .mockReset()
    .mockReturnValue(new Promise(() => {}))
  await render(<WebView source={source} />)
  const { originWhitelist = [], onShouldStartLoadWithRequest } = mockView.mock.lastCall?.[0] ?? {}
  const decide = jest.fn()
  const ask = createOnShouldStartLoadWithRequest(decide, originWhitelist, onShouldStartLoadWithRequest)
  ask({ nativeEvent: { url, lockIdentifier: 1 } } as never)
  expect(decide).toHaveBeenCalledWith(opens, url, 1)
  expect(phone).toHaveBeenCalledTimes(outside)
})
