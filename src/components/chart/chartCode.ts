/** On phones each chart brings its code itself. */
export const loadChartCode = async () => {}
