import { type PictureFile, type ResizeOptions, resizePicture } from '@/platform/pictures'

/** A copy of the picture that fits a square box of this size in pixels, or null when it cannot be made. */
export async function ImageResize(
  uri: string,
  size: number,
  quality = 100,
  format: ResizeOptions['format'] = 'JPEG',
  mode?: ResizeOptions['mode'],
  onlyScaleDown?: boolean,
): Promise<PictureFile | null> {
  try {
    return await resizePicture(uri, { width: size, height: size, quality, format, mode, onlyScaleDown })
  } catch (error) {
    console.log('Unable to resize the photo', error)
    return null
  }
}
