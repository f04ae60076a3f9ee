import { delay, picturesIn } from './alarmFacts'

test.each([
  ['2026-06-14 09:54:59', undefined, '1天2时5分'],
  ['2026-06-15 11:10:00', '', '0天0时50分'],
  ['2026-06-14 10:00:00', '2026-06-15 11:00:59', '1天1时0分'],
  ['2026-06-14 10:00:00', '2026-06-14 09:00:00', '0天0时0分'],
  ['2026-06-16 10:00:00', null, '0天0时0分'],
  [undefined, '2026-06-14 09:00:00', '--'],
])('from %s to %s it lasted %s', (begin, end, text) => {
  jest.useFakeTimers({ now: new Date('2026-06-15T12:00:00+08:00') })
  expect(delay(begin, end)).toBe(text)
})

test.each([undefined, 'no JSON', 'null', '7', '{"picUrlArray":{"a":1}}', '{"picUrlArray":[null,7]}'])(
  'no pictures in %s',
  (payload) => expect(picturesIn(payload)).toEqual([]),
)
