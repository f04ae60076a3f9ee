/** A figure as people type it: digits, and perhaps decimals. */
export const PLAIN_NUMBER = /^\d+(\.\d+)?$/
