import { File } from 'expo-file-system'
import { ImageManipulator, type ImageManipulatorContext, type ImageRef, SaveFormat } from 'expo-image-manipulator'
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

/** The addresses that Android gives the photos of its album have no ending. */
const isPng = (uri: string) => (uri.startsWith('content:') ? new File(uri).type === 'image/png' : /\.png$/i.test(uri))

/** A PNG stays one: as a JPEG its transparent ground would turn black. */
const formatFor = (uri: string, format?: ResizeOptions['format']) => (isPng(uri) ? 'PNG' : format)

async function save(image: ImageRef, quality = 100, format: ResizeOptions['format'] = 'JPEG'): Promise<PictureFile> {
  const { uri, width, height } = await image.saveAsync({ compress: quality / 100, format: formats[format] })
  const { name, size } = new File(uri)
  return { uri, path: uri.replace('file://', ''), name, size, width, height }
}

interface Edit extends Pick<ResizeOptions, 'quality' | 'format'> {
  /** The box that the unpacked picture has to fit when its copy needs no more. */
  enough?: Size
}

/**
 * Writes a changed copy. Unpacked, a photo of 12 megapixels takes 48 MB and one of 200 takes 800, so it is unpacked no
 * larger than needed. Released by hand, it goes before the next one comes, not when the engine tidies up.
 */
async function edit(
  uri: string,
  change: (context: ImageManipulatorContext, original: Size) => void,
  { quality, format, enough }: Edit,
): Promise<PictureFile> {
  const limits = enough && { maxWidth: Math.ceil(enough.width), maxHeight: Math.ceil(enough.height) }
  const context = ImageManipulator.manipulate(uri, limits)
  try {
    const original = await context.renderAsync()
    change(context, original)
    original.release()
    const changed = await context.renderAsync()
    const file = await save(changed, quality, formatFor(uri, format))
    changed.release()
    return file
  } finally {
    context.release()
  }
}

/** For a copy as large as the picture. */
export const WHOLE = { width: Number.POSITIVE_INFINITY, height: Number.POSITIVE_INFINITY, quality: 90 }

/** Writes a copy of the picture that fits the box. Rejects when the file is no picture. */
export function resizePicture(uri: string, options: ResizeOptions): Promise<PictureFile> {
  const { width, height, mode = 'contain' } = options
  const enough = mode === 'contain' && Number.isFinite(width + height) ? { width, height } : undefined
  return edit(uri, (context, original) => context.resize(fitPicture(original, options)), { ...options, enough })
}

/** Writes a copy of one part of the picture, in the given size. */
export function cropPicture(uri: string, area: CropArea, size: Size): Promise<PictureFile> {
  const crop = (context: ImageManipulatorContext, { width, height }: Size) => {
    const part = {
      originX: Math.round(area.left * width),
      originY: Math.round(area.top * height),
      width: Math.floor(area.width * width),
      height: Math.floor(area.height * height),
    }
    context.crop(part).resize(size)
  }
  return edit(uri, crop, { enough: { width: size.width / area.width, height: size.height / area.height } })
}
