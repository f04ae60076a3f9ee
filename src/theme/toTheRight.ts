/** For a gradient whose colours follow one another from left to right. */
export const toTheRight = { start: { x: 0, y: 0 }, end: { x: 1, y: 0 } }
