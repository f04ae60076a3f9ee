import type { FileReference, HeldFile } from '@/services/uploadFiles'
import { TASK_TYPE_ENUM } from '@/utils/codes/task'
import type { TaskFormState } from '../form/taskForm'
import { picturesIn, type RecordContents, withPictures } from './contents'

export type Upload = (files: readonly HeldFile[]) => Promise<FileReference[]>

/** Where the record of a type of task stands; the others have a remark with pictures. */
const contentNames: Readonly<Record<number, keyof RecordContents>> = {
  [TASK_TYPE_ENUM.TROUBLE_SHOOTING]: 'faultRepairContent',
  [TASK_TYPE_ENUM.REGULAR_CHECK]: 'regularInspectionContent',
  [TASK_TYPE_ENUM.DEVICE_CLEAN]: 'powerStationCleaningContent',
}

const allOf = (form: TaskFormState) =>
  JSON.stringify([form.processFiles, ...Object.values(contentNames).map((name) => form[name])])

/** Whether the processor has written nothing since the task was opened. */
export const isSameRecord = (form: TaskFormState, opened: TaskFormState) => allOf(form) === allOf(opened)

/** What the processor has written, as the platform takes it with the completed task. */
export async function recordOf(form: TaskFormState, upload: Upload, hasTypedRecords: boolean) {
  const name = hasTypedRecords && contentNames[Number(form.taskType)]
  if (!name) return { processFiles: await upload(form.processFiles) }

  const written: RecordContents = { [name]: form[name] }
  const files = picturesIn(written)
  // All at once: however many groups there are, only a few pictures are on their way at a time.
  const references = await upload(files)
  const sent = new Map(files.map((file, place) => [file, references[place]]))
  return asSent(withPictures(written, (list) => list.map((file) => sent.get(file))))
}

function asSent<File>({ faultRepairContent, regularInspectionContent, ...others }: RecordContents<File>) {
  const { operationalLostElectricity, nonOperationalLostElectricity } = faultRepairContent ?? {}
  const { inspectionRecords } = regularInspectionContent ?? {}
  return {
    ...others,
    ...(faultRepairContent && {
      faultRepairContent: {
        ...faultRepairContent,
        operationalLostElectricity: operationalLostElectricity || null,
        nonOperationalLostElectricity: nonOperationalLostElectricity || null,
      },
    }),
    ...(inspectionRecords && {
      regularInspectionContent: {
        ...regularInspectionContent,
        inspectionRecords: Object.entries(inspectionRecords).map(([type, item]) => ({ ...item, type })),
      },
    }),
  }
}
