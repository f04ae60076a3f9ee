/** The graph page among the app's own files. */
export const graphPage = { uri: 'file:///android_asset/g6.html' }
