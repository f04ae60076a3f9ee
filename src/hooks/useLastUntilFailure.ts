import type { RequestState } from '@/services/useRequest'
import { useLastKnown } from './useLastKnown'

/** What a request has told stands until its next answer comes, or fails to come. */
export function useLastUntilFailure<Told>(told: Told | undefined, { error }: Pick<RequestState<unknown>, 'error'>) {
  const last = useLastKnown(told)
  return error === undefined ? last : told
}
