import type {
  FaultRepairContent,
  InspectionItemRecord,
  PhotoGroup,
  PowerStationCleaningContent,
  RegularInspectionContent,
  TaskContents,
} from '@/services/endpoints/tasks.records'
import type { HeldFile } from '@/services/uploadFiles'
import { entriesOf } from '@/utils/entriesOf'
import { keyBy } from '@/utils/keyBy'
import { newId } from '../form/newId'
import { storedPictures } from '../form/storedPictures'

/** What a processor writes of repairs, inspections and cleanings, as a form holds it. */
export interface RecordContents<File = HeldFile> {
  faultRepairContent?: FaultRepairContent<File>
  regularInspectionContent?: InspectionContent<File>
  powerStationCleaningContent?: PowerStationCleaningContent<File>
}

interface InspectionContent<File> extends Omit<RegularInspectionContent<File>, 'inspectionRecords'> {
  /** By the key of what was inspected. */
  inspectionRecords?: Readonly<Record<string, InspectionItemRecord<File>>>
}

type Change<From, To> = (files: From[]) => To[]

/** The same groups with something else in place of each list of pictures. */
export const inGroups = <From, To>(groups: readonly PhotoGroup<From>[] | undefined, change: Change<From, To>) =>
  entriesOf(groups).map(({ beforeList, afterList, ...group }) => ({
    ...group,
    beforeList: beforeList && change(beforeList),
    afterList: afterList && change(afterList),
  }))

const inItems = <From, To>(items: Readonly<Record<string, InspectionItemRecord<From>>>, change: Change<From, To>) =>
  Object.fromEntries(
    Object.entries(items).map(([key, { fileList, ...item }]) => [
      key,
      { ...item, fileList: fileList && change(fileList) },
    ]),
  )

/** The same records with something else in place of each list of pictures. */
export function withPictures<From, To>(contents: RecordContents<From>, change: Change<From, To>): RecordContents<To> {
  const { faultRepairContent: repair, regularInspectionContent: inspection } = contents
  const { powerStationCleaningContent: cleaning } = contents
  return {
    ...(repair && {
      faultRepairContent: { ...repair, faultRepairGroupInfos: inGroups(repair.faultRepairGroupInfos, change) },
    }),
    ...(inspection && {
      regularInspectionContent: {
        ...inspection,
        inspectionRecords: inspection.inspectionRecords && inItems(inspection.inspectionRecords, change),
      },
    }),
    ...(cleaning && {
      powerStationCleaningContent: { ...cleaning, cleaningGroupInfos: inGroups(cleaning.cleaningGroupInfos, change) },
    }),
  }
}

export function picturesIn(contents: RecordContents): HeldFile[] {
  const found: HeldFile[] = []
  withPictures(contents, (files) => {
    found.push(...files)
    return files
  })
  return found
}

const withIds = <File>(groups?: readonly PhotoGroup<File>[]) =>
  entriesOf(groups).map((group) => ({ ...group, id: newId() }))

/** The records of a task that the platform has sent, as a form holds them. */
export function contentsOf(task: TaskContents): RecordContents {
  const { faultRepairContent: repair, regularInspectionContent: inspection } = task
  const { powerStationCleaningContent: cleaning } = task
  return withPictures(
    {
      ...(repair && {
        faultRepairContent: { ...repair, faultRepairGroupInfos: withIds(repair.faultRepairGroupInfos) },
      }),
      ...(inspection && {
        regularInspectionContent: {
          ...inspection,
          inspectionRecords: keyBy(entriesOf(inspection.inspectionRecords), 'type'),
        },
      }),
      ...(cleaning && {
        powerStationCleaningContent: { ...cleaning, cleaningGroupInfos: withIds(cleaning.cleaningGroupInfos) },
      }),
    },
    storedPictures,
  )
}
