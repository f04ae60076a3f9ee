import { useNavigation } from '@react-navigation/native'
import { useCallback, useEffect, useState } from 'react'
import { listPhotos, type PhotoLibrary } from '@/platform/photoLibrary'
import { hasReadWritePermission, reportLibraryFailure } from '@/utils/mediaPermission'

/** The photos of the phone and, until they are there, why. "asking": the user has not opened the library to the app. */
export function usePhotos() {
  const navigation = useNavigation()
  const [{ photos, choice }, setLibrary] = useState<Partial<PhotoLibrary>>({})
  const [state, setState] = useState<'asking' | 'loading' | 'failed'>('asking')

  const load = useCallback(async () => {
    try {
      const permitted = await hasReadWritePermission(navigation)
      setState(permitted ? 'loading' : 'asking')
      if (permitted !== false) setLibrary(await listPhotos())
    } catch (error) {
      setState(reportLibraryFailure(error, navigation) ? 'asking' : 'failed')
    }
  }, [navigation])
  useEffect(() => void load(), [load])
  useEffect(() => choice?.onChange(load), [choice, load])

  return { photos, choice, state, load }
}
