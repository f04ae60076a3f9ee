/** A browser shows no splash screen. */
export const splash = { keep: () => {}, hide: () => {} }
