const { getDefaultConfig } = require('expo/metro-config')
const buildSettings = require('./src/config/buildSettings.cjs')
const { checkSettings } = require('./src/config/checkSettings.cjs')
const { version } = require('./package.json')

checkSettings()

const config = getDefaultConfig(__dirname)
config.transformer.assetPlugins = [...config.transformer.assetPlugins, require.resolve('./artwork/assetSize.cjs')]

// Each module runs when it is first needed: the start needs only half of them.
config.transformer.getTransformOptions = async () => ({
  transform: { experimentalImportSupport: false, inlineRequires: true },
})

// The edition "tamsu" differs from the usual app in one file alone, and takes all others from the same cache.
const isTamsu = process.env.EXPO_PUBLIC_BRAND === 'tamsu'
if (isTamsu) config.resolver.sourceExts = ['tamsu.ts', ...config.resolver.sourceExts]

// Otherwise a build for another brand, host or version would take the code of the last one from the cache.
config.cacheVersion = version + buildSettings({ ...process.env, ...(isTamsu && { EXPO_PUBLIC_BRAND: undefined }) })

module.exports = config
