const CHOICES = {
  EXPO_PUBLIC_APP_ENV: ['prod', 'preprod', 'test', 'dev', 'beta-test', 'beta-poc'],
  EXPO_PUBLIC_BRAND: ['lumora', 'qxr', 'tamsu'],
}

const NEEDED = [
  ...['API', 'SUPPORT', 'STATIC', 'PROTOCOL', 'MQTT', 'AMAP', 'DEVICE_LABEL'].map((name) => `EXPO_PUBLIC_${name}_HOST`),
  'EXPO_PUBLIC_QUESTIONNAIRE_URL',
  'EXPO_PUBLIC_AMAP_KEY',
]

/**
 * Stops a build for an environment or a brand that doesn't exist: it would pass for another one.
 * @param {Record<string, string | undefined>} settings
 */
function checkChoices(settings = process.env) {
  for (const [name, known] of Object.entries(CHOICES)) {
    const value = settings[name]
    if (value && !known.includes(value)) throw new Error(`${name} is "${value}", but can only be ${known.join(', ')}`)
  }
}

/**
 * Stops a build that would not know where its platform is, or that would tell everybody a password. Only "dev" does without: it talks to the simulator.
 * @param {Record<string, string | undefined>} settings
 */
function checkSettings(settings = process.env) {
  checkChoices(settings)
  const environment = settings.EXPO_PUBLIC_APP_ENV || (settings.NODE_ENV === 'production' ? 'prod' : 'dev')
  const missing = environment === 'dev' ? [] : NEEDED.filter((name) => !settings[name])
  if (environment === 'prod' && settings.EXPO_PUBLIC_DEMO_LOGIN_PASSWORD)
    throw new Error('A release must not hold a password: leave out EXPO_PUBLIC_DEMO_LOGIN_PASSWORD')
  if (missing.length > 0)
    throw new Error(`A build for the environment "${environment}" needs these settings: ${missing.join(', ')}`)
}

module.exports = { checkChoices, checkSettings }
