import { type Account, INVESTOR, type People, stranger } from './people'
import type { Station } from './stations'

export interface Company {
  id: string
  name: string
}

/** Somebody who answers for a company. */
export interface Contact {
  id: string
  realName: string
  phone: string
}

/** A company that maintains the stations of another one. */
export interface Link {
  /** The company that asked for it. */
  owner: string
  company: Company
  lead: Contact
}

interface NewUser {
  name: string
  phone: string
  username?: string
}

const services = [
  INVESTOR,
  '迅安电站运维有限公司',
  '筑光工程有限公司',
  '江南惠农银行',
  '远帆电力设计院',
  '恒信能源工程有限公司',
  '晨光运维服务有限公司',
  '绿桥融资租赁有限公司',
]

/** Those of them that maintain stations. */
const maintaining = ['迅安电站运维有限公司', '恒信能源工程有限公司', '晨光运维服务有限公司']

const companiesAround = (stations: readonly Station[]): Company[] => [
  ...services.map((name, index) => ({ id: String(500 + index), name })),
  ...stations.map(({ id, owner }) => ({ id: `6${id}`, name: owner })),
]

/** Everybody with whom the tenants deal: who owns, builds, maintains and finances the stations. */
export class Companies {
  private readonly ids = new Map<string, Company>()
  private readonly names = new Map<string, Company>()
  private readonly links: Link[] = []

  constructor(
    stations: readonly Station[],
    private readonly people: People,
  ) {
    for (const company of companiesAround(stations)) this.add(company)
  }

  get all() {
    return [...this.ids.values()]
  }

  byId(id: string) {
    return this.ids.get(id)
  }

  byName(name: string) {
    return this.names.get(name)
  }

  /** Joins the companies with its first user. */
  create(name: string, user: NewUser): Company {
    const company = { id: String(900 + this.ids.size), name }
    this.add(company)
    this.addUser(company, user)
    return company
  }

  private add(company: Company) {
    this.ids.set(company.id, company)
    this.names.set(company.name, company)
  }

  /** The user can log in at once, and sees nothing until somebody gives him rights. */
  addUser({ name: company }: Company, user: NewUser): Account {
    const account: Account = { ...stranger, ...user, id: `9${user.phone}`, role: '新用户', company }
    this.people.accounts.push(account)
    return account
  }

  /** The company that runs the platform adds users to all others. */
  runsPlatform({ name }: Company) {
    return this.people.accounts.some(({ company, interest }) => company === name && interest === 'platform')
  }

  usersOf({ id, name }: Company): Contact[] {
    const users = this.people.accounts.filter(({ company }) => company === name)
    if (users.length > 0) return users.map((user) => ({ id: user.id, realName: user.name, phone: user.phone }))
    return [{ id: `7${id}`, realName: '唐运来', phone: `1390000${id.slice(-4).padStart(4, '0')}` }]
  }

  /** Companies that maintain stations and can be linked. */
  get maintainers() {
    return this.all.filter(({ name }) => maintaining.includes(name))
  }

  /** Who maintains the stations of an account's company; one does so from the start. */
  linksOf({ company: owner }: Account): Link[] {
    const [company] = this.maintainers
    const lead = company && this.usersOf(company)[0]
    return [...this.links.filter((link) => link.owner === owner), ...(lead ? [{ owner, company, lead }] : [])]
  }

  /** Linked once more, by a colleague or after a lost answer, it stays one link. */
  link(account: Account, company: Company, lead: Contact) {
    const isLinked = this.linksOf(account).some((link) => link.company === company && link.lead.id === lead.id)
    if (!isLinked) this.links.unshift({ owner: account.company, company, lead })
    const { id, phone, realName: name } = lead
    if (!this.people.byId(id))
      this.people.accounts.push({ ...stranger, id, phone, name, role: '运维负责人', company: company.name })
  }
}
