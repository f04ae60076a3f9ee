import { CameraRoll } from '@react-native-camera-roll/camera-roll'
import { launchImageLibraryAsync, UIImagePickerPreferredAssetRepresentationMode } from 'expo-image-picker'

export interface LibraryPhoto {
  node: { image: { uri: string } }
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

/** All photos of the phone, in the library's own order. */
export async function listPhotos(): Promise<LibraryPhoto[]> {
  const { edges } = await CameraRoll.getPhotos({ first: 99_999_999, assetType: 'Photos' })
  return edges
}

/** Copies a picture file into the phone's library. */
export async function savePhoto(uri: string): Promise<void> {
  await CameraRoll.saveAsset(uri, { type: 'photo' })
}

/** Opens the system's own photo picker; an empty list means that the user closed it. */
export async function pickPhotos(limit: number): Promise<PickedPhoto[]> {
  const { assets } = await launchImageLibraryAsync({
    mediaTypes: ['images'],
    allowsMultipleSelection: limit > 1,
    selectionLimit: limit,
    // iPhones keep photos in a format that neither the platform nor a browser can show.
    preferredAssetRepresentationMode: UIImagePickerPreferredAssetRepresentationMode.Compatible,
  })
  return (assets ?? []).map(({ uri, fileName, mimeType, fileSize }) => ({
    uri,
    name: fileName ?? uri.slice(uri.lastIndexOf('/') + 1),
    type: mimeType ?? 'image/jpeg',
    size: fileSize ?? 0,
  }))
}
