import { type LayoutRectangle, PixelRatio } from 'react-native'

type Box = Pick<LayoutRectangle, 'x' | 'y' | 'width' | 'height'>

interface Line {
  left: number
  top: number
  width: number
  height: number
}

/** From the right edge of a step's icon to the left edge of the next one, through their middle. */
export function connector(icon: Box, itemWidth: number, lineWidth: number) {
  return {
    left: (itemWidth + icon.width) / 2,
    right: (icon.width - itemWidth) / 2,
    top: icon.y + (icon.height - lineWidth) / 2,
    height: lineWidth,
  }
}

/** The line of a vertical step above and below its icon, along the middle of the icon's column. */
export function segments(icon: Box, column: Box, lineWidth: number): { upper?: Line; lower?: Line } {
  const place = { left: column.x + (column.width - lineWidth) / 2, width: lineWidth }
  const bottom = icon.y + icon.height
  return {
    upper: icon.y > 0 ? { ...place, top: 0, height: icon.y } : undefined,
    lower: column.height > bottom ? { ...place, top: bottom, height: column.height - bottom } : undefined,
  }
}

export const VSTEP_MINI_ICON_CONTAINER_HEIGHT = 80

const GAP = 8

/** Steps on alternate sides reach down beside the next one: a step is lower than its content. */
export function alternatingStepHeight(contentHeight: number): number {
  const rest = contentHeight - VSTEP_MINI_ICON_CONTAINER_HEIGHT
  return PixelRatio.roundToNearestPixel(Math.max(VSTEP_MINI_ICON_CONTAINER_HEIGHT, rest) + GAP)
}
