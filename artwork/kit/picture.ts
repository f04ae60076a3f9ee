/** SVG elements drawn in a box of width × height design points. */
export interface Picture {
  width: number
  height: number
  body: string
}

export function scaled(picture: Picture, width: number): Picture {
  if (width === picture.width) return picture
  const factor = width / picture.width
  return { width, height: picture.height * factor, body: `<g transform="scale(${factor})">${picture.body}</g>` }
}

/** Gives the gradients and masks of a picture names of its own, so that several pictures can share one drawing. */
export const renamed = (body: string, prefix: string) =>
  body.replace(/(id="|url\(#|href="#)([\w-]+)/g, (_, start, name) => `${start}${prefix}-${name}`)

/** Lays pictures over each other; a layer's `x` and `y` are its top left corner, the middle when left out. */
export function stack(base: Picture, ...layers: { picture: Picture; x?: number; y?: number }[]): Picture {
  const drawn = layers.map(({ picture, x, y }, index) => {
    const left = x ?? (base.width - picture.width) / 2
    const top = y ?? (base.height - picture.height) / 2
    return `<g transform="translate(${left} ${top})">${renamed(picture.body, `layer${index}`)}</g>`
  })
  return { ...base, body: base.body + drawn.join('') }
}
