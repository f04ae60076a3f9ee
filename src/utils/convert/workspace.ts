import type { FigureRules } from '@/workspace/figures'
import { UNIT } from '../constants'
import { axisConverters } from './axis'
import { asUnitValue, ladder } from './ladder'
import { unitConvert } from './scale'

/** The converters that follow the rules of a workspace. */
export function workspaceConverters(rules: FigureRules) {
  const powerConvert = ladder({
    unit: UNIT.W,
    steps: [
      [1e9, 1e9, UNIT.GW],
      [1e6, 1e6, UNIT.MW],
      [1e3, 1e3, UNIT.KW],
    ],
    bySize: rules.bySize,
    write(value, decimals) {
      const text = value.toFixed(decimals)
      return rules.bySize && Number(text) === 0 ? text.replace('-', '') : text
    },
  })

  return {
    powerConvert,
    powerConvertKV: asUnitValue(powerConvert),
    /** From tonnes. */
    carbonEmissionConvert: ladder({
      unit: rules.carbonUnit,
      missingUnit: 'tCO2e',
      steps: [[1e5, 1e4, '万tCO2e']],
    }),
    unitConvertGenerate: (value: unknown) => unitConvert(value, UNIT.KWH, rules.generate),
    ...axisConverters(rules),
  }
}
