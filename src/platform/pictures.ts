import { File } from 'expo-file-system'
import { ImageManipulator, type ImageRef, SaveFormat } from 'expo-image-manipulator'
import { fitPicture, type PictureFile, type ResizeOptions } from './fitPicture'

export type { PictureFile, ResizeOptions }

/** The part of a picture to keep, in its own pixels. */
export interface CropArea {
  originX: number
  originY: number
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

/** Writes a copy of one part of the picture, `width` pixels wide. */
export async function cropPicture(uri: string, area: CropArea, width: number): Promise<PictureFile> {
  return save(await ImageManipulator.manipulate(uri).crop(area).resize({ width }).renderAsync())
}
