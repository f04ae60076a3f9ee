import { useNavigation } from '@react-navigation/native'
import { useCallback, useEffect, useState } from 'react'
import { type LibraryPhoto, listPhotos } from '@/platform/photoLibrary'
import { hasReadWritePermission, reportLibraryFailure } from '@/utils/mediaPermission'

/** The photos of the phone; none while they load or while the user keeps them closed. */
export function usePhotos() {
  const navigation = useNavigation()
  const [photos, setPhotos] = useState<LibraryPhoto[]>()
  const [failed, setFailed] = useState(false)

  const load = useCallback(async () => {
    setFailed(false)
    try {
      if ((await hasReadWritePermission(navigation)) !== false) setPhotos(await listPhotos())
    } catch (error) {
      setFailed(!reportLibraryFailure(error, navigation))
    }
  }, [navigation])
  useEffect(() => void load(), [load])

  return { photos, failed, load }
}
