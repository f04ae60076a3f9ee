import type { ProjectFile } from '@/services/endpoints/documents.records'
import type { HeldFile } from '@/services/uploadFiles'

/** The name of a PDF, wherever it stands in an address. */
const PDF_NAME = /[^/?#&=]*\.pdf/i

/** A stored document as forms hold it: only a PDF has a name. */
export const heldFile = ({ fileKey, url, resizeUrl }: ProjectFile): HeldFile => ({
  uri: url,
  key: fileKey,
  thumbnail: resizeUrl,
  name: PDF_NAME.exec(url)?.[0],
})
