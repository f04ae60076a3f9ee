/** The places and sizes that a chart has where its option names none. */
export const theme = {
  grid: { left: '10%', top: 60, bottom: 70 },
  // What stands out of the page is cut off.
  tooltip: { confine: true },
  legend: { top: 0, bottom: null },
  bar: { defaultBarGap: '20%' },
  // Under a finger, an area as pale as ours would turn white or green.
  line: { symbolSize: 4, emphasis: { areaStyle: { color: 'inherit' } } },
  pie: { radius: [0, '75%'] },
  radar: { radius: '75%' },
}
