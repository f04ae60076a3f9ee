module.exports = (api) => {
  api.cache(true)
  return {
    presets: ['babel-preset-expo'],
    // Jest runs without a bundler, which would fetch lazy modules.
    env: { test: { plugins: ['dynamic-import-node'] } },
  }
}
