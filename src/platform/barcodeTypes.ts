import type { BarcodeType } from 'expo-camera'

/** All kinds of codes that phones can read. */
export const barcodeTypes: BarcodeType[] = [
  'qr',
  'code128',
  'code39',
  'code93',
  'codabar',
  'ean13',
  'ean8',
  'itf14',
  'upc_a',
  'upc_e',
  'datamatrix',
  'aztec',
  'pdf417',
]
