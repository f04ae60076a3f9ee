import type { TaskFile } from '@/services/endpoints/tasks.records'
import type { HeldFile } from '@/services/uploadFiles'
import { entriesOf } from '@/utils/entriesOf'

/** Pictures that the platform keeps, as a form holds them. Their addresses carry signatures. */
export const storedPictures = (files?: readonly TaskFile[]): HeldFile[] =>
  entriesOf(files).map(({ url }) => {
    const [address = ''] = String(url).split('?')
    return { uri: url, name: address.slice(address.lastIndexOf('/') + 1), type: 'image/jpg' }
  })
