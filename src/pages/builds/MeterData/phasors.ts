/** Three phases: magnitudes in any unit, angles in degrees, counter-clockwise from the right. */
export interface PhasorData {
  ua: number
  ub: number
  uc: number
  uad: number
  ubd: number
  ucd: number
  ia: number
  ib: number
  ic: number
  iad: number
  ibd: number
  icd: number
}

const example = (uad: number, ubd: number, ucd: number, iad: number, ibd: number, icd: number): PhasorData => ({
  ...{ ua: 50, ub: 50, uc: 50, uad, ubd, ucd },
  ...{ ia: 5, ib: 5, ic: 5, iad, ibd, icd },
})

/** Two meters that are wired well, one with its phases exchanged and one with its transformers turned around. */
export const EXAMPLE_DATA = [
  example(0, 120, 240, 0, 120, 240),
  example(0, 120, 240, 340, 100, 220),
  example(0, 125, 230, 225, 135, 5),
  example(0, 100, 230, 180, 290, 55),
] as const

export const CENTER = 70
export const RADIUS = 50

const phaseColors = ['#FFC400', '#0ED326', '#FF1717'] as const

export interface Arrow {
  color: string
  angle: number
  /** The corners as it points to the right. */
  points: string
}

/** From the centre of the dial; 1 reaches its rim. */
function arrowPoints(ratio: number, isThick: boolean): string {
  const [head, half] = isThick ? [4, 1] : [3, 0.5]
  const neck = CENTER + (RADIUS - head) * ratio
  const corners = [
    [CENTER, CENTER - half],
    [neck, CENTER - half],
    [neck, CENTER - head],
    [neck + head, CENTER],
    [neck, CENTER + head],
    [neck, CENTER + half],
    [CENTER, CENTER + half],
  ]
  return corners.map((corner) => corner.join()).join(' ')
}

/** One arrow for each phase, the longest of them reaching `reach`; where nothing was measured there is none. */
function arrowsOf(magnitudes: readonly number[], angles: readonly number[], reach: number, isThick: boolean): Arrow[] {
  const largest = Math.max(...magnitudes)
  if (!(largest > 0)) return []
  return phaseColors.map((color, phase) => ({
    color,
    angle: angles[phase] ?? 0,
    points: arrowPoints(((magnitudes[phase] ?? 0) / largest) * reach, isThick),
  }))
}

/** The thin currents lie over the thick voltages. */
export const phasorArrows = ({ ua, ub, uc, uad, ubd, ucd, ia, ib, ic, iad, ibd, icd }: PhasorData): Arrow[] => [
  ...arrowsOf([ua, ub, uc], [uad, ubd, ucd], 0.9, true),
  ...arrowsOf([ia, ib, ic], [iad, ibd, icd], 0.5, false),
]
