import type { ImageRequireSource } from 'react-native'

/** In a browser build a picture of the app is its address with its size. */
export const pictureSize = (picture: ImageRequireSource) => picture as unknown as { width: number; height: number }

/** The bundler gives these records, and no others, a text form of their own. */
export const isAppPicture = (value: unknown): value is ImageRequireSource =>
  typeof value === 'object' && value !== null && Object.hasOwn(value, 'toString')
