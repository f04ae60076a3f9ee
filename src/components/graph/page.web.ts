export const graphPage = { uri: '/pages/g6.html' }
