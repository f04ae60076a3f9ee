import page from './g6.html'

export const graphPage = page
