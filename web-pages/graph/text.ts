const pen = document.createElement('canvas').getContext('2d')

export function widthOf(text: string, fontSize: number): number {
  if (!pen) return text.length * fontSize
  pen.font = `${fontSize}px sans-serif`
  return pen.measureText(text).width
}

/** More letters than fit anywhere: to measure all of a very long text takes seconds. */
const MOST = 100

/** The text, or as much of its beginning as fits with "..." behind it. */
export function cutText(text: string, fontSize: number, width: number): string {
  // The platform may tell a name as a number.
  const signs = [...String(text)].slice(0, MOST)
  if (signs.length < MOST && widthOf(text, fontSize) <= width) return text
  while (signs.length > 0 && widthOf(`${signs.join('')}...`, fontSize) > width) signs.pop()
  return `${signs.join('')}...`
}
