/** A picture on a square of 10 as a symbol of the chart page, drawn sharp at any size. */
function symbol(body: string): string {
  const gradient =
    '<linearGradient id="g"><stop stop-color="#4F51D4"/><stop offset="1" stop-color="#C74774"/></linearGradient>'
  const picture = `<svg xmlns="http://www.w3.org/2000/svg" width="60" height="60" viewBox="0 0 10 10">${gradient}${body}</svg>`
  return `image://data:image/svg+xml,${encodeURIComponent(picture)}`
}

const lineMark = (color: string) =>
  symbol(
    `<g stroke="${color}" stroke-width="1.4"><path d="M0 4.999L10 5.001"/><circle cx="5" cy="5" r="2.3" fill="#fff"/></g>`,
  )

/** Legend marks of a line that is shown, and of one that is hidden. */
export const lengendSelectedIcon = lineMark('url(#g)')
export const lengendUnselectedIcon = lineMark('#C8C9CC')

/** The points of a line, and the one at the chosen place. */
export const symbolIcon = symbol('<circle cx="5" cy="5" r="2.4" fill="#fff" stroke="url(#g)" stroke-width="1.2"/>')
export const emphasisSymbolIcon = symbol(
  '<circle cx="5" cy="5" r="5" fill="url(#g)" opacity=".22"/><circle cx="5" cy="5" r="2.8" fill="url(#g)" stroke="#fff" stroke-width="1"/>',
)

/** A point in one colour, and the one at the chosen place. */
export const dot = (color: string) =>
  symbol(`<circle cx="5" cy="5" r="2.4" fill="#fff" stroke="${color}" stroke-width="1.2"/>`)
export const emphasisDot = (color: string) =>
  symbol(
    `<circle cx="5" cy="5" r="5" fill="${color}" opacity=".22"/><circle cx="5" cy="5" r="2.8" fill="${color}" stroke="#fff" stroke-width="1"/>`,
  )

/** A sign, given as a path, on a square of its own: marks a place on a chart. */
export const mark = (color: string, ground: string, sign: string) =>
  symbol(
    `<rect width="10" height="10" rx="2.4" fill="${ground}"/><path d="${sign}" fill="none" stroke="${color}" stroke-width="1.2" stroke-linecap="round" stroke-linejoin="round"/>`,
  )
