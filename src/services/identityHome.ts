import { appStorage } from '@/store/appStorage'
import { TENANTIDENTITY_LIST } from '@/utils/constants'
import type { IdentityCode, TenantIdentity } from './endpoints/account.records'

/** Where users of "2.0" are at home when they chose no home page themselves. */
export type IdentityHome = 'BankIndex' | 'CapitalIndex' | 'StationDetail'

export function identityHomeOf(identities: readonly TenantIdentity[]): IdentityHome {
  const isOneOf = (...codes: IdentityCode[]) => identities.some(({ code }) => codes.includes(code))
  if (isOneOf('bank')) return 'BankIndex'
  return isOneOf('partner', 'platformManager', 'investorOwner') ? 'CapitalIndex' : 'StationDetail'
}

/** By the identities that the login stored. Whoever has none sees a station. */
export async function loadIdentityHome(): Promise<IdentityHome> {
  try {
    return identityHomeOf(await appStorage.load<TenantIdentity[]>({ key: TENANTIDENTITY_LIST }))
  } catch (error) {
    console.log('No identities:', error)
    return 'StationDetail'
  }
}
