import type { MeterType } from '@/services/endpoints/builds.records'
import { AUXILIARY, MAIN, typeLabels } from '../meter/types'

const attributes = [
  { label: '主表', value: MAIN },
  { label: '辅助表', value: AUXILIARY },
]
const types = (Object.keys(typeLabels) as MeterType[]).map((value) => ({ label: typeLabels[value], value }))

/** What may be chosen beside what is: a load has no auxiliary meter, and a data collector no load. */
export const optionsFor = (attribute: number, type: MeterType | undefined, isCollector: boolean) => ({
  attributes: type === 'LoadMeter' && attribute === MAIN ? attributes.slice(0, 1) : attributes,
  types: isCollector ? types.slice(0, 2) : types,
})
