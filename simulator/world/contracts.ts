import type { AddressPick } from '@/services/endpoints/contracts.records'
import { dateText, dayOf } from './clock'
import type { Companies, Company } from './companies'
import type { Estate } from './estate'
import type { Loan, Loans } from './finance'
import { places } from './places'
import { inTurn } from './random'
import { type Station, systemKinds } from './stations'

/** A contract as the app reads and writes it. */
export interface ContractForm {
  /** Unique among all contracts. */
  code: string
  signDate: string
  ownerTenantId: string
  partnerTenantId: string
  investType?: string
  /** Set where a bank lends money for the project. */
  financeBankId?: string
  bankTenantId?: string
  financeProjectId?: string
  stationInfo: {
    stationName: string
    stationAliasName: string
    location: Required<AddressPick> & { poi: Record<string, string> }
    attributes: { attributeCode: string; attributeValue: string }[]
    priceTemplateCategoryId: string
    specialPriceTriggerStatus: 'enable' | 'disable'
    projCap?: number
  }
}

export interface Contract extends ContractForm {
  id: string
  /** Whether nothing rests on it yet. */
  canDelete: boolean
}

export interface Bank {
  id: string
  name: string
  /** The bank as a company. */
  ownerTenantId: string
}

interface TemplateAttribute {
  attributeCode: string
  attributeName: string
  /** "set" allows one option, "multiSet" several. */
  attributeTypeCode: 'set' | 'multiSet' | 'date' | 'text'
  attributeInfoOptions: { attributeCode: string; attributeName: string }[]
  attributeRequired: boolean
}

const attribute = (
  attributeCode: string,
  attributeName: string,
  attributeTypeCode: TemplateAttribute['attributeTypeCode'],
  options: Record<string, string> = {},
): TemplateAttribute => ({
  attributeCode,
  attributeName,
  attributeTypeCode,
  attributeInfoOptions: Object.entries(options).map(([code, name]) => ({ attributeCode: code, attributeName: name })),
  attributeRequired: true,
})

/** What the platform wants to know of a station with PV. */
export const stationTemplate: readonly TemplateAttribute[] = [
  attribute('StationElements', '场站元素', 'multiSet', systemKinds),
  attribute('ElectricitySalesType', '售电类型', 'set', {
    PartSelf: '自发自用，余电上网',
    AllSelf: '全部自用',
    AllGrid: '全额上网',
  }),
  attribute('InvestmentType', '投资类型', 'set', {
    InvestedBySelf: '业主自投',
    InvestedByMultipleParties: '多方合投',
    investedByThirdParty: '第三方投资',
  }),
  attribute('FinishedPowerCapacity', '装机容量(W)', 'text'),
  attribute('ProductionTime', '投产时间', 'date'),
  attribute('RoofMaterial', '屋顶材质', 'text'),
  attribute('GridLevel', '并网等级', 'text'),
]

export const priceCategories = [
  { id: '1', categoryName: '工商业两部制 1-10千伏' },
  { id: '2', categoryName: '工商业两部制 35千伏' },
  { id: '3', categoryName: '工商业单一制 不满1千伏' },
]

const lenders = ['江南惠农银行', '绿桥融资租赁有限公司']

const idOf = ({ id }: Station) => `4${id}`

/** A contract stands behind each station, also behind those that are only planned. */
export class Contracts {
  private readonly written = new Map<Station, ContractForm>()

  constructor(
    private readonly companies: Companies,
    private readonly loans: Loans,
    private readonly estate: Estate,
  ) {}

  /** The newest first. */
  of(stations: readonly Station[]): Contract[] {
    const signed = [...this.estate.planned, ...stations].toSorted((one, other) => other.signed - one.signed)
    return signed.map((station) => this.contract(station))
  }

  codeOf(station: Station) {
    return (
      this.written.get(station)?.code ??
      `TV${dateText(dayOf(station.signed)).replaceAll('-', '')}${station.id.slice(-4)}`
    )
  }

  /** Writes a new contract, for a new station, or over a known one. */
  save(form: ContractForm, known?: Contract): Contract {
    const told = this.toldBy(form)
    const before = known && this.stationOf(known.id)
    const station = before ? Object.assign(before, told) : this.estate.plan(told)
    const [roof] = station.systems
    const size = form.stationInfo.attributes.find(({ attributeCode }) => attributeCode === 'FinishedPowerCapacity')
    const capacity = Number(size?.attributeValue) / 1000
    // What is built stays as large as it is.
    if (roof && capacity >= 0 && this.estate.planned.includes(station)) roof.capacity = capacity
    this.written.set(station, form)
    return this.contract(station)
  }

