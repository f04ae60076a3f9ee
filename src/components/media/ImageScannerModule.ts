import { scanPicture } from '@/platform/codeScanner'

/** Reads the bar code or QR code in a still picture, given as the Base64 text of a JPEG file. Rejects without one. */
export const ImageScannerModule = { scan: scanPicture }
