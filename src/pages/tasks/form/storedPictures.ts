import type { TaskFile } from '@/services/endpoints/tasks.records'
import type { HeldFile } from '@/services/uploadFiles'
import { entriesOf } from '@/utils/entriesOf'
import { unescaped } from '@/utils/file'

/** What an address ends in, before the query of a signed one. */
const LAST_PART = /([^/?]+)(\?|$)/

/** Pictures that the platform keeps, as a form holds them: it sends them back under their names. */
export const storedPictures = (files?: readonly TaskFile[]): HeldFile[] =>
  entriesOf(files).map(({ url }) => ({
    uri: url,
    name: unescaped(LAST_PART.exec(url)?.[1]),
    type: 'image/jpg',
  }))
