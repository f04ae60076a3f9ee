import { useSelector } from 'react-redux'
import { underLoading } from '@/components/dialog/useLoading'
import { LONG, useToast } from '@/components/dialog/useToast'
import { useLeaving } from '@/hooks/useLeaving'
import { useSend } from '@/hooks/useSend'
import type { PublishedDocument } from '@/services/endpoints/documents.records'
import type { StoreState } from '@/store/stores'
import { useWorkspace } from '@/workspace/useWorkspace'
import { type Publication, publishDocument } from './publishDocument'

/** Publishes a document and tells how that went. Whoever leaves the form gives it up. */
export function usePublication(onSuccess: (answer: PublishedDocument | undefined) => void) {
  const workspace = useWorkspace().id
  const token = useSelector(({ accessToken }: StoreState) => accessToken)
  const toast = useToast()
  const leaving = useLeaving()
  return useSend(async (publication: Publication) => {
    try {
      const answer = await underLoading(publishDocument(workspace, token, publication, leaving))
      toast('发布成功', LONG, 'success')
      onSuccess(answer)
    } catch (error) {
      if (leaving.aborted) return
      console.log('Not published:', error)
      toast('文件上传失败', LONG, 'error')
    }
  })
}
