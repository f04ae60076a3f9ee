import { useNavigation } from '@react-navigation/native'
import { useUnderLoading } from '@/components/dialog/useLoadingSign'
import { FAILED } from '@/utils/failures'
import { usePress } from './useSend'

/** Counts the forms that were asked for: whoever has taken the loading sign away may have turned to another one. */
let asked = 0

/**
 * Opens a form with its record as the platform has it now: what the page shows may be old, and the form sends all of it
 * back. Whoever has gone elsewhere meanwhile is left alone.
 *
 *     const [opening, edit] = useFresh(async () => (await getContract({ id })).data, setForm)
 *     <FootButton disabled={opening} onPress={edit}>修改</FootButton>
 */
export function useFresh<Found, Input extends unknown[]>(
  load: (...input: Input) => Promise<Found>,
  open: (found: NonNullable<Found>) => void,
) {
  const navigation = useNavigation()
  const underLoading = useUnderLoading()
  return usePress(async (...input: Input) => {
    asked += 1
    const turn = asked
    const isWaitedFor = () => turn === asked && navigation.isFocused()
    try {
      const found = await underLoading(load(...input))
      if (found === undefined || found === null) throw FAILED
      if (isWaitedFor()) open(found)
    } catch (reason) {
      if (isWaitedFor()) throw reason
      console.log('Not opened:', reason)
    }
  })
}
