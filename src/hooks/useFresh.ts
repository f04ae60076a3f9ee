import { useNavigation } from '@react-navigation/native'
import { useUnderLoading } from '@/components/dialog/useLoadingSign'
import { FAILED } from '@/utils/failures'
import { useSend } from './useSend'

/**
 * Opens a form with its record as the platform has it now: what the page shows may be old, and the form sends all of it
 * back. Whoever has gone elsewhere meanwhile is left alone.
 *
 *     const [opening, edit] = useFresh(async () => (await getContract({ id })).data, setForm)
 *     <FootButton loading={opening} onPress={edit}>修改</FootButton>
 */
export function useFresh<Found, Input extends unknown[]>(
  load: (...input: Input) => Promise<Found>,
  open: (found: NonNullable<Found>) => void,
) {
  const navigation = useNavigation()
  const underLoading = useUnderLoading()
  return useSend(async (...input: Input) => {
    try {
      const found = await underLoading(load(...input))
      if (found === undefined || found === null) throw FAILED
      if (navigation.isFocused()) open(found)
    } catch (reason) {
      if (navigation.isFocused()) throw reason
      console.log('Not opened:', reason)
    }
  })
}
