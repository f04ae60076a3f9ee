import type { MainMatter, ProjectFile, SubMatter } from '@/services/endpoints/documents.records'
import type { HeldFile } from '@/services/uploadFiles'
import { entriesOf } from '@/utils/entriesOf'

/** The name of a PDF, wherever it stands in an address. */
const PDF_NAME = /[^/?#&=]*\.pdf/i

function pdfName(address: string): string | undefined {
  const name = PDF_NAME.exec(address)?.[0]
  try {
    return name && decodeURIComponent(name)
  } catch {
    // It holds a percent sign of its own.
    return name
  }
}

/** A stored document as forms hold it: only a PDF has a name. */
export const heldFile = ({ fileKey, url, resizeUrl }: ProjectFile): HeldFile => ({
  uri: url,
  key: fileKey,
  thumbnail: resizeUrl,
  name: pdfName(url),
})

/** A document among all that a period of a project needs. */
export const documentIn = (matters: MainMatter[] | undefined, id: SubMatter['id']) =>
  entriesOf(matters)
    .flatMap(({ subMatterInfoList }) => entriesOf(subMatterInfoList))
    .find((document) => document.id === id)
