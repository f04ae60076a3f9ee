import type { FileReference, HeldFile } from '@/services/uploadFiles'
import type { TaskFormState } from '../form/taskForm'

export type Upload = (files: readonly HeldFile[]) => Promise<FileReference[]>

/** What the processor has written, as the platform takes it with the completed task. */
export const recordOf = async ({ processFiles }: TaskFormState, upload: Upload) => ({
  processFiles: await upload(processFiles),
})
