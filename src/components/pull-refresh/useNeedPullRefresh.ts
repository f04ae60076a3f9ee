import { type ReactElement, useState } from 'react'
import { MyRefreshControl, type RefreshControlSettings } from './MyRefreshControl'

export type RefreshControlElement = ReactElement<RefreshControlSettings>

/** Whether a view pulls to refresh; settled when it is first drawn. */
export function useNeedPullRefresh(refreshControl: RefreshControlElement | undefined): boolean {
  const [needed] = useState(Boolean(refreshControl))
  if (needed && refreshControl?.type !== MyRefreshControl) {
    throw new TypeError('refreshControl value must be wrapped by <RefreshControl>')
  }
  return needed
}
