module.exports = (api) => {
  api.cache(true)
  return {
    presets: ['babel-preset-expo'],
    // Jest runs without a bundler, which would otherwise see to imports on demand.
    env: {test: {plugins: ['@babel/plugin-transform-dynamic-import']}},
  }
}
