import type { AxiosProgressEvent } from 'axios'

/** Notes whether the whole body of a call has left the phone: only then may the platform have it. */
export function departure(onProgress?: (share: number) => void) {
  const note = {
    hasLeft: false,
    onUploadProgress({ progress = 1 }: Pick<AxiosProgressEvent, 'progress'>) {
      note.hasLeft = progress >= 1
      onProgress?.(progress)
    },
  }
  return note
}
