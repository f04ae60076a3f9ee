/** Browsers do it by style sheet. */
export const snapping = (_rowHeight: number) => ({
  view: { style: { scrollSnapType: 'y mandatory' } },
  row: { scrollSnapAlign: 'center' },
})
