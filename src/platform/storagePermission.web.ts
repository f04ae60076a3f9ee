import type { StorageUse } from './storagePermission'

export type { StorageUse }

/** Every file that a page gets is chosen by the user, so there is nothing to ask. */
export const requestStorage = async (_use: StorageUse, _rationale?: object): Promise<boolean | undefined> => true
