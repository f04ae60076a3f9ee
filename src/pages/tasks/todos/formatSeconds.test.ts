import { formatSeconds } from './formatSeconds'

test.each([
  [45, '45秒'],
  [60, '60秒'],
  [61, '1分1秒'],
  [3600, '60分0秒'],
  [3661, '1小时1分1秒'],
  [7200, '2小时0秒'],
])('%d seconds read %s', (seconds, text) => expect(formatSeconds(seconds)).toBe(text))
