import {
  BinaryBitmap,
  DecodeHintType,
  HTMLCanvasElementLuminanceSource,
  HybridBinarizer,
  MultiFormatReader,
  NotFoundException,
} from '@zxing/library'

const quick = new MultiFormatReader()
quick.setHints(new Map())
const thorough = new MultiFormatReader()
thorough.setHints(new Map([[DecodeHintType.TRY_HARDER, true]]))

const readWith = (reader: MultiFormatReader) => (canvas: HTMLCanvasElement) => {
  try {
    const source = new HTMLCanvasElementLuminanceSource(canvas)
    return reader.decodeWithState(new BinaryBitmap(new HybridBinarizer(source))).getText()
  } catch (error) {
    if (error instanceof NotFoundException) return undefined
    throw error
  }
}

/** The text of a bar code or QR code in the picture. */
export const readCode = readWith(thorough)

/** The same for one of many pictures, of which another may show the code better. */
export const glimpseCode = readWith(quick)
