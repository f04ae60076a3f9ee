import { fitPicture, type PictureFile, type ResizeOptions } from './fitPicture'
import type { CropArea } from './pictures'

export type { CropArea, PictureFile, ResizeOptions }

const load = async (uri: string) => createImageBitmap(await (await fetch(uri)).blob())

async function draw(
  picture: ImageBitmap,
  area: CropArea,
  { width, height }: { width: number; height: number },
  quality = 100,
  format = 'JPEG',
): Promise<PictureFile> {
  const canvas = document.createElement('canvas')
  canvas.width = width
  canvas.height = height
  const context = canvas.getContext('2d')
  if (!context) throw new Error('The browser cannot draw pictures.')
  context.imageSmoothingQuality = 'high'
  context.drawImage(picture, area.originX, area.originY, area.width, area.height, 0, 0, width, height)
  picture.close()
  const type = `image/${format.toLowerCase()}`
  const blob = await new Promise<Blob | null>((resolve) => canvas.toBlob(resolve, type, quality / 100))
  if (!blob) throw new Error('The browser cannot write this picture.')
  const uri = URL.createObjectURL(blob)
  return { uri, path: uri, name: uri.slice(uri.lastIndexOf('/') + 1), size: blob.size, width, height }
}

export async function resizePicture(uri: string, options: ResizeOptions): Promise<PictureFile> {
  const picture = await load(uri)
  const whole = { originX: 0, originY: 0, width: picture.width, height: picture.height }
  return draw(picture, whole, fitPicture(picture, options), options.quality, options.format)
}

export async function cropPicture(uri: string, area: CropArea, width: number): Promise<PictureFile> {
  const height = Math.round((width * area.height) / area.width)
  return draw(await load(uri), area, { width, height })
}
