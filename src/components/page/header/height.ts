/** Without the status bar. Android's stack headers keep this height, whatever the navigator's own constant says. */
export const HEADER_HEIGHT = 56
