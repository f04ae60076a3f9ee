import { useCallback } from 'react'
import { SHORT, useToast } from '../useToast'

export const RefreshErrorMsg = '刷新失败请稍后再试'
export const LoadErrorMsg = '加载失败请稍后再试'

/** Reports a failed load, unless its reason is one of the silent ones. */
export function useListMessages(silent: readonly string[]) {
  const toast = useToast()
  return useCallback(
    (reason: unknown, page: 'first' | 'next') => {
      if (typeof reason === 'string' && silent.includes(reason)) return
      const standard = page === 'first' ? RefreshErrorMsg : LoadErrorMsg
      toast(typeof reason === 'string' ? reason : standard, SHORT, 'warning')
    },
    [toast, silent],
  )
}
