import { requireNativeModule } from 'expo'
import { Directory, File, Paths } from 'expo-file-system'

/** Where the camera, the system's pickers and the picture editor leave files for the app. */
const COPIES = ['Camera', 'DocumentPicker', 'ImageManipulator', 'ImagePicker']

/** Removes the copies of photos and documents that forms work with. One that is open loses them. */
export async function clearCopies(): Promise<void> {
  for (const name of COPIES) {
    const folder = new Directory(Paths.cache, name)
    if (folder.exists) folder.delete()
  }
}

/** Removes what web pages, pictures and documents have left on the phone (partly by `modules/browsing-data`). */
export async function clearBrowsingData(): Promise<void> {
  await clearCopies()
  // The app's own viewer keeps each document that it has shown, and another app's reads it from here.
  for (const entry of Paths.cache.list()) if (entry instanceof File && entry.name.endsWith('.pdf')) entry.delete()
  await requireNativeModule<{ clear(): Promise<void> }>('BrowsingData').clear()
}
