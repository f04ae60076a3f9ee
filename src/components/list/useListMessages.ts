import { useCallback } from 'react'
import { SHORT, useToast } from '@/components/dialog/useToast'
import { useIsInFront } from '@/hooks/useInFront'
import { CANCELED, isForUsers, MISSING_VALUE } from '@/utils/failures'
import type { PageKind } from './PagedRows'

export const RefreshErrorMsg = '刷新失败请稍后再试'
export const LoadErrorMsg = '加载失败请稍后再试'

/** The reason when it is a text for the user. */
export function failureText(reason: unknown, page: PageKind) {
  if (reason === CANCELED || isForUsers(reason)) return String(reason)
  return page === 'first' ? RefreshErrorMsg : LoadErrorMsg
}

/** Nothing to tell the user: the request was given up, or lacked what it needs. */
export const QUIET_REASONS = [CANCELED, MISSING_VALUE]

/** Reports a failed load, unless its reason is one of the silent ones or another screen is in front. */
export function useListMessages(silent: readonly string[]) {
  const toast = useToast()
  const isInFront = useIsInFront()
  return useCallback(
    (reason: unknown, page: PageKind) => {
      if (!isInFront() || (typeof reason === 'string' && silent.includes(reason))) return
      toast(failureText(reason, page), SHORT, 'warning')
    },
    [toast, silent, isInFront],
  )
}
