import type { ImageRequireSource } from 'react-native'

/** In a browser build a picture of the app is its address with its size. */
export const pictureSize = (picture: ImageRequireSource): { width: number; height: number } =>
  picture as unknown as { width: number; height: number }
