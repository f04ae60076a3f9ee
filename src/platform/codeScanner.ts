import { requireNativeModule } from 'expo'

/**
 * Reads the bar code or QR code in a JPEG picture, given as Base64 text without a "data:" prefix, by the module of its
 * own in `modules/code-reader`. Rejects without one.
 */
export async function scanPicture(base64: string): Promise<string> {
  const reader = requireNativeModule<{ read(jpeg: string): Promise<string | null> }>('CodeReader')
  const text = await reader.read(base64)
  if (!text) throw new Error('There is no code in the picture.')
  return text
}
