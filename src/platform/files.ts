import { Directory, File, Paths } from 'expo-file-system'
import { Platform } from 'react-native'
import BlobUtil from 'react-native-blob-util'
import { fileName } from './fileName'
import { mimeType } from './mimeType'
import { folderPicker } from './place'

/** Where a local file lies, without the scheme and the escapes of its address. */
const pathOf = (uri: string) => decodeURIComponent(uri.replace('file://', ''))

/** A file as one part of an upload. */
export interface FilePart {
  uri: string
  name: string
  /** MIME type. */
  type: string
}

/** Puts a local file into a form that is to be sent. */
export async function appendFile(form: FormData, field: string, part: FilePart): Promise<void> {
  // React Native reads the file itself when the form is sent; the types know only a browser's form.
  form.append(field, part as unknown as Blob)
}

/** The file's bytes as Base64 text, without a "data:" prefix. */
export const readBase64 = (uri: string): Promise<string> => new File(uri).base64()

/** Milliseconds that the picker of folders takes to go: meanwhile iOS opens and closes no window. */
const PICKER_FADE = 600

/**
 * Puts the file at an address where the user finds it: Android's Download folder, or on iOS a folder that the user picks.
 * Resolves with its path, or with nothing when the user picked no folder. Rejects when anything but the file answers.
 */
export async function downloadForUser(url: string, givenName: string): Promise<string | undefined> {
  const name = fileName(givenName)
  const fill = (file: File) => File.downloadFileAsync(url, file, { idempotent: true })
  if (Platform.OS === 'ios') {
    folderPicker.take(true)
    const folder = await Directory.pickDirectoryAsync().catch(() => undefined)
    const pickerFaded = new Promise((done) => setTimeout(done, PICKER_FADE))
    setTimeout(folderPicker.take, PICKER_FADE, false)
    if (!folder) return undefined
    const file = new File(folder, name)
    await fill(file)
    await pickerFaded
    return file.uri
  }
  const file = new File(Paths.cache, name)
  const { LegacyDownloadDir } = BlobUtil.fs.dirs
  const target = `${LegacyDownloadDir}/${name}`
  try {
    await fill(file)
    const path = pathOf(file.uri)
    // Since Android 10 only the system's own collection writes into that folder.
    if (Number(Platform.Version) >= 29) {
      const entry = { name, parentFolder: '', mimeType: mimeType(name) }
      const saved = await BlobUtil.MediaCollection.copyToMediaStore(entry, 'Download', path)
      // A name that is taken gets a number there. Android 10 doesn't tell.
      const told = await BlobUtil.fs.stat(saved).catch(() => undefined)
      return told?.path || target
    }
    await BlobUtil.fs.cp(path, target)
  } finally {
    if (file.exists) file.delete()
  }
  return target
}

/**
 * Downloads a PDF to be looked at, over an earlier file of that name. Resolves with the local address; `clearBrowsingData`
 * removes it with all else that belongs to a session.
 */
export async function downloadFile(url: string, name: string): Promise<string> {
  const { uri } = await File.downloadFileAsync(url, new File(Paths.cache, fileName(name)), { idempotent: true })
  return uri
}

/** Shows a local file in the viewer that the phone has for it. */
export async function openFile(uri: string): Promise<void> {
  const path = pathOf(uri)
  if (Platform.OS === 'ios') await BlobUtil.ios.openDocument(path)
  else await BlobUtil.android.actionViewIntent(path, mimeType(path))
}
