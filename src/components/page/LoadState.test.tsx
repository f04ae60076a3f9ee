import { render, screen } from '@testing-library/react-native'
import { LoadState } from './LoadState'

test.each([
  ['before it is sent', { loading: false }, false],
  ['while it is tried again', { loading: true, error: '网络异常' }, false],
  ['once it has failed', { loading: false, error: '网络异常' }, true],
  ['once it was answered without data', { loading: false, data: { data: null } }, true],
])('a request can be tried again: %s %p %p', async (_, request, again) => {
  await render(<LoadState request={request} onRetry={() => {}} />)
  expect(screen.queryAllByText('加载失败，点击重试')).toHaveLength(Number(again))
})
