import { environments } from '@/config/environment'
import { appendFile } from '@/platform/files'
import { deviceHeaders } from '@/services/deviceInfo'
import { addressOf } from '@/services/endpoints/address'
import type { ProjectFile, PublishedDocument } from '@/services/endpoints/documents.records'
import { api } from '@/services/endpoints/groups'
import type { ApiResponse } from '@/services/request/Request'
import { appendNewPictures, type HeldFile } from '@/services/uploadFiles'
import { RESPONSE_OK } from '@/utils/constants'
import type { Workspace } from '@/workspace/types'
import { heldFile } from '../projectFiles'

export interface Publication {
  stationId: string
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

/**
 * Sends what is new and tells what was taken out. Outside the request client, for it may take as long as it needs, and
 * whatever comes back, it doesn't end the session over an unsaved form.
 */
export async function publishDocument(
  workspace: Workspace,
  token: string,
  publication: Publication,
  signal: AbortSignal,
) {
  const { processControl } = api[workspace]
  const { path } = addressOf(processControl.uploadpic, processControl)
  const response = await fetch(`${environments[workspace].host}${path}?${queryOf(publication)}`, {
    method: 'POST',
    headers: { ...deviceHeaders(), 'access-token': token },
    body: await formOf(publication),
    signal,
  })
  const { code, data } = (await response.json()) as ApiResponse<PublishedDocument | undefined>
  if (code !== RESPONSE_OK) throw new Error(`The platform refuses the document: ${code}`)
  return data
}
