import type { TenantProduct } from '@/services/endpoints/account.records'
import { updateAllTavioKestleVersion, updateCurrentTavioKestleVersion } from '@/store/actions'
import { appStorage } from '@/store/appStorage'
import type { TavioKestleVersion } from '@/store/productApps'
import { stores } from '@/store/stores'
import { CURRENT_PRODUCT_VERSION } from '@/utils/constants'
import { productAppsOf } from './productAppsOf'

/** Offers the product apps that the user's company has bought, and opens the one used last. */
export async function openProductApps(bought: readonly TenantProduct[]) {
  const apps = productAppsOf(bought)
  const { dispatch } = stores['3.0']
  dispatch(updateAllTavioKestleVersion(apps))
  const last = await appStorage.load<TavioKestleVersion>({ key: CURRENT_PRODUCT_VERSION }).catch(() => undefined)
  const current = apps.find(({ value }) => value === last) ?? apps[0]
  if (current) dispatch(updateCurrentTavioKestleVersion(current.value))
}
