export interface RefreshControlSettings {
  refreshing: boolean
  /** The last refresh went wrong: it ends without the sign of success. */
  failed?: boolean
  onRefresh?: () => void
  /** The pull that arms a refresh, and the height of the indicator. */
  maxHeight?: number
  /** Where the content is held while the owner refreshes. */
  loadingHeight?: number
  isFullScreenPullRefresh?: boolean
  /** The height of what lies over the upper edge: the indicator comes from below it. */
  progressViewOffset?: number
  theme?: 'light' | 'tint'
}

/** Draws nothing: the scrolling views read its settings. */
export function MyRefreshControl(_settings: RefreshControlSettings) {
  return null
}
MyRefreshControl.displayName = 'MyRefreshControlConfig'
