/** A page cannot open the browser's settings. */
export const openAppSettings = async (): Promise<void> => {}
