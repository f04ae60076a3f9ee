import { act, createRef } from 'react'
import { createRoot } from 'react-dom/client'
import type { WebViewHandle } from './WebView.types'
import { WebView } from './WebView.web'

type Page = Window & { started?: number; ReactNativeWebView?: { postMessage(text: string): void } }

const settle = () => act(() => new Promise((resolve) => setTimeout(resolve, 20)))

async function show(view: React.ReactElement) {
  const box = document.createElement('div')
  document.body.append(box)
  await act(async () => createRoot(box).render(view))
  await settle()
  const frame = () => box.querySelector('iframe') as HTMLIFrameElement
  return { frame, page: () => frame().contentWindow as Page }
}

test('page and app speak with each other, and nobody else joins in', async () => {
  const heard = jest.fn()
  const view = createRef<WebViewHandle>()
  const { page } = await show(
    <WebView
      ref={view}
      source={{ uri: 'about:blank' }}
      injectedScript="window.started = (window.started ?? 0) + 1"
      onMessage={heard}
    />,
  )
  expect(page().started).toBe(1)
  expect(page().ReactNativeWebView).toBeDefined()

  const say = (data: unknown, source: Window) => window.dispatchEvent(new MessageEvent('message', { data, source }))
  say('canGoBack', page())
  say('canGoBack', window)
  say({ type: 'foreign' }, page())
  expect(heard.mock.calls).toEqual([['canGoBack']])

  const answers: unknown[] = []
  page().addEventListener('message', ({ data }) => answers.push(data))
  view.current?.postMessage('{"series":[]}')
  view.current?.run('window.started = 5')
  await settle()
  expect(answers).toEqual(['{"series":[]}'])
  expect(page().started).toBe(5)

  await act(async () => view.current?.reload())
  await settle()
  expect(page().started).toBe(1)
})

test('a text from the platform runs apart from the session, and comes back when it has led elsewhere', async () => {
  const { frame } = await show(<WebView source={{ html: '<p>公告</p>' }} injectedScript={'"</script>".trim()'} />)
  expect(frame().getAttribute('sandbox')).not.toContain('allow-same-origin')
  expect(frame().srcdoc).toContain('<p>公告</p><script>"<\\/script>".trim()</script>')

  const left = frame()
  await act(async () => left.dispatchEvent(new Event('load')))
  expect(frame()).not.toBe(left)
})
