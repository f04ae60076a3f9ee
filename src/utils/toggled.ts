/** The chosen values with this one put in, or taken out if it was there. */
export const toggled = <Value>(chosen: readonly Value[], value: Value) =>
  chosen.includes(value) ? chosen.filter((other) => other !== value) : [...chosen, value]
