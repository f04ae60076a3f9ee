/** Only browsers take the end of a drag for a tap. */
export function tapOnlyInPlace() {}
