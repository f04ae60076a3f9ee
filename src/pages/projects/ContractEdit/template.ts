import type { TemplateAttribute } from '@/services/endpoints/templates.records'
import { CONTRACT_MUST_NEED_ATTRIBUTE } from '@/utils/constants'
import { entriesOf } from '@/utils/entriesOf'
import { MISSING } from '@/utils/number'

export interface ChoiceOption {
  code: string
  name: string
}

export const optionsOf = ({ attributeInfoOptions }: TemplateAttribute = {}): ChoiceOption[] =>
  entriesOf(attributeInfoOptions).map(({ attributeCode = '', attributeName = '' }) => ({
    code: attributeCode,
    name: attributeName,
  }))

/** The capacity is asked for in kW, whatever the template says. */
const inKilowatts = (name: string) => (name.includes('kW') ? name : name.replace(/w/gi, 'kW'))

/** Those attributes of a station that a contract asks for; it needs them all. */
export const contractAttributes = (template: readonly TemplateAttribute[]): TemplateAttribute[] =>
  template
    .filter(({ attributeCode }) => CONTRACT_MUST_NEED_ATTRIBUTE.some(({ key }) => key === attributeCode))
    .map((attribute) => {
      const name = String(attribute.attributeName ?? MISSING)
      const isCapacity = attribute.attributeCode === 'FinishedPowerCapacity'
      return { ...attribute, attributeName: isCapacity ? inKilowatts(name) : name }
    })

export const codesIn = (value: string) => value.split(',').filter(Boolean)

/** What was chosen, in words. A code that the template no longer has stands for itself. */
export const namesOf = (options: readonly ChoiceOption[], value: string) =>
  codesIn(value)
    .map((chosen) => options.find(({ code }) => code === chosen)?.name || chosen)
    .join(',')
