import { plotWithin, yearText } from '@/components/chart/axes'
import { bars, barsAndLines, type ChartSide, type Drawn } from '@/components/chart/barsAndLines'
import { markedColumns } from '@/components/chart/labels'
import { rowsTooltip } from '@/components/chart/tooltip'
import { Colors } from '@/theme/colors'
import { widthRate } from '@/theme/scale'
import { unitConvertGenerate } from '@/utils/convert'
import { axisOf, EMPTY_AXIS } from '@/utils/convert/axis'
import { s2n } from '@/utils/number'

type Energy = number | null | undefined

/** In what a chart counts energy: kWh, or 万kWh as soon as a figure reaches 100 000 kWh. */
export function energyScale(values: readonly Energy[]) {
  const isLarge = values.some((value) => (value ?? 0) >= 1e5)
  return isLarge ? { divisor: 1e4, unit: '万kWh' } : { divisor: 1, unit: 'kWh' }
}

const roundSteps = [1, 1.5, 2, 2.5, 3, 4, 5, 6, 8]

/** Five steps that just reach over the figures: their lines are also those of an axis from 0 to 100. */
function fiveSteps(values: readonly Energy[], { divisor }: ReturnType<typeof energyScale>) {
  const step = values.reduce<number>((top, value) => Math.max(top, value ?? 0), 0) / divisor / 5
  if (step === 0) return EMPTY_AXIS
  const size = 10 ** Math.floor(Math.log10(step))
  return axisOf(size * (roundSteps.find((round) => round * size >= step) ?? 10))
}

export interface EnergyLook {
  /** The tooltip tells each figure in the unit that fits it best, or in that of the axis. */
  tooltipUnit: 'own' | 'axis'
}

interface EnergySeries {
  name: string
  values: readonly Energy[]
  color: object
}

/** Energy as bars. A missing figure is drawn as 0. */
export function energyBars(
  { name, values, color }: EnergySeries,
  { divisor, unit }: ReturnType<typeof energyScale>,
  { tooltipUnit }: EnergyLook,
) {
  const data = values.map((value) => {
    const energy = s2n(value)
    const height = ((energy ?? 0) / divisor).toFixed(2)
    const inOwnUnit = energy === undefined ? { value: 0, unit } : unitConvertGenerate(energy)
    return { value: Number(height), unit, rows: [tooltipUnit === 'own' ? inOwnUnit : { value: height, unit }] }
  })
  return bars({ name, data, color })
}

const plot = plotWithin({ top: 30, left: 4, right: 8, bottom: 35 })

const legend = {
  bottom: 0,
  itemWidth: 7,
  itemHeight: 7,
  itemGap: 55,
  icon: 'circle',
  textStyle: { color: Colors.txtDesc, fontSize: 12 * widthRate },
}

interface EnergyColumns<Energies extends Drawn, Others extends Drawn> {
  labels: readonly string[]
  /** The place of the tapped column. */
  selected: number
  scale: ReturnType<typeof energyScale>
  /** Of all series on show. */
  figures: readonly Energy[]
  series: readonly Energies[]
  right?: ChartSide<Others>
}

/** Bars of energy, one group for each day or month. */
export const energyOption = <Energies extends Drawn, Others extends Drawn = never>({
  labels,
  selected,
  scale,
  figures,
  series,
  right,
}: EnergyColumns<Energies, Others>) => ({
  ...barsAndLines({
    columns: markedColumns(labels, selected),
    // Twelve months with their years have no room beside each other.
    columnLabel: { ...yearText, hideOverlap: true },
    left: { unit: scale.unit, ...fiveSteps(figures, scale), series },
    right,
  }),
  grid: plot,
  legend,
  tooltip: rowsTooltip({ heading: '{label}', notice: true }),
})
