import type { MainMatter, ProjectFile, SubMatter } from '@/services/endpoints/documents.records'
import type { HeldFile } from '@/services/uploadFiles'
import { entriesOf } from '@/utils/entriesOf'
import { unescaped } from '@/utils/file'

/** The name of a PDF, wherever it stands in an address. */
const PDF_NAME = /[^/?#&=]*\.pdf/i

/** A stored document as forms hold it: only a PDF has a name. */
export const heldFile = ({ fileKey, url, resizeUrl }: ProjectFile): HeldFile => ({
  uri: url,
  key: fileKey,
  thumbnail: resizeUrl,
  name: unescaped(PDF_NAME.exec(url)?.[0]),
})

/** A document among all that a period of a project needs. */
export const documentIn = (matters: MainMatter[] | undefined, id: SubMatter['id']) =>
  entriesOf(matters)
    .flatMap(({ subMatterInfoList }) => entriesOf(subMatterInfoList))
    .find((document) => document.id === id)
