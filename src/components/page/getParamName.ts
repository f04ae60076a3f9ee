let count = 0

/** A new name for a route parameter, under which a picking page hands its result to one field of a form. */
export const getParamName = () => `auto-complete-return-${++count}`
