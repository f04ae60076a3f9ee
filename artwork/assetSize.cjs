const DENSITY = 3

/**
 * Tells the bundler the design size of the app's pictures. Their files hold three pixels for a design point but carry
 * no `@3x` in their names: a browser is only ever served the file without a suffix.
 */
module.exports = (asset) => {
  if (!asset.httpServerLocation.includes('src/assets/img')) return asset
  return { ...asset, width: asset.width / DENSITY, height: asset.height / DENSITY }
}
