export const chartPage = { uri: '/pages/tpl.html' }
