import { File } from 'expo-file-system'
import { ImageManipulator, type ImageRef, SaveFormat } from 'expo-image-manipulator'
import { fitPicture, type PictureFile, type ResizeOptions, type Size } from './fitPicture'

export type { PictureFile, ResizeOptions }

/** The part of a picture to keep, in shares of its size: from 0 to 1. */
export interface CropArea {
  left: number
  top: number
  width: number
  height: number
}

const formats = { JPEG: SaveFormat.JPEG, PNG: SaveFormat.PNG, WEBP: SaveFormat.WEBP }

async function save(image: ImageRef, quality = 100, format: ResizeOptions['format'] = 'JPEG'): Promise<PictureFile> {
  const { uri, width, height } = await image.saveAsync({ compress: quality / 100, format: formats[format] })
  const { name, size } = new File(uri)
  return { uri, path: uri.replace('file://', ''), name, size, width, height }
}

/** Writes a copy of the picture that fits the box. Rejects when the file is no picture. */
export async function resizePicture(uri: string, options: ResizeOptions): Promise<PictureFile> {
  const original = await ImageManipulator.manipulate(uri).renderAsync()
  const resized = await ImageManipulator.manipulate(original).resize(fitPicture(original, options)).renderAsync()
  return save(resized, options.quality, options.format)
}

/** Writes a copy of one part of the picture, in the given size. */
export async function cropPicture(uri: string, area: CropArea, size: Size): Promise<PictureFile> {
  const original = await ImageManipulator.manipulate(uri).renderAsync()
  const part = {
    originX: Math.round(area.left * original.width),
    originY: Math.round(area.top * original.height),
    width: Math.floor(area.width * original.width),
    height: Math.floor(area.height * original.height),
  }
  return save(await ImageManipulator.manipulate(original).crop(part).resize(size).renderAsync())
}
