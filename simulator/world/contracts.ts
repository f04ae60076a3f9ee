import { type Clock, DAY, dateText, dayOf } from './clock'
import type { Companies, Company } from './companies'
import type { Loan, Loans } from './finance'
import { inTurn } from './random'
import type { Station, SystemType } from './stations'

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
    location: object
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

const elements: Record<SystemType, string> = { DistributedPV: '光伏', Ess_Station: '储能', Charging_Station: '充电桩' }

/** What the platform wants to know of a station with PV. */
export const stationTemplate: readonly TemplateAttribute[] = [
  attribute('StationElements', '场站元素', 'multiSet', elements),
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

/** A contract stands behind each station, also behind those that are only planned. */
export class Contracts {
  private readonly written = new Map<string, Contract>()
  private readonly deleted = new Set<string>()

  constructor(
    private readonly clock: Clock,
    private readonly companies: Companies,
    private readonly loans: Loans,
    private readonly planned: readonly Station[],
  ) {}

  /** The newest first. */
  of(stations: readonly Station[]): Contract[] {
    const derived = [...this.planned, ...stations].map((station) => this.derived(station))
    const known = new Set(derived.map(({ id }) => id))
    const added = [...this.written.values()].filter(({ id }) => !known.has(id)).reverse()
    return [...added, ...derived.map((contract) => this.written.get(contract.id) ?? contract)].filter(
      ({ id }) => !this.deleted.has(id),
    )
  }

  codeOf(station: Station) {
    return (
      this.written.get(`4${station.id}`)?.code ??
      `TV${dateText(this.signed(station)).replaceAll('-', '')}${station.id.slice(-3)}`
    )
  }

  /** Writes a new contract, or over a known one. */
  save(form: ContractForm, known?: Contract): Contract {
    const { id, canDelete } = known ?? { id: `48${this.written.size + 1}`, canDelete: true }
    const contract = { ...form, id, canDelete }
    this.written.set(id, contract)
    return contract
  }

  delete(id: string) {
    this.deleted.add(id)
  }

  get banks(): Bank[] {
    return lenders.flatMap((name, index) => {
      const company = this.companies.byName(name)
      return company ? [{ id: String(index + 1), name, ownerTenantId: company.id }] : []
    })
  }

  /** The projects for which a bank has been asked and nothing is built; the banks share them. */
  projectsOf(bank: Bank): Loan[] {
    const isPlanned = ({ station }: Loan) => this.planned.includes(station)
    return this.loans.of([]).filter((loan, index) => isPlanned(loan) && inTurn(this.banks, index).id === bank.id)
  }

  /** Whether a bank has lent money for a station. */
  isFinanced({ index }: Station) {
    return index % 3 !== 2
  }

  private signed({ systems, index }: Station) {
    const since = Math.min(...systems.map((system) => system.since))
    return dayOf(Math.min(since - 150 * DAY, this.clock.now() - (1 + (index % 20)) * DAY))
  }

  private derived(station: Station): Contract {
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
      id: `4${station.id}`,
      canDelete: this.planned.includes(station),
      code: this.codeOf(station),
      signDate: dateText(this.signed(station)),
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
