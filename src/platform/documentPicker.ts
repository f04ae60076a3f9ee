import { getDocumentAsync } from 'expo-document-picker'

export interface PickedDocument {
  uri: string
  name: string
  /** Bytes. */
  size: number
}

/** The `code` of the error when another picker is still open. */
export const PICKER_OPEN = 'ERR_PICKING_IN_PROGRESS'

/** Opens the system's document picker for PDF files; an empty list means that the user closed it. */
export async function pickPdf(): Promise<PickedDocument[]> {
  const { assets } = await getDocumentAsync({ type: 'application/pdf' })
  return (assets ?? []).map(({ uri, name, size }) => ({ uri, name, size: size ?? 0 }))
}
