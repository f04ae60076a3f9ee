/** The chart page among the app's own files. */
export const chartPage = { uri: 'file:///android_asset/tpl.html' }
