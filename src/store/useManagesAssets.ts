import { useSelector } from 'react-redux'
import { TavioKestleVersion } from './productApps'
import type { StoreState } from './state'

/** Whether the user looks at his stations as an investor: the product app in front is the management of assets. */
export const useManagesAssets = () =>
  useSelector((state: StoreState) => state.tavioKestleVersion?.current === TavioKestleVersion.assetsmanage)
