import {
  BinaryBitmap,
  DecodeHintType,
  HTMLCanvasElementLuminanceSource,
  HybridBinarizer,
  MultiFormatReader,
  NotFoundException,
} from '@zxing/library'

const reader = new MultiFormatReader()
reader.setHints(new Map([[DecodeHintType.TRY_HARDER, true]]))

/** The text of a bar code or QR code in the picture. */
export function readCode(canvas: HTMLCanvasElement): string | undefined {
  try {
    const source = new HTMLCanvasElementLuminanceSource(canvas)
    return reader.decodeWithState(new BinaryBitmap(new HybridBinarizer(source))).getText()
  } catch (error) {
    if (error instanceof NotFoundException) return undefined
    throw error
  }
}
