import { Colors } from '@/theme/colors'
import type { TooltipSettings } from '../../../web-pages/chart/rowsTooltip'
import { pageFunction } from './pageFunction'

/**
 * Tells the figures of the column under the finger: a row for each series with its name, its value and the `unit` of
 * the point, or the `rows` that the point brings with it.
 */
export const rowsTooltip = (settings: TooltipSettings = {}) => ({
  trigger: 'axis',
  confine: true,
  padding: 0,
  borderWidth: 0,
  borderColor: 'transparent',
  axisPointer: { lineStyle: { color: '#4E51D4', width: 0.5 } },
  textStyle: { color: Colors.txtDark, fontSize: 12 },
  formatter: pageFunction('rowsTooltip', settings),
})
