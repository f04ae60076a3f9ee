/** A page cannot close its own tab, so it leaves for an empty one; "back" starts the app again. */
export const exitApp = () => window.location.assign('about:blank')
