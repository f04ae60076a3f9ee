import type { RequestState } from './useRequest'

/** Two requests behind one card. */
export const bothRequests = (one: RequestState<unknown>, other: RequestState<unknown>) => ({
  data: one.data && other.data,
  loading: one.loading || other.loading,
  error: one.error ?? other.error,
})
