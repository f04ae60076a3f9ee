const { getDefaultConfig } = require('expo/metro-config')
const requireHosts = require('./src/config/requireHosts.cjs')

requireHosts()

const config = getDefaultConfig(__dirname)
config.transformer.assetPlugins = [...config.transformer.assetPlugins, require.resolve('./artwork/assetSize.cjs')]

module.exports = config
