import type { ConstructionCode } from '@/utils/codes/construction'

/** A fact of the asset ledger under the name that the platform gives it. */
export interface LedgerAttribute {
  attributeCode?: string
  attributeName?: string
  attributeValue?: string | number | null
  /** As it is shown. */
  attributeValueName?: string | null
}

/** A station in the list of the ledger. */
export interface LedgerStation {
  stationId?: string | number
  stationName?: string
  statusOfConstruction?: ConstructionCode
  locationName?: string
  /** W, as far as it is built. */
  finishedPowerCapacity?: number
}

/** What "2.0" shows above all else of a station. */
export interface LedgerStationHeader {
  stationName?: string
  statusOfConstruction?: ConstructionCode
}

/** Where a station stands. */
export interface LedgerSite {
  stationAlia?: LedgerAttribute
  /** kVA, of its transformers. */
  projCap?: number
  stationAddress?: LedgerAttribute
  /** Degrees, also as text. */
  longitude?: LedgerAttribute
  latitude?: LedgerAttribute
}

/** A station of "3.0", with its systems. */
export interface LedgerStationBasic extends LedgerStationHeader, LedgerSite {
  /** What it consists of. */
  stationElements?: LedgerAttribute
  systemList?: LedgerSystem[]
}

export interface LedgerSystem {
  systemId: string | number
  systemName?: string
  /** A `SYSTEM_TYPE_ENUM`. */
  systemType?: string
  attributes?: LedgerAttribute[]
}

/** Somebody who answers for a company that has to do with a station. */
export interface LedgerStakeholder {
  role?: string
  name?: string
  /** Where there is no `name`. */
  companyName?: string
  contact?: string
  contactRole?: string
  phone?: string
}

export interface BrandCount {
  /** One name, or several joined by commas. */
  brandName?: string
  count?: number
}

export interface DeviceTypeCount {
  /** A `DEVICE_CODE_ENUM`. */
  type?: string
  count?: number
}

/** The devices of a station of "3.0" in figures. */
export interface LedgerDeviceSummary {
  componentMaterial?: BrandCount[]
  inverterBrandCountSummary?: BrandCount[]
  /** Those of its PV systems. */
  auxiliaryDeviceCountSummary?: DeviceTypeCount[]
  pcsBrandCountSummary?: BrandCount[]
  cabinetBrandCountSummary?: BrandCount[]
  batteryStackBrandCountSummary?: BrandCount[]
  storeBmsBrandCountSummary?: BrandCount[]
}

export interface LedgerDevice {
  name?: string
  /** The serial number. */
  sn?: string
}

/** A device of a station of "2.0". */
export interface ListedDevice {
  name?: string
  /** The serial number. */
  code?: string
}

/** The devices of a station of "2.0", in figures and one by one. */
export interface LedgerDeviceStatistics {
  deviceStaticsBasic?: Pick<LedgerDeviceSummary, 'inverterBrandCountSummary' | 'auxiliaryDeviceCountSummary'>
  inverters?: (ListedDevice & { manufacturer?: LedgerAttribute })[]
  /** "ElectricMeter", or a data collector. */
  terminalCollectors?: (ListedDevice & { templateCode?: string })[]
  environmentalTesters?: ListedDevice[]
  cameras?: ListedDevice[]
}

/** All that the ledger knows of a station; "3.0" reads the stakeholders alone. */
export interface LedgerStationDetail {
  stationBasicInfo?: LedgerSite & { stationType?: LedgerAttribute; projectNo?: LedgerAttribute }
  stationStakeholders?: LedgerStakeholder[]
  stationDPVInfo?: Partial<Record<'dpvType' | 'roofType' | 'productionTime' | 'gridLevel', LedgerAttribute>>
  operateInfo?: { consumptionType?: LedgerAttribute; projectCompanyName?: string }
  deviceSummary?: LedgerDeviceStatistics
}

export interface InverterLedgerDetail {
  stationName?: string
  model?: LedgerAttribute
  /** W */
  ratedPower?: LedgerAttribute
  manufacturer?: LedgerAttribute
  /** A date. */
  runningDate?: LedgerAttribute
  warrantyPeriod?: LedgerAttribute
}
