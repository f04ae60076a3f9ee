import type { ImageRequireSource } from 'react-native'
import { isAppPicture } from '@/platform/pictureSize'

type Picture = ImageRequireSource | string

/** A picture that can be marked as selected. */
export interface PictureRecord {
  uri: Picture
  selected?: boolean
}

/** A picture of the app, an address, or a record with one of these. */
export type PreviewImage = Picture | PictureRecord

const isPicture = (value: unknown): value is Picture => typeof value === 'string' || isAppPicture(value)

export const isPictureRecord = (image?: PreviewImage): image is PictureRecord =>
  !isPicture(image) && isPicture(image?.uri)

/** Lists come from route parameters, so anything may be in them. */
export const isPreviewImage = (value: unknown): value is PreviewImage =>
  isPicture(value) || (typeof value === 'object' && isPictureRecord((value ?? undefined) as PreviewImage | undefined))

export type PictureSource = ImageRequireSource | { uri: string }

export function sourceOf(image: PreviewImage): PictureSource {
  const picture = isPictureRecord(image) ? image.uri : image
  return typeof picture === 'string' ? { uri: picture } : picture
}
