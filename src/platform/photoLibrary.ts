import { CameraRoll, cameraRollEventEmitter, iosRefreshGallerySelection } from '@react-native-camera-roll/camera-roll'
import { launchImageLibraryAsync, UIImagePickerPreferredAssetRepresentationMode } from 'expo-image-picker'
import { resizePicture, WHOLE } from './pictures'

export interface LibraryPhoto {
  node: { image: { uri: string } }
}

/** The photos that an iPhone's user has opened to the app, where these are not all. */
export interface PhotoChoice {
  /** Lets him choose others. */
  change(): Promise<unknown>
  /** Hears of every change until the returned function is called. */
  onChange(hear: () => void): () => void
}

export interface PhotoLibrary {
  /** In the library's own order. */
  photos: LibraryPhoto[]
  choice?: PhotoChoice
}

export interface PickedPhoto {
  uri: string
  name: string
  /** MIME type. */
  type: string
  /** Bytes. */
  size: number
}

/** The `code` of the error when the user keeps the library closed. */
export const LIBRARY_DENIED = 'E_PHOTO_LIBRARY_AUTH_DENIED'

const choice: PhotoChoice = {
  change: iosRefreshGallerySelection,
  onChange(hear) {
    const subscription = cameraRollEventEmitter.addListener('onLibrarySelectionChange', hear)
    return () => subscription.remove()
  },
}

/** All photos that the app may see. */
export async function listPhotos(): Promise<PhotoLibrary> {
  const { edges, limited } = await CameraRoll.getPhotos({ first: 99_999_999, assetType: 'Photos' })
  return { photos: edges, choice: limited ? choice : undefined }
}

/** The `domain` of an error for which iOS itself has no reason. */
const NO_REASON = 'RCTErrorDomain'

/** Copies a picture file into the phone's library. */
export async function savePhoto(uri: string): Promise<void> {
  try {
    await CameraRoll.saveAsset(uri, { type: 'photo' })
  } catch (error) {
    // It reads what it has saved, and complains without a reason when the app may add photos but not read them.
    const { code, domain = NO_REASON } = error as { code?: string; domain?: string }
    if (code !== 'E_UNABLE_TO_SAVE' || domain !== NO_REASON) throw error
  }
}

/** What the platform and browsers can show. */
const COMMON_TYPES = ['image/jpeg', 'image/png', 'image/gif']

/** Photos in other formats become JPEG files. */
async function inCommonFormat(photo: PickedPhoto): Promise<PickedPhoto> {
  if (COMMON_TYPES.includes(photo.type)) return photo
  try {
    const { uri, size } = await resizePicture(photo.uri, WHOLE)
    return { uri, name: photo.name.replace(/(\.\w+)?$/, '.jpg'), type: 'image/jpeg', size }
  } catch (error) {
    console.warn('A photo keeps its format:', error)
    return photo
  }
}

/** Opens the system's own photo picker; an empty list means that the user closed it. */
export async function pickPhotos(limit: number): Promise<PickedPhoto[]> {
  const { assets } = await launchImageLibraryAsync({
    mediaTypes: ['images'],
    allowsMultipleSelection: limit > 1,
    selectionLimit: limit,
    // iPhones keep photos in a format that few others know, and hand out JPEG files when asked; Android never does.
    preferredAssetRepresentationMode: UIImagePickerPreferredAssetRepresentationMode.Compatible,
  })
  const photos: PickedPhoto[] = []
  for (const { uri, fileName, mimeType, fileSize } of assets ?? []) {
    const name = fileName ?? uri.slice(uri.lastIndexOf('/') + 1)
    photos.push(await inCommonFormat({ uri, name, type: mimeType ?? 'image/jpeg', size: fileSize ?? 0 }))
  }
  return photos
}
