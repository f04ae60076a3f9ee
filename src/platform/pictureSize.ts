import { Image, type ImageLoadEvent, type ImageRequireSource } from 'react-native'

interface Size {
  width: number
  height: number
}

/** The size of one of the app's own pictures in points. */
export const pictureSize = (picture: ImageRequireSource): Size => Image.resolveAssetSource(picture)

/** Whether a value is one of the app's own pictures, not the address of one from elsewhere. */
export const isAppPicture = (value: unknown): value is ImageRequireSource => typeof value === 'number'

/** The size of a picture that has just been loaded, in its own pixels. */
export const loadedSize = ({ nativeEvent }: ImageLoadEvent): Size => nativeEvent.source
