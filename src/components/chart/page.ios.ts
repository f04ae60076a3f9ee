import page from './tpl.html'

export const chartPage = page
