import type { ImageLoadEvent, ImageRequireSource } from 'react-native'

interface Size {
  width: number
  height: number
}

/** In a browser build a picture of the app is its address with its size. */
export const pictureSize = (picture: ImageRequireSource): Size => picture as unknown as Size

/** The bundler gives these records, and no others, a text form of their own. */
export const isAppPicture = (value: unknown): value is ImageRequireSource =>
  typeof value === 'object' && value !== null && Object.hasOwn(value, 'toString')

export function loadedSize({ nativeEvent }: ImageLoadEvent): Size {
  const { target } = nativeEvent as unknown as { target: HTMLImageElement }
  const { naturalWidth: width, naturalHeight: height } = target
  return { width, height }
}
