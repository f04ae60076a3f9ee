import { scanFromURLAsync } from 'expo-camera'
import { File, Paths } from 'expo-file-system'
import { barcodeTypes } from './barcodeTypes'
import { uuid } from './uuid'

/** Reads the bar code or QR code in a JPEG picture, given as Base64 text without a "data:" prefix. Rejects without one. */
export async function scanPicture(base64: string): Promise<string> {
  const file = new File(Paths.cache, `${uuid()}.jpg`)
  file.write(base64, { encoding: 'base64' })
  try {
    const [code] = await scanFromURLAsync(file.uri, barcodeTypes)
    if (!code) throw new Error('There is no code in the picture.')
    return code.data
  } finally {
    file.delete()
  }
}
