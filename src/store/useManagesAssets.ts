import { TavioKestleVersion } from './productApps'
import { useProductApp } from './useProductApp'

/** Whether the user looks at his stations as an investor: the product app in front is the management of assets. */
export const useManagesAssets = () => useProductApp() === TavioKestleVersion.assetsmanage
