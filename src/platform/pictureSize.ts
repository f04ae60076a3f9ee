import { Image, type ImageRequireSource } from 'react-native'

/** The size of one of the app's own pictures in points. */
export const pictureSize = (picture: ImageRequireSource): { width: number; height: number } =>
  Image.resolveAssetSource(picture)
