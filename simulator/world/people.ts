import type { IdentityCode } from '@/services/endpoints/account.records'

/** Who has paid for the stations and gets what they earn. */
export const INVESTOR = '澄阳新能源有限公司'

export const PASSWORD = 'tavio2026'
export const SMS_CODE = '246810'

/** What a company has to do with a station decides which stations its people see. */
export type Interest = 'platform' | 'owner' | 'maintainer' | 'bank' | 'builder' | 'investor' | 'none'

export interface Account {
  id: string
  phone: string
  name: string
  username?: string
  role: string
  /** What is special about the account, for whoever tries the app. */
  about: string
  company: string
  workspace: '3.0' | '2.0'
  interest: Interest
  /** Codes of the tenant's identities. */
  identities: IdentityCode[]
  /** Codes of the products that the tenant has bought; they decide the product apps of "3.0". */
  products: string[]
  permitted: (componentId: string) => boolean
}

/** What tells how much stations earn. */
const income = [
  ...['Station_Tab_Income', 'Station_Tab_Income_settlementInfo', 'Station_Tab_Income_CostSetting'],
  ...['TabHome_Banner_Income', 'PerformanceRanking_Income', 'EarningsAndGenerationTrend', 'MonthlyReport'],
  ...['InvestmentEstimation', 'InvestmentReturn', 'CostSetting'],
]

const everything = () => true
const nothing = () => false

const accounts: Account[] = [
  {
    id: '1001',
    phone: '13800000001',
    name: '林知远',
    role: '资产管理员',
    about: '资产、运维、能碳三个应用',
    company: INVESTOR,
    workspace: '3.0',
    interest: 'owner',
    identities: ['investorOwner'],
    products: ['major_assetsmanage', 'major_care', 'major_powermonitor'],
    permitted: everything,
  },
  {
    id: '1002',
    phone: '13800000002',
    name: '周启航',
    role: '运维主管',
    about: '仅运维应用，看不到收益',
    company: '迅安电站运维有限公司',
    workspace: '3.0',
    interest: 'maintainer',
    identities: [],
    products: ['basic_care'],
    permitted: (componentId) => !income.includes(componentId),
  },
  {
    id: '1003',
    phone: '13800000003',
    name: '陈小满',
    role: '访客',
    about: '没有任何权限',
    company: '',
    workspace: '3.0',
    interest: 'none',
    identities: [],
    products: [],
    permitted: nothing,
  },
  {
    id: '1011',
    phone: '13800000011',
    name: '沈嘉禾',
    role: '信贷经理',
    about: '银行',
    company: '江南惠农银行',
    workspace: '2.0',
    interest: 'bank',
    identities: ['bank'],
    products: [],
    permitted: everything,
  },
  {
    id: '1012',
    phone: '13800000012',
    name: '吴建松',
    role: '项目经理',
    about: '合作伙伴',
    company: '筑光工程有限公司',
    workspace: '2.0',
    interest: 'builder',
    identities: ['partner'],
    products: [],
    permitted: everything,
  },
  {
    id: '1013',
    phone: '13800000013',
    name: '许望舒',
    role: '平台管理员',
    about: '平台管理',
    company: INVESTOR,
    workspace: '2.0',
    interest: 'platform',
    identities: ['platformManager'],
    products: [],
    permitted: everything,
  },
  {
    id: '1014',
    phone: '13800000014',
    name: '顾南星',
    role: '业主',
    about: '投资业主',
    company: '无锡锦溪精密制造有限公司',
    workspace: '2.0',
    interest: 'investor',
    identities: ['investorOwner'],
    products: [],
    permitted: everything,
  },
  {
    id: '1015',
    phone: '13800000015',
    name: '程若水',
    role: '场站值班员',
    about: '没有身份，只看电站',
    company: '无锡锦溪精密制造有限公司',
    workspace: '2.0',
    interest: 'investor',
    identities: [],
    products: [],
    permitted: everything,
  },
]

/** Answers for a caller who has not logged in. */
export const stranger: Account = {
  id: '',
  phone: '',
  name: '',
  role: '',
  about: '',
  company: '',
  workspace: '2.0',
  interest: 'none',
  identities: [],
  products: [],
  permitted: nothing,
}

export class People {
  readonly accounts = [...accounts]

  byPhone(phone: string) {
    return this.accounts.find((account) => account.phone === phone)
  }

  byId(id: string) {
    return this.accounts.find((account) => account.id === id)
  }

  /** A number that logs in by SMS code for the first time becomes a user without rights. */
  register(phone: string) {
    const account: Account = { ...stranger, id: `9${phone}`, phone, name: `用户${phone.slice(-4)}`, role: '新用户' }
    this.accounts.push(account)
    return account
  }
}
