/** A browser gives pages no power over what it keeps. */
export const clearBrowsingData = async () => {}
