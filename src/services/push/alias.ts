import { push } from '@/platform/push'

/** The number that the push service hands back with the result of an alias operation. */
export const JPUSH_ALIAS_SEQUENCE = 0

/** This phone no longer gets anybody's notifications. */
export const deletePushAlias = () => push.deleteAlias({ sequence: JPUSH_ALIAS_SEQUENCE })
