import { appendFile } from '@/platform/files'
import { CANCELED, reasonOf } from '@/utils/failures'
import type { CallConfig } from './request/Request'
import type { Run } from './useRequest'

/** A picture or document in a form. */
export interface HeldFile {
  /** Where it is read from: on the phone or at the platform. */
  uri: string
  /** Copies that the app has made have none. */
  name?: string
  /** MIME type. */
  type?: string
  /** Bytes. */
  size?: number
  /** Address of a small copy at the platform. */
  thumbnail?: string
  from?: 'camera'
  /** Under which the platform keeps it: a file without a key is new, whatever its address looks like. */
  key?: string
}

export interface FileReference {
  key: string
  isAddWatermark?: boolean
}

/** How a form with files is sent: 20 MB take three minutes on a slow line. */
export const UPLOAD = {
  headers: { 'content-type': 'multipart/form-data' },
  timeout: 180_000,
} satisfies CallConfig

const PART_TYPE = 'multipart/form-data'

/** Puts the new files into a form that takes them all at once, each named by its place among all. */
export async function appendNewPictures(form: FormData, field: string, pictures: readonly HeldFile[]): Promise<void> {
  for (const [place, { uri, key }] of pictures.entries())
    if (!key) await appendFile(form, field, { uri, name: `img${place}.jpg`, type: PART_TYPE })
}

interface UploadOptions {
  /** How many files are on their way at the same time. */
  atOnce?: number
  /** Hears how much of all files is on its way, from 0 to 1. */
  onProgress?: (share: number) => void
  /** Hears of each file that has arrived: after a failure it need not be sent again. */
  onSent?: (file: HeldFile, reference: FileReference) => void
}

/**
 * Sends the new files, each by a call of its own, and answers the references to all in their order. After a failure no
 * further file is sent; it rejects with a text that names the file.
 */
export async function uploadFiles(
  files: readonly HeldFile[],
  upload: Run<string>,
  { atOnce = 3, onProgress, onSent }: UploadOptions = {},
): Promise<FileReference[]> {
  const references: FileReference[] = []
  const shares = files.map<number>(({ key }) => (key ? 1 : 0))
  const waiting = files.entries()
  let failed = false

  const report = (place: number, share: number) => {
    shares[place] = share
    if (!failed) onProgress?.(shares.reduce((sum, each) => sum + each, 0) / shares.length)
  }
  const send = async (place: number, file: HeldFile): Promise<FileReference> => {
    const { uri, name = `${place}.jpg`, type = PART_TYPE, from } = file
    const form = new FormData()
    await appendFile(form, 'file', { uri, name, type })
    const { data } = await upload(form, { ...UPLOAD, onProgress: (share) => report(place, share) })
    report(place, 1)
    const reference = { key: data, isAddWatermark: from === 'camera' }
    onSent?.(file, reference)
    return reference
  }
  const sendInTurn = async () => {
    for (const [place, file] of waiting) {
      if (failed) return
      try {
        references[place] = hasKey(file) ? file : await send(place, file)
      } catch (error) {
        failed = true
        throw error === CANCELED ? CANCELED : `第${place + 1}张图片未能上传：${reasonOf(error)}`
      }
    }
  }
  await Promise.all(Array.from({ length: atOnce }, sendInTurn))
  return references
}

const hasKey = (file: HeldFile): file is HeldFile & FileReference => Boolean(file.key)
