/** A browser gives pages no power over what it keeps. */
export const clearBrowsingData = async () => {}

/** Copies go with the page that has made them. */
export const clearCopies = async () => {}
