import { chartDataUtils } from '@/utils/chartData'

const { gradient } = chartDataUtils

export type ColorPair = readonly [first: string, last: string]

const leftToRight = { x: 0, y: 0, x2: 1, y2: 0 }
const downwards = { x: 0, y: 0, x2: 0, y2: 1 }
const fromTopRight = { x: 1, y: 0, x2: 0, y2: 1 }

/** Of bars and of areas below lines, from top to bottom. */
export const verticalColor = (colors: ColorPair) => gradient(...colors, downwards)

export const horizontalColor = (colors: ColorPair) => gradient(...colors, leftToRight)

export const diagonalColor = (colors: ColorPair) => gradient(...colors, fromTopRight)

/** Bars: the first and the second of a pair, and those that stand alone. */
export const twoBarColorI = diagonalColor(['rgba(200, 71, 115, 1)', 'rgba(175, 110, 200, 0.50)'])
export const twoBarColorII = diagonalColor(['rgba(183, 128, 220, 0.81)', 'rgba(77, 81, 213, 1)'])
export const singleBarColor = diagonalColor(['rgba(200, 71, 115, 1)', 'rgba(77, 81, 213, 0.18)'])

/** Lines and their points. */
export const lineColor = horizontalColor(['#4F51D4', '#C74774'])
