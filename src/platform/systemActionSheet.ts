import type { ShowActionSheet } from './systemActionSheet.types'

/** The system's own action sheet. Only iOS has one. */
export const showSystemActionSheet: ShowActionSheet | undefined = undefined
