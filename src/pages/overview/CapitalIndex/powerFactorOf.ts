import powerFactorError from '@/assets/img/capital-index/power-factor-error.png'
import powerFactorNoData from '@/assets/img/capital-index/power-factor-nodata.png'
import powerFactorNormal from '@/assets/img/capital-index/power-factor-normal.png'
import type { Statistics } from './figures'

/** Stations at risk come first, then those without, then those of which nothing is known. */
export function powerFactorOf(groups: Statistics['powerFactor']) {
  const classes = [
    { group: groups.riskCount, picture: powerFactorError },
    { group: groups.noRiskCount, picture: powerFactorNormal },
    { group: groups.noPfCount, picture: powerFactorNoData },
  ]
  const first = classes.find(({ group }) => group?.allStationCount)
  return { count: first?.group?.allStationCount ?? 0, picture: first?.picture ?? powerFactorNoData }
}
