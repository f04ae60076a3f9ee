import { useRef, useState } from 'react'
import { type FileReference, type HeldFile, uploadFiles } from '@/services/uploadFiles'
import { useApi } from '@/services/useApi'
import { useRequest } from '@/services/useRequest'

/**
 * Sends pictures of a task and answers how the task names them. What has arrived is not sent again with the next try.
 * The second value tells how far they are, from 0 to 1.
 */
export function useTaskUpload() {
  const [, run] = useRequest(useApi().general.upload)
  const [share, setShare] = useState<number>()
  const arrived = useRef(new Map<string, FileReference>())

  const upload = async (files: readonly HeldFile[]): Promise<FileReference[]> => {
    if (files.length === 0) return []
    setShare(0)
    try {
      const references = await uploadFiles(
        files.map((file) => ({ ...file, ...arrived.current.get(file.uri) })),
        run,
        { onProgress: setShare, onSent: ({ uri }, reference) => arrived.current.set(uri, reference) },
      )
      return references.map(({ key, isAddWatermark = false }) => ({ isAddWatermark, key }))
    } finally {
      setShare(undefined)
    }
  }
  return [upload, share] as const
}
