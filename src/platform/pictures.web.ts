import { Colors } from '@/theme/colors'
import { fitPicture, type PictureFile, type ResizeOptions, type Size } from './fitPicture'
import type { CropArea } from './pictures'

export type { CropArea, PictureFile, ResizeOptions }

const WHOLE: CropArea = { left: 0, top: 0, width: 1, height: 1 }

const load = async (uri: string) => createImageBitmap(await (await fetch(uri)).blob())

async function draw(
  picture: ImageBitmap,
  area: CropArea,
  { width, height }: Size,
  quality = 100,
  format = 'JPEG',
): Promise<PictureFile> {
  const canvas = document.createElement('canvas')
  canvas.width = width
  canvas.height = height
  const context = canvas.getContext('2d')
  if (!context) throw new Error('The browser cannot draw pictures.')
  context.imageSmoothingQuality = 'high'
  const type = `image/${format.toLowerCase()}`
  if (type === 'image/jpeg') {
    // Without it, a transparent ground turns black.
    context.fillStyle = Colors.white
    context.fillRect(0, 0, width, height)
  }
  const { width: across, height: down } = picture
  const part = [area.left * across, area.top * down, area.width * across, area.height * down] as const
  context.drawImage(picture, ...part, 0, 0, width, height)
  picture.close()
  const blob = await new Promise<Blob | null>((resolve) => canvas.toBlob(resolve, type, quality / 100))
  if (!blob) throw new Error('The browser cannot write this picture.')
  const uri = URL.createObjectURL(blob)
  return { uri, path: uri, name: uri.slice(uri.lastIndexOf('/') + 1), size: blob.size, width, height }
}

export async function resizePicture(uri: string, options: ResizeOptions): Promise<PictureFile> {
  const picture = await load(uri)
  return draw(picture, WHOLE, fitPicture(picture, options), options.quality, options.format)
}

export const cropPicture = async (uri: string, area: CropArea, size: Size): Promise<PictureFile> =>
  draw(await load(uri), area, size)
