import { createHmac } from 'node:crypto'
import { type Clock, HOUR } from './clock'

/** Documents and pictures that were there before any user sent one, by their keys. */
export const samples = {
  document: 'document.pdf',
  statement: 'statement.pdf',
  invoice: 'invoice.pdf',
  scannedInvoice: 'invoice.png',
  pictures: ['roof.png', 'inverter.png', 'cabinet.png', 'meter.png'],
} as const

/** What a form tells of a stored file. */
export interface StoredFile {
  fileKey: string
  url: string
  /** A smaller copy of a picture. */
  resizeUrl: string
}

/** Where all the addresses of files begin. */
export const FILES = '/files/'

const LASTING = 2 * HOUR

/** Gives files addresses that work without a login, for a while. */
export class Files {
  constructor(private readonly clock: Clock) {}

  /** The address of a file below the platform's host. */
  addressOf(key: string) {
    const expires = this.clock.now() + LASTING
    return `${FILES}${encodeURIComponent(key)}?expires=${expires}&signature=${signatureOf(key, expires)}`
  }

  /** The key of the file at an address, as long as it is valid. */
  keyAt({ pathname, searchParams }: URL) {
    const key = decodeURIComponent(pathname.slice(FILES.length))
    const expires = Number(searchParams.get('expires'))
    const isValid = expires > this.clock.now() && searchParams.get('signature') === signatureOf(key, expires)
    return isValid ? key : undefined
  }
}

const signatureOf = (key: string, expires: number) =>
  createHmac('sha256', 'simulator').update(`${key} ${expires}`).digest('hex').slice(0, 32)
