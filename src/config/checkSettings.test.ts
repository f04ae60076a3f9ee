import { checkSettings } from './checkSettings.cjs'

const hosts = {
  ...Object.fromEntries(
    ['API', 'SUPPORT', 'STATIC', 'PROTOCOL', 'MQTT', 'AMAP', 'DEVICE_LABEL'].map((name) => [
      `EXPO_PUBLIC_${name}_HOST`,
      'x',
    ]),
  ),
  EXPO_PUBLIC_QUESTIONNAIRE_URL: 'x',
  EXPO_PUBLIC_AMAP_KEY: 'x',
}

test.each([
  [
    'a release without hosts',
    { NODE_ENV: 'production' },
    /"prod" needs.*_API_HOST, .*_MQTT_HOST, .*_QUESTIONNAIRE_URL, .*_AMAP_KEY$/,
  ],
  [
    'a test build that lacks one',
    { ...hosts, EXPO_PUBLIC_APP_ENV: 'test', EXPO_PUBLIC_API_HOST: '' },
    /: EXPO_PUBLIC_API_HOST$/,
  ],
  [
    'a release that holds a password',
    { ...hosts, NODE_ENV: 'production', EXPO_PUBLIC_DEMO_LOGIN_PASSWORD: 'x' },
    /must not hold a password/,
  ],
  [
    'a release whose environment is misspelt',
    { ...hosts, EXPO_PUBLIC_APP_ENV: 'production' },
    /EXPO_PUBLIC_APP_ENV is "production".* prod, /,
  ],
  ['a brand that nobody knows', { NODE_ENV: 'development', EXPO_PUBLIC_BRAND: 'Qxr' }, /"Qxr".* qxr, /],
  [
    'a release with empty names and without hosts',
    { NODE_ENV: 'production', EXPO_PUBLIC_APP_ENV: '', EXPO_PUBLIC_BRAND: '' },
    /"prod" needs/,
  ],
  ['a release with its hosts', { ...hosts, NODE_ENV: 'production' }, undefined],
  ['daily work', { NODE_ENV: 'development' }, undefined],
  ['a bundle for the simulator', { NODE_ENV: 'production', EXPO_PUBLIC_APP_ENV: 'dev' }, undefined],
])('%s', (_case, settings, complaint) => {
  const build = expect(() => checkSettings(settings))
  if (complaint) build.toThrow(complaint)
  else build.not.toThrow()
})
