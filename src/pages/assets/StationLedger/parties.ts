import type { LedgerStakeholder } from '@/services/endpoints/ledger.records'
import { entriesOf } from '@/utils/entriesOf'
import { MISSING } from '@/utils/number'
import type { LedgerFact } from './facts'

/** Who has to do with a station, in the order in which they are offered. */
export const ROLES = [
  { label: '运维公司', key: 'epc' },
  { label: '设备售后', key: 'device_after_sales' },
  { label: '工程总包方', key: 'general_contractor' },
  { label: '用电方', key: 'power_user' },
  { label: '供电公司', key: 'power_supply_company' },
  { label: '产权方', key: 'property_owner' },
  { label: '保险方', key: 'insurer' },
] as const

export type Role = (typeof ROLES)[number]['key']

const nameOf = ({ name, companyName }: LedgerStakeholder) => name || companyName || MISSING

/** The parties in a role, each with all who answer for it, also where others were entered in between. */
export function partyFacts(stakeholders: readonly LedgerStakeholder[] | undefined, role: Role): LedgerFact[] {
  const inRole = entriesOf(stakeholders).filter((one) => one.role === role)
  return [...new Set(inRole.map(nameOf))].flatMap((party) => {
    const contacts = inRole.filter((one) => nameOf(one) === party)
    return [{ title: '关联方名称', content: party }, ...contacts.flatMap(contactFacts)]
  })
}

const contactFacts = (
  { contact, contactRole, phone }: LedgerStakeholder,
  index: number,
  { length }: readonly LedgerStakeholder[],
): LedgerFact[] => [
  { title: length > 1 ? `负责人${index + 1}` : '负责人', content: contact ?? '' },
  { title: '负责人角色', content: contactRole || MISSING },
  { title: '手机号码', content: phone || MISSING },
]
