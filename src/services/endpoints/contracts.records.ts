type Id = string | number

/** The contract of a project, in a list. */
export interface ContractListItem {
  id: Id
  stationAliasName?: string
  epcTenantName?: string
  ownerTenantName?: string
  /** Whether nothing rests on it yet. */
  canDelete?: boolean
}

/** A place as the user picked it. The platform keeps the whole. */
export interface AddressPick {
  name?: string
  /** Of the district. */
  adcode?: string
  /** Street and number. */
  simpleAddress?: string
  address?: string
  longitude?: string
  latitude?: string
  /** As the map service knows it. */
  poi?: { pcode?: string }
}

/** What the platform wants to know of a station, as its template names it. */
export interface StationAttribute {
  attributeCode: string
  /** Several codes are joined by commas. */
  attributeValue?: string | null
}

interface ContractedStation {
  stationName?: string
  stationAliasName?: string
  location?: AddressPick
  attributes?: StationAttribute[]
  priceTemplateCategoryId?: Id
  specialPriceTriggerStatus?: 'enable' | 'disable'
  /** Goes back as it came. */
  projCap?: number
}

/** A contract as it is saved. */
export interface ContractRecord {
  code?: string
  /** "YYYY-MM-DD" */
  signDate?: string
  ownerTenantId?: Id
  /** The company that builds the station. */
  partnerTenantId?: Id
  investType?: 'ownerSelf' | 'joint' | 'thirdPart'
  /** Whether a bank lends money for the project; only then the bank and its project are told. */
  isFinance?: boolean
  financeBankId?: Id
  bankTenantId?: Id
  financeProjectId?: Id
  stationInfo?: ContractedStation
}

/** A contract as it is shown, with the names of all that it refers to. */
export interface StoredContract extends ContractRecord {
  /** It may carry a time. */
  signDate?: string
  ownerTenantName?: string
  partnerTenantName?: string
  /** Of the project at the bank. */
  projectName?: string
  stationInfo?: ContractedStation & { priceTemplateCategoryName?: string }
}

export interface CreditBank {
  id: Id
  name?: string
  /** The bank as a company. */
  ownerTenantId?: Id
}

/** A project for which a bank lends money. */
export interface CreditProject {
  id?: Id
  name?: string
}

export interface PriceCategory {
  id: Id
  categoryName?: string
}
