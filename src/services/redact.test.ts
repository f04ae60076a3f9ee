import { redact } from './redact'

test.each<[string, unknown, unknown]>([
  [
    'fields',
    { pwd: 'x1', newPassword: 'x2', data: { token: 'x3', 'access-token': 'x4', accessToken: 'x5' } },
    { pwd: '***', newPassword: '***', data: { token: '***', 'access-token': '***', accessToken: '***' } },
  ],
  [
    'a login code, told from a result code',
    [{ code: '246810', phone: '1' }, { code: '00000' }],
    [{ code: '***', phone: '1' }, { code: '00000' }],
  ],
  [
    'the query of an address',
    'https://support.example/mobile?puserid=7&ptoken=a.b%2Fc#top',
    'https://support.example/mobile?puserid=7&ptoken=***#top',
  ],
  ...['Signature', 'sig', 'sign', 'x-oss-signature', 'auth_key', 'AuthKey', 'wsSecret'].map(
    (name): [string, string, string] => [
      `a signature named ${name}`,
      `https://files.example/a.pdf?${name}=Zm9%2B'(1)&Expires=1`,
      `https://files.example/a.pdf?${name}=***&Expires=1`,
    ],
  ),
  ...["a%2Fb'c%25", "100%'", "'%41b"].map((password): [string, string, string] => [
    `the password ${password} of the inverter control`,
    `/inverter/control/command/down/${password}?x=1`,
    '/inverter/control/command/down/***?x=1',
  ]),
  ['JSON text', '{"account":"1","pwd":"a\\"b","n":1}', '{"account":"1","pwd":"***","n":1}'],
  [
    'nothing else',
    { tokens: 3, none: null, when: undefined, list: [1, 'a'] },
    { tokens: 3, none: null, when: undefined, list: [1, 'a'] },
  ],
])('hides %s', (_case, value, shown) => {
  expect(redact(value)).toEqual(shown)
})

test('long lists are cut when asked for', () => {
  expect(redact({ rows: [1, 2, 3, 4] }, 2)).toEqual({ rows: [1, 2, '… 2 more'] })
})
