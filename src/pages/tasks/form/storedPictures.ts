import type { TaskFile } from '@/services/endpoints/tasks.records'
import type { HeldFile } from '@/services/uploadFiles'
import { entriesOf } from '@/utils/entriesOf'

/** Pictures that the platform keeps, as a form holds them: without a name, since many addresses don't end in one. */
export const storedPictures = (files?: readonly TaskFile[]): HeldFile[] =>
  entriesOf(files).map(({ url }) => ({ uri: url, type: 'image/jpg' }))
