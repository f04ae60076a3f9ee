const { getDefaultConfig } = require('expo/metro-config')
const buildSettings = require('./src/config/buildSettings.cjs')
const requireHosts = require('./src/config/requireHosts.cjs')

requireHosts()

const config = getDefaultConfig(__dirname)
config.transformer.assetPlugins = [...config.transformer.assetPlugins, require.resolve('./artwork/assetSize.cjs')]
// Otherwise a build for another brand or host would take the code of the last one from the cache.
config.cacheVersion = buildSettings()

module.exports = config
