/** The newest published version of the app. */
export interface AppBasicConfig {
  /** major.minor.patch */
  latestVersion: string
  /** The app can't be used before it is updated. */
  enableForceUpgrade?: boolean
  downloadUrl?: string
  newVersionPictureUrl?: string
  /** Addresses of the pictures that show what the version brings. */
  updateContent?: string[]
}

export type ReleaseType = 'newver' | 'upgrade'

/** Notes on a version: on the installed one ("newver") or on one to update to ("upgrade"). */
export interface UpgradeTips {
  id?: string | number
  title?: string
  releaseNoteDetailInfoList?: { imgFileUrl: string; content: string }[]
  forceUpgrade?: boolean
  /** 0 until the user has closed the notice of an update. */
  isUpgradeTips?: number
  /** 0 until the user has closed the notes on new features. */
  isNewIntroduction?: number
  /** "1" once published. */
  publishStatus?: string
  publishType?: string
  androidUrl?: string
  iosUrl?: string
  majorVer?: number
  minorVer?: number
  patchVer?: number
}
