import { useNavigation } from '@react-navigation/native'
import { useCallback, useEffect, useState } from 'react'
import { type LibraryPhoto, listPhotos } from '@/platform/photoLibrary'
import { hasReadWritePermission, reportLibraryFailure } from '@/utils/mediaPermission'

/** The photos of the phone and, until they are there, why. "asking": the user has not opened the library to the app. */
export function usePhotos() {
  const navigation = useNavigation()
  const [photos, setPhotos] = useState<LibraryPhoto[]>()
  const [state, setState] = useState<'asking' | 'loading' | 'failed'>('asking')

  const load = useCallback(async () => {
    try {
      const permitted = await hasReadWritePermission(navigation)
      setState(permitted ? 'loading' : 'asking')
      if (permitted !== false) setPhotos(await listPhotos())
    } catch (error) {
      setState(reportLibraryFailure(error, navigation) ? 'asking' : 'failed')
    }
  }, [navigation])
  useEffect(() => void load(), [load])

  return { photos, state, load }
}
