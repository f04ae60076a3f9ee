import { createContext, use, useEffect, useLayoutEffect, useMemo, useRef, useState, useSyncExternalStore } from 'react'
import { createPlace, folderPicker } from '@/platform/place'
import { isAndroid } from '@/platform/system'

/** Milliseconds that a window takes to fade: one that went with its screen tells nobody. */
const FADE = 500
/** After so many it has faded out, whether it was told or not. */
const SURELY_FADED = 2000
/** One that has not appeared after so many was refused, as under a picker of the phone: it steps back and comes again. */
const REFUSED = 3000

/** What the windows of a content stand on. */
interface Ground {
  place: ReturnType<typeof createPlace>
  /** A window that comes has none above it yet, one that is to close closes them first. */
  carries: boolean
  /** Above another window nothing fades: both may go at once with their screen, and the upper one must be gone first. */
  fades: boolean
}

export const createGround = (): Ground => ({ place: createPlace(), carries: true, fades: true })

const app = createGround()
export const GroundContext = createContext(app)

/**
 * Opens and closes a window when its turn has come. iOS shows and closes one window of a place at a time and never tries
 * again: one that comes too early stays away, one that goes too early leaves an invisible layer over the whole app.
 * Browsers follow the same rule, so that a window which would wait for ever shows in a test.
 *
 * A window that only makes way for another screen stays until the phone's own picker above it has gone: React Native
 * would close the picker in its place, and leave that layer, too.
 */
export function usePlaceInTurn(wanted: boolean, inFront = true) {
  const below = use(GroundContext)
  const { place } = below
  const [above] = useState(createPlace)
  const isTaken = useSyncExternalStore(place.subscribe, place.isTaken)
  const isCovered = useSyncExternalStore(above.subscribe, above.isTaken)
  const isUnderPicker = useSyncExternalStore(folderPicker.subscribe, folderPicker.isTaken)
  const [state, setState] = useState<'away' | 'coming' | 'there'>('away')
  const holds = useRef(false)
  const [leave] = useState(() => () => {
    if (!holds.current) return
    holds.current = false
    place.take(false)
  })

  const opens = wanted && inFront && below.carries
  const staysForPicker = wanted && isUnderPicker
  useLayoutEffect(() => {
    if (opens && state === 'away' && !isTaken && !place.isTaken()) {
      holds.current = true
      place.take(true)
      setState('coming')
    }
    if (!opens && state === 'there' && !isCovered && !staysForPicker) setState('away')
  }, [opens, state, isTaken, isCovered, staysForPicker, place])
  useEffect(() => {
    if (state === 'there' || !holds.current) return
    const timer = state === 'coming' ? setTimeout(setState, REFUSED, 'away') : setTimeout(leave, SURELY_FADED)
    return () => clearTimeout(timer)
  }, [state, leave])
  useEffect(() => () => void setTimeout(leave, FADE), [leave])

  const carries = opens && state === 'there'
  const ground = useMemo(() => ({ place: above, carries, fades: false }), [above, carries])
  return {
    visible: state !== 'away',
    ground,
    onShow: () => setState((last) => (last === 'coming' ? 'there' : last)),
    onDismiss: leave,
    animationType: below.fades ? 'fade' : 'none',
  } as const
}

const useOwnTime = (wanted: boolean, inFront: boolean) =>
  ({ visible: wanted && inFront, ground: app, onShow: undefined, onDismiss: undefined, animationType: 'fade' }) as const

export const usePlace = isAndroid ? useOwnTime : usePlaceInTurn
