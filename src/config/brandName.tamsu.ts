// In builds of this edition it stands in the place of `brandName.ts`, as `metro.config.js` tells.
export const brandName = 'tamsu'
