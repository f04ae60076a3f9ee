/** The settings that stand in the built code, as text. */
module.exports = (env = process.env) =>
  JSON.stringify(
    Object.entries(env)
      .filter(([name, value]) => name.startsWith('EXPO_PUBLIC_') && value !== undefined)
      .sort(),
  )
