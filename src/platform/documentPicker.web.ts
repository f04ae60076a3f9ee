import { chooseFiles } from './browser/chooseFiles'
import type { PickedDocument } from './documentPicker'

export type { PickedDocument }

export const PICKER_OPEN = 'ERR_PICKING_IN_PROGRESS'

export async function pickPdf(): Promise<PickedDocument[]> {
  const files = await chooseFiles('application/pdf', false)
  return files.map((file) => ({ uri: URL.createObjectURL(file), name: file.name, size: file.size }))
}
