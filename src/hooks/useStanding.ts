import type { RequestState } from '@/services/useRequest'
import { useLasting } from './useLasting'

/** What a request has told stands until its next answer comes, or fails to come. */
export function useStanding<Told>(told: Told | undefined, { error }: Pick<RequestState<unknown>, 'error'>) {
  const last = useLasting(told)
  return error === undefined ? last : told
}
