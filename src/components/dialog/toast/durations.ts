/** How long toasts stay, in milliseconds. */
export const SHORT = 1500
export const LONG = 3000
