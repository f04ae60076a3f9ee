/** A coin or badge at the lower right, where most panes sit. */
export const badge = '<circle cx="35" cy="34" r="10.5"/>'

export const sheetOfPaper = '<path d="M11 4h17.5L39 14.5V38a5 5 0 0 1-5 5H11a5 5 0 0 1-5-5V9a5 5 0 0 1 5-5z"/>'
export const solarPanel =
  '<path d="M10.5 8h27a3 3 0 0 1 2.9 2.3l4.6 20.5a3 3 0 0 1-2.9 3.7H5.9A3 3 0 0 1 3 30.8l4.6-20.5A3 3 0 0 1 10.5 8z"/>'

export const cloud = (dx: number, dy: number, scale = 1) =>
  `<path transform="translate(${dx} ${dy}) scale(${scale})" d="M10 26a9 9 0 0 1-1.2-17.9A12.5 12.5 0 0 1 32.6 10 8.1 8.1 0 0 1 32 26z"/>`
