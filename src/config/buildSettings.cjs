/** The settings that stand in the built code, as text. */
module.exports = () =>
  JSON.stringify(
    Object.entries(process.env)
      .filter(([name]) => name.startsWith('EXPO_PUBLIC_'))
      .sort(),
  )
