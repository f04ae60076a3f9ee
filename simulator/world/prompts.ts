/** Windows that the platform can put before the user. None appears until it is switched on. */
export const quiet = {
  /** A newer version of the app is published; a forced one cannot be declined. */
  update: 'none' as 'none' | 'offered' | 'forced',
  /** Pictures of what the installed version brings. */
  releasePictures: false,
  /** Notes on the new features of the installed version. */
  newFeatures: false,
  /** The notice of a newer version with its notes. */
  upgrade: 'none' as 'none' | 'offered' | 'forced',
  /** A questionnaire is running: a window at start and a banner on the homes. */
  survey: false,
  /** The satisfaction survey after a login. */
  satisfaction: false,
  /** Contracts were signed and await the user at launch. */
  contracts: false,
  /** A line on the asset homes tells of the next maintenance of the platform. */
  announcement: false,
}

export type Prompts = typeof quiet
