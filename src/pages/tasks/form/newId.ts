/** Tells entries of one list in a form apart; the platform gives it no meaning. */
export const newId = () => String(Math.random()).slice(2)
