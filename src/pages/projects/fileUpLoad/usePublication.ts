import { useRef } from 'react'
import { useUnderLoading } from '@/components/dialog/useLoadingSign'
import { LONG, useToast } from '@/components/dialog/useToast'
import { useLeaving } from '@/hooks/useLeaving'
import { useOnce } from '@/hooks/useOnce'
import { useSend } from '@/hooks/useSend'
import type { ProjectFile, PublishedDocument, SubMatter } from '@/services/endpoints/documents.records'
import { useApi } from '@/services/useApi'
import { useRequest } from '@/services/useRequest'
import { stores } from '@/store/stores'
import { entriesOf } from '@/utils/entriesOf'
import { events } from '@/utils/events'
import { UNCERTAIN } from '@/utils/failures'
import { useWorkspace } from '@/workspace/useWorkspace'
import { documentIn } from '../projectFiles'
import { hasArrived, isSame, type Publication, publishDocument } from './publishDocument'

type DocumentPlace = Pick<Publication, 'stationId' | 'id'>

/** What was sent last of each document; it settles with the answer. */
const latest = new Map<string, Promise<unknown>>()
const keyOf = ({ stationId, id }: DocumentPlace) => `${stationId}/${id}`

export const latestPublication = (document: DocumentPlace) => latest.get(keyOf(document))

/** What the platform has of a document. */
export interface StoredDocument {
  businessDate: string
  userName: string
  files: readonly ProjectFile[]
}

/** Without its files an answer tells nothing. */
const storedOf = (
  { businessDate }: Pick<Publication, 'businessDate'>,
  { subMatter, fileKeyUrlResponseList }: PublishedDocument = {},
): StoredDocument | undefined =>
  fileKeyUrlResponseList && {
    businessDate,
    userName: subMatter?.username ?? '',
    files: entriesOf(fileKeyUrlResponseList),
  }

/** Publishes a document and tells how that went, and whoever has left the form meanwhile finds it in the list. */
export function usePublication(onSuccess: (published?: StoredDocument) => void) {
  const workspace = useWorkspace().id
  const toast = useToast()
  const underLoading = useUnderLoading()
  const leaving = useLeaving()
  /** What was sent last, as long as no answer to it has come. */
  const lost = useRef<Publication>(undefined)
  const findDocument = useFindDocument()
  const publishOnce = useOnce(async () => {
    const { current } = lost
    return current && findDocument(current, (document) => hasArrived(current, document))
  })

  return useSend(async (publication: Publication) => {
    const { accessToken: token, user } = stores[workspace].getState()
    /** What became of it is none of the next user's business. */
    const isOver = () => stores[workspace].getState().user.id !== user.id
    const send = async () => {
      lost.current = undefined
      const answer = publishDocument(workspace, token, publication, leaving)
      latest.set(
        keyOf(publication),
        answer.catch(() => undefined),
      )
      try {
        return storedOf(publication, await answer)
      } catch (reason) {
        if (reason === UNCERTAIN) lost.current = publication
        throw reason
      }
    }
    try {
      const published = await underLoading(publishOnce(send))
      if (isOver()) return
      const taken = lost.current ?? publication
      toast(isSame(taken, publication) ? '发布成功' : '上次提交已成功，请核对后再修改', LONG, 'success')
      onSuccess(published)
    } catch (error) {
      // He has given it up, and the platform hasn't taken it.
      if (isOver() || (leaving.aborted && !lost.current)) return
      console.log('Not published:', error)
      if (lost.current) toast(UNCERTAIN, LONG, 'warning')
      else toast('文件上传失败', LONG, 'error')
    }
    if (leaving.aborted) events.emit('savedLate')
  })
}

/** Finds a document as the platform has it now, if it is the one that is wanted. */
export function useFindDocument() {
  const { processControl } = useApi()
  const [, getMatters] = useRequest(processControl.unComplete)
  const [, getFiles] = useRequest(processControl.fileUrl)
  return async (
    { stationId, periodId, id }: Pick<Publication, 'stationId' | 'periodId' | 'id'>,
    isWanted: (document: SubMatter) => boolean = () => true,
  ): Promise<StoredDocument | undefined> => {
    const { data } = await getMatters({ station_id: stationId, period_id: periodId })
    const document = documentIn(data?.mainMatterList, id)
    if (!document || !isWanted(document)) return undefined
    const { businessDate = '', userName = '', fileKeys } = document
    const files = await getFiles({ codes: entriesOf(fileKeys) })
    return { businessDate, userName, files: entriesOf(files.data?.dataList) }
  }
}
