import axios from 'axios'
import { environments } from '@/config/environment'
import { appendFile } from '@/platform/files'
import { deviceHeaders } from '@/services/deviceInfo'
import { addressOf } from '@/services/endpoints/address'
import type { ProjectFile, PublishedDocument, SubMatter } from '@/services/endpoints/documents.records'
import { api } from '@/services/endpoints/groups'
import { departure } from '@/services/request/departure'
import type { ApiResponse } from '@/services/request/Request'
import { appendNewPictures, type HeldFile } from '@/services/uploadFiles'
import { RESPONSE_OK } from '@/utils/constants'
import { entriesOf } from '@/utils/entriesOf'
import { NO_CONNECTION, UNCERTAIN } from '@/utils/failures'
import type { Workspace } from '@/workspace/types'
import { heldFile } from '../projectFiles'

export interface Publication {
  stationId: string
  /** To which the document belongs. */
  periodId: number
  /** Of the document. */
  id: string | number
  /** "YYYY-MM-DD" */
  businessDate: string
  /** What the platform had before. */
  stored: readonly ProjectFile[]
  pictures: readonly HeldFile[]
  pdfs: readonly HeldFile[]
}

/** The keys of the stored files that the user has taken out, those of pictures first. */
export function removedKeys({ stored, pictures, pdfs }: Pick<Publication, 'stored' | 'pictures' | 'pdfs'>): string[] {
  const kept = new Set([...pictures, ...pdfs].map(({ key }) => key))
  const removed = stored.filter(({ fileKey }) => !kept.has(fileKey)).map(heldFile)
  return [...removed.filter(({ name }) => !name), ...removed.filter(({ name }) => name)].map(({ key = '' }) => key)
}

function queryOf(publication: Publication): string {
  const { businessDate, id, stationId, stored } = publication
  const fields = { businessDate, subMatterId: id, thingId: stationId, isFirstTime: stored.length === 0 }
  const query = Object.entries(fields).map(([name, value]) => `${name}=${encodeURIComponent(value)}`)
  const removed = removedKeys(publication)
  // The commas between the keys stay as they are.
  return [...query, ...(removed.length ? [`fileKeys=${removed.map(encodeURIComponent).join(',')}`] : [])].join('&')
}

async function formOf({ pictures, pdfs }: Publication): Promise<FormData | undefined> {
  if ([...pictures, ...pdfs].every(({ key }) => key)) return undefined
  const form = new FormData()
  await appendNewPictures(form, 'file', pictures)
  for (const [place, { uri, key }] of pdfs.entries())
    if (!key) await appendFile(form, 'file', { uri, name: `pdf${place}.pdf`, type: 'multipart/form-data' })
  return form
}

/** Whether the user has changed nothing in between. */
export const isSame = (one: Publication, other: Publication) =>
  one.businessDate === other.businessDate && one.pictures === other.pictures && one.pdfs === other.pdfs

/** Whether the platform has a document as it was published. The files that were new have got keys of their own. */
export function hasArrived({ businessDate, stored, pictures, pdfs }: Publication, document: SubMatter): boolean {
  const files = [...pictures, ...pdfs]
  const keys = entriesOf(document.fileKeys)
  const added = keys.filter((key) => !stored.some(({ fileKey }) => fileKey === key))
  return (
    // It may have got a time.
    String(document.businessDate).startsWith(businessDate) &&
    keys.length === files.length &&
    added.length === files.filter(({ key }) => !key).length &&
    files.every(({ key }) => !key || keys.includes(key))
  )
}

/** So many milliseconds more the platform has for its answer once the user has left. */
const PATIENCE = 60_000

/**
 * Sends what is new and tells what was taken out; rejects with `UNCERTAIN` when the platform says nothing to it. Whoever
 * leaves gives it up, unless it has left the phone as a whole: then the platform may have it. Outside the request client,
 * for it may take as long as it needs, and whatever comes back, it doesn't end the session over an unsaved form.
 */
export async function publishDocument(
  workspace: Workspace,
  token: string,
  publication: Publication,
  leaving: AbortSignal,
) {
  const { processControl } = api[workspace]
  const { path } = addressOf(processControl.uploadpic, processControl)
  const address = `${environments[workspace].host}${path}?${queryOf(publication)}`
  const headers = { ...deviceHeaders(), 'access-token': token }
  const form = await formOf(publication)
  // Large files take a while to be read.
  if (leaving.aborted) throw NO_CONNECTION
  const sent = departure()
  const mayHaveArrived = () => !form || sent.hasLeft
  const call = new AbortController()
  leaving.addEventListener('abort', () => {
    if (mayHaveArrived()) setTimeout(() => call.abort(), PATIENCE)
    else call.abort()
  })
  const { status, data: answer } = await axios
    .post<ApiResponse<PublishedDocument | undefined> | undefined>(address, form, {
      headers,
      signal: call.signal,
      validateStatus: null,
      onUploadProgress: sent.onUploadProgress,
    })
    .catch(() => Promise.reject(mayHaveArrived() ? UNCERTAIN : NO_CONNECTION))
  if (answer?.code === RESPONSE_OK) return answer.data
  const isRefused = answer?.code || (status >= 400 && status < 500)
  throw isRefused ? new Error(`The document is refused: ${answer?.code ?? status}`) : UNCERTAIN
}
