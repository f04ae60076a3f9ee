import { Image, type ImageRequireSource, type ImageSize } from 'react-native'

/** The size of one of the app's own pictures in points. */
export const pictureSize = (picture: ImageRequireSource): ImageSize => Image.resolveAssetSource(picture) as ImageSize

/** Whether a value is one of the app's own pictures, not the address of one from elsewhere. */
export const isAppPicture = (value: unknown): value is ImageRequireSource => typeof value === 'number'
