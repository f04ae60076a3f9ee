const { getDefaultConfig } = require('expo/metro-config')
const buildSettings = require('./src/config/buildSettings.cjs')
const requireHosts = require('./src/config/requireHosts.cjs')
const { version } = require('./package.json')

requireHosts()

const config = getDefaultConfig(__dirname)
config.transformer.assetPlugins = [...config.transformer.assetPlugins, require.resolve('./artwork/assetSize.cjs')]
// Otherwise a build for another brand, host or version would take the code of the last one from the cache.
config.cacheVersion = version + buildSettings()

module.exports = config
