/**
 * For a card that can be pressed and has buttons in it: an iPhone's reader would take the whole card for one thing, and
 * never get to them. It opens the card from any of its texts.
 */
export const holdsButtons = { accessible: false } as const
