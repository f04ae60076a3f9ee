import type {
  AddressPick,
  ContractRecord,
  StationAttribute,
  StoredContract,
} from '@/services/endpoints/contracts.records'
import { getMoment } from '@/utils/dates'
import { entriesOf } from '@/utils/entriesOf'
import { MISSING, shiftPoint } from '@/utils/number'

type Id = string | number

/** A company or a price category that was picked. */
export interface BaseItem {
  id?: Id
  name?: string
}

/** A contract while the user writes it. */
export interface ContractForm {
  code: string
  /** "YYYY-MM-DD" */
  signDate: string
  stationName: string
  stationAliasName: string
  owner: BaseItem
  EPC: BaseItem
  location: AddressPick
  priceTemplateCategory: BaseItem
  specialPriceTriggerStatus: 'enable' | 'disable'
  projCap?: number
  /** The installed capacity among them is in kW here, on the platform in W. */
  attributes: readonly StationAttribute[]
  /** Whether a bank lends money for the project. */
  modeSwitch: boolean
  financeBankId?: Id
  bankTenantId?: Id
  financeProjectId?: Id
}

export const EMPTY_CONTRACT: ContractForm = {
  code: '',
  signDate: '',
  stationName: '',
  stationAliasName: '',
  owner: {},
  EPC: {},
  location: {},
  priceTemplateCategory: {},
  specialPriceTriggerStatus: 'disable',
  attributes: [],
  modeSwitch: false,
}

/** The platform may send a number for a text. */
const textOf = (value: unknown) => String(value ?? '')

export const attributeOf = (attributes: readonly StationAttribute[], code: string) =>
  textOf(attributes.find(({ attributeCode }) => attributeCode === code)?.attributeValue)

export const withAttribute = (attributes: readonly StationAttribute[], attributeCode: string, attributeValue: string) =>
  attributes.filter((attribute) => attribute.attributeCode !== attributeCode).concat({ attributeCode, attributeValue })

/** Turns W into kW with -3, kW into W with 3. What is no number becomes empty. */
const withCapacity = (attributes: readonly StationAttribute[], places: number) =>
  attributes.map((attribute) => {
    if (attribute.attributeCode !== 'FinishedPowerCapacity') return attribute
    // Large figures may come with an exponent.
    const text = textOf(attribute.attributeValue).trim()
    const moved = shiftPoint(text && Number(text), places)
    return { ...attribute, attributeValue: moved === MISSING ? '' : moved }
  })

const dateOf = (date?: string) => (date ? getMoment(date, 'YYYY-MM-DD').replace(MISSING, '') : '')

/** Fills the form from a stored contract. */
export function initRecord(contract: StoredContract): ContractForm {
  const station = contract.stationInfo ?? {}
  return {
    code: textOf(contract.code),
    signDate: dateOf(contract.signDate),
    stationName: textOf(station.stationName),
    stationAliasName: textOf(station.stationAliasName),
    owner: { id: contract.ownerTenantId, name: contract.ownerTenantName },
    EPC: { id: contract.partnerTenantId, name: contract.partnerTenantName },
    location: station.location ?? {},
    priceTemplateCategory: { id: station.priceTemplateCategoryId, name: station.priceTemplateCategoryName },
    specialPriceTriggerStatus: station.specialPriceTriggerStatus ?? 'disable',
    projCap: station.projCap,
    attributes: withCapacity(entriesOf(station.attributes), -3),
    modeSwitch: Boolean(contract.financeBankId),
    financeBankId: contract.financeBankId,
    bankTenantId: contract.bankTenantId,
    financeProjectId: contract.financeProjectId,
  }
}

type Field = keyof ContractForm

/** A bank lends money for one of its own projects: they change together. */
const loan: readonly Field[] = ['modeSwitch', 'financeBankId', 'bankTenantId', 'financeProjectId']

/** An empty value may be missing from the next answer. */
const textOfAll = (part: unknown) => JSON.stringify(part, (_name, value) => value || undefined)

/** As the platform has a form once it is sent, with what is added then. */
function asStored(form: ContractForm): ContractForm {
  const contract = recordOf(form)
  return initRecord({
    ...contract,
    ownerTenantName: form.owner.name,
    partnerTenantName: form.EPC.name,
    stationInfo: { ...contract.stationInfo, priceTemplateCategoryName: form.priceTemplateCategory.name },
  })
}

/**
 * What others have changed in a contract since it was opened, where the user has written nothing himself. What he has
 * sent may be there although the answer was lost.
 */
export function changesOfOthers(
  form: ContractForm,
  opened: ContractForm,
  now: ContractForm,
  sent: readonly ContractForm[] = [],
): Partial<ContractForm> {
  const own = sent.map(asStored)
  const isTheirs = (read: (contract: ContractForm) => unknown) => {
    const textIn = (contract: ContractForm) => textOfAll(read(contract))
    return textIn(form) === textIn(opened) && ![opened, ...own].some((known) => textIn(known) === textIn(now))
  }
  const fields = (Object.keys(now) as Field[]).filter((name) => {
    const together = loan.includes(name) ? loan : [name]
    return name !== 'attributes' && isTheirs((contract) => together.map((one) => contract[one]))
  })
  const codes = [...opened.attributes, ...now.attributes]
    .map(({ attributeCode }) => attributeCode)
    .filter((code) => isTheirs(({ attributes }) => attributeOf(attributes, code)))
  const attributes = codes.reduce(
    (all, code) => withAttribute(all, code, attributeOf(now.attributes, code)),
    form.attributes,
  )
  return { ...Object.fromEntries(fields.map((name) => [name, now[name]])), ...(codes.length > 0 && { attributes }) }
}

/** The platform writes the last of its options with a small letter. */
const investTypes: Readonly<Record<string, ContractRecord['investType']>> = {
  InvestedBySelf: 'ownerSelf',
  InvestedByMultipleParties: 'joint',
  investedByThirdParty: 'thirdPart',
}

/** What the platform is sent. */
export function recordOf(form: ContractForm): ContractRecord {
  const { modeSwitch, financeBankId, bankTenantId, financeProjectId, location } = form
  const given = form.attributes
    .filter(({ attributeValue }) => attributeValue != null)
    .map((attribute) => ({ ...attribute, attributeValue: textOf(attribute.attributeValue).trim() }))
  const attributes = withCapacity(given, 3)
  const add = (attributeCode: string, attributeValue?: string) => {
    const known = attributes.some((attribute) => attribute.attributeCode === attributeCode)
    if (attributeValue && !known) attributes.push({ attributeCode, attributeValue })
  }
  add('IsFinancial', modeSwitch ? 'Yes' : 'No')
  add('Province', location.poi?.pcode)
  return {
    code: form.code.trim(),
    ownerTenantId: form.owner.id,
    partnerTenantId: form.EPC.id,
    signDate: form.signDate,
    investType: investTypes[attributeOf(attributes, 'InvestmentType')],
    stationInfo: {
      location,
      attributes,
      stationName: form.stationName.trim(),
      stationAliasName: form.stationAliasName.trim(),
      projCap: form.projCap,
      priceTemplateCategoryId: form.priceTemplateCategory.id,
      specialPriceTriggerStatus: form.specialPriceTriggerStatus,
    },
    ...(modeSwitch ? { isFinance: true, financeBankId, bankTenantId, financeProjectId } : { isFinance: false }),
  }
}
