import { configAssets } from '@/config/brand'
import { system } from '@/platform/system'
import { useApi } from '@/services/useApi'
import { useRequest } from '@/services/useRequest'

/** Asks which version of this edition of the app is published. */
export function useBasicConfig() {
  const [, load] = useRequest(useApi().appVersion.basicConfig)
  return async () => {
    const { data } = await load({ platformType: configAssets.isTavio ? 'tavio' : 'qxr', systemType: system() })
    return data
  }
}
