const FONTS = 'PingFang SC, Noto Sans CJK SC, Noto Sans SC, Microsoft YaHei, sans-serif'

interface TextStyle {
  size: number
  color?: string
  bold?: boolean
  anchor?: 'start' | 'middle' | 'end'
}

/** A line of text in a picture, on the foot line y. */
export const text = (
  x: number,
  y: number,
  words: string,
  { size, color = '#fff', bold, anchor = 'middle' }: TextStyle,
) =>
  `<text x="${x}" y="${y}" font-family="${FONTS}" font-size="${size}" font-weight="${bold ? 700 : 400}" fill="${color}" text-anchor="${anchor}">${words}</text>`
