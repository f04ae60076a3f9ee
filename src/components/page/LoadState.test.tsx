import { render, screen } from '@testing-library/react-native'
import { LoadState } from './LoadState'

test.each([
  ['is on its way before it is sent', { loading: false }, undefined],
  ['is on its way while it is tried again', { loading: true, error: '网络异常' }, undefined],
  ['can be tried again once it has failed', { loading: false, error: '网络异常' }, '加载失败，点击重试'],
  ['can be tried again after an older answer', { loading: false, error: '网络异常', data: {} }, '加载失败，点击重试'],
  ['has nothing once that is the answer', { loading: false, data: { data: null } }, '暂无数据'],
])('a request %s', async (_, request, text) => {
  await render(<LoadState request={request} onRetry={() => {}} />)
  const shown = ['加载失败，点击重试', '暂无数据'].filter((one) => screen.queryByText(one))
  expect(shown).toEqual(text ? [text] : [])
})
