import type { TenantProduct } from '@/services/endpoints/account.records'
import { TavioKestleVersion, TavioKestleVersionLabelMap } from '@/store/productApps'
import type { EditionEntry } from '@/store/state'

/** What the platform sells opens these apps, in the order in which they are offered. */
const productsOf: readonly [TavioKestleVersion, readonly string[]][] = [
  [TavioKestleVersion.assetsmanage, ['major_assetsmanage', 'basic_assetsmanage']],
  [TavioKestleVersion.care, ['major_care', 'basic_care']],
  [
    TavioKestleVersion.powermonitor,
    ['major_powermonitor', 'major_powerconsume', 'basic_powermonitor', 'basic_powerconsume'],
  ],
]

export const productAppsOf = (bought: readonly TenantProduct[]): EditionEntry[] =>
  productsOf
    .filter(([, codes]) => bought.some(({ code }) => codes.includes(code)))
    .map(([value]) => ({ value, label: TavioKestleVersionLabelMap[value] }))
