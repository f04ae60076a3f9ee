import { chooseFiles } from './browser/chooseFiles'
import type { LibraryPhoto, PhotoLibrary, PickedPhoto } from './photoLibrary'

export type { LibraryPhoto, PhotoLibrary, PickedPhoto }

export const LIBRARY_DENIED = 'E_PHOTO_LIBRARY_AUTH_DENIED'

/** A page sees no photo library: these are the pictures that it was given since it was opened, newest first. */
let library: LibraryPhoto[] = []

const toPhoto = (uri: string): LibraryPhoto => ({ node: { image: { uri } } })

/** Lets the user add pictures from the computer first. */
export async function listPhotos(): Promise<PhotoLibrary> {
  const files = await chooseFiles('image/*', true)
  library = [...files.map((file) => toPhoto(URL.createObjectURL(file))), ...library]
  return { photos: library }
}

export async function savePhoto(uri: string): Promise<void> {
  library = [toPhoto(uri), ...library]
}

export async function pickPhotos(limit: number): Promise<PickedPhoto[]> {
  const files = await chooseFiles('image/*', limit > 1)
  return files
    .slice(0, limit)
    .map((file) => ({ uri: URL.createObjectURL(file), name: file.name, type: file.type, size: file.size }))
}