  delete(id: string) {
    const station = this.stationOf(id)
    if (station) this.estate.giveUp(station)
  }

  get banks(): Bank[] {
    return lenders.flatMap((name, index) => {
      const company = this.companies.byName(name)
      return company ? [{ id: String(index + 1), name, ownerTenantId: company.id }] : []
    })
  }

  /** The projects for which a bank has been asked and nothing is built; the banks share them. */
  projectsOf(bank: Bank): Loan[] {
    return this.loans.of([]).filter(({ station }) => inTurn(this.banks, station.index).id === bank.id)
  }

  /** Whether a bank has lent money for a station. */
  isFinanced({ index }: Station) {
    return index % 3 !== 2
  }

  private stationOf(id: string) {
    const { planned, stations } = this.estate
    return [...planned, ...stations].find((station) => idOf(station) === id)
  }

  /** What a contract tells of its station. */
  private toldBy({ ownerTenantId, stationInfo }: ContractForm): Partial<Station> {
    const { adcode, address, longitude, latitude, poi } = stationInfo.location
    const { name: owner } = this.companies.byId(ownerTenantId) as Company
    const [code, where] = [100 * Math.floor(+adcode / 100), { longitude: +longitude, latitude: +latitude }]
    const { pname: province = '', cityname: city = '', adname: district = '' } = poi
    // A real map service knows more cities.
    const place = places.find((one) => one.code === code) ?? { code, province, city, districts: [district], ...where }
    return { name: stationInfo.stationName, owner, place, district, address, ...where }
  }

  private contract(station: Station): Contract {
    const form = this.written.get(station) ?? this.derived(station)
    return { ...form, id: idOf(station), canDelete: this.estate.planned.includes(station) }
  }

  private derived(station: Station): ContractForm {
    const { place, systems, name, address, district, longitude, latitude } = station
    const { id: ownerTenantId } = this.companies.byName(station.owner) as Company
    const { id: partnerTenantId } = this.companies.byName('筑光工程有限公司') as Company
    const [bank] = this.banks
    const isFinanced = this.isFinanced(station) && bank
    const province = `${Math.floor(place.code / 10_000)}0000`
    const capacity = systems.reduce((sum, { type, capacity: size }) => sum + (type === 'DistributedPV' ? size : 0), 0)
    const attributes = {
      ProjNum: `XM${station.id}`,
      StationElements: [...new Set(systems.map(({ type }) => type))].join(','),
      ElectricitySalesType: 'PartSelf',
      InvestmentType: isFinanced ? 'InvestedBySelf' : 'investedByThirdParty',
      FinishedPowerCapacity: String(1000 * capacity),
      ProductionTime: dateText(dayOf(systems[0]?.since ?? 0)),
      RoofMaterial: '彩钢瓦',
      GridLevel: capacity < 400 ? '0.4kV' : '10kV',
      IsFinancial: isFinanced ? 'Yes' : 'No',
      Province: province,
    }
    return {
      code: this.codeOf(station),
      signDate: dateText(dayOf(station.signed)),
      ownerTenantId,
      partnerTenantId,
      investType: isFinanced ? 'ownerSelf' : 'thirdPart',
      ...(isFinanced && {
        financeBankId: bank.id,
        bankTenantId: bank.ownerTenantId,
        financeProjectId: `3${station.id}`,
      }),
      stationInfo: {
        stationName: name,
        stationAliasName: `${name.slice(2, 4)}智慧光伏`,
        location: {
          name,
          adcode: String(place.code + 1),
          simpleAddress: address.slice(address.indexOf(district) + district.length),
          address,
          longitude: longitude.toFixed(6),
          latitude: latitude.toFixed(6),
          poi: { pcode: province, pname: place.province, cityname: place.city, adname: district },
        },
        attributes: Object.entries(attributes).map(([attributeCode, attributeValue]) => ({
          attributeCode,
          attributeValue,
        })),
        priceTemplateCategoryId: '1',
        specialPriceTriggerStatus: 'disable',
      },
    }
  }
}
