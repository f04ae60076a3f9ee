/** Shows so many columns from a place on; a finger moves the others in, and still scrolls the page. */
export const slide = (columns: number, width: number, from: number) => {
  const startValue = Math.max(0, Math.min(from, columns - width))
  return [
    {
      type: 'inside',
      startValue,
      endValue: Math.min(startValue + width, columns) - 1,
      zoomLock: true,
      zoomOnMouseWheel: false,
      preventDefaultMouseMove: false,
      // Lines go on beyond the edges.
      filterMode: 'none',
    },
  ]
}
