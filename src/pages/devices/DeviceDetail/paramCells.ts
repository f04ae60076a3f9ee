import amperes from '@/assets/img/device-detail/ac-a.png'
import hertz from '@/assets/img/device-detail/ac-frequency.png'
import volts from '@/assets/img/device-detail/ac-voltage.png'
import power from '@/assets/img/device-detail/active-power.png'
import thermometer from '@/assets/img/device-detail/inter-temperature.png'
import sun from '@/assets/img/device-detail/irradiance.png'
import tiltedSun from '@/assets/img/device-detail/irradiance-tilted.png'
import wind from '@/assets/img/device-detail/wind.png'
import type { DeviceDetailInfo } from '@/services/endpoints/devices.records'
import type { Converters } from '@/utils/converters'
import { getNumber, withDecimals } from '@/utils/number'
import type { ParamCell } from './ParamPairRow'

type Rows = (readonly [left: ParamCell, right: ParamCell])[]

const NO_PHASES = [undefined, undefined, undefined]

/** Phase by phase, so that one without a figure does not hide the others. */
const phases = (values?: readonly unknown[] | null) =>
  (values ?? NO_PHASES).map((value) => withDecimals(getNumber(value)))

/** What an inverter measures, in pairs. */
export function inverterRows(
  device: DeviceDetailInfo,
  { powerConvert, unitConvertReactivePower, valueFixedConvert }: Converters,
  hasPhaseFrequencies: boolean,
): Rows {
  const [activePower, activeUnit] = powerConvert(device.activePower)
  const reactivePower = unitConvertReactivePower(device.reactivePower ?? undefined)
  const frequencies = hasPhaseFrequencies
    ? phases(device.acFrequencies)
    : [String(valueFixedConvert(device.displayAcFrequency))]
  return [
    [
      { values: [activePower], desc: `有功功率(${activeUnit})`, image: power, points: ['activePower'] },
      {
        values: [String(reactivePower.value)],
        desc: `无功功率(${reactivePower.unit})`,
        image: power,
        points: ['reactivePower'],
      },
    ],
    [
      {
        values: [String(getNumber(device.internalTemperature))],
        desc: '内部温度(℃)',
        image: thermometer,
        points: ['internalTemperature'],
      },
      { values: phases(device.acVoltages), desc: '交流电压(V)', image: volts, points: ['ua', 'ub', 'uc'] },
    ],
    [
      { values: frequencies, desc: '交流频率(HZ)', image: hertz, points: ['fa', 'fb', 'fc'] },
      { values: phases(device.acCurrents), desc: '交流电流(A)', image: amperes, points: ['ia', 'ib', 'ic'] },
    ],
  ]
}

const figure = (value: unknown, decimals = 2) => [withDecimals(Number(value), decimals)]

/** What an environmental tester measures, in pairs. */
export const testerRows = ({ irradiance, irrTilt, innerTemperature, windSpeed }: DeviceDetailInfo): Rows => [
  [
    { values: figure(irradiance), unit: 'W/m²', desc: '水平辐照瞬时值', image: sun, points: ['irradiance'] },
    { values: figure(irrTilt), unit: 'W/m²', desc: '倾斜辐照瞬时值', image: tiltedSun, points: ['irrTilt'] },
  ],
  [
    {
      values: figure(innerTemperature, 1),
      unit: '℃',
      desc: '组件背板温度(℃)',
      image: thermometer,
      points: ['innerTemperature'],
    },
    { values: figure(windSpeed), unit: 'm/s', desc: '当前风速(V)', image: wind, points: ['windSpeed'] },
  ],
]
