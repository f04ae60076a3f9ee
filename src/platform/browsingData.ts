import { requireNativeModule } from 'expo'
import { File, Paths } from 'expo-file-system'

/** Removes what web pages, pictures and documents have left on the phone (partly by `modules/browsing-data`). */
export async function clearBrowsingData(): Promise<void> {
  // The app's own viewer keeps each document that it has shown, and another app's reads it from here.
  for (const entry of Paths.cache.list()) if (entry instanceof File && entry.name.endsWith('.pdf')) entry.delete()
  await requireNativeModule<{ clear(): Promise<void> }>('BrowsingData').clear()
}
