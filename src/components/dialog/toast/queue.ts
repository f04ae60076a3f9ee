export type ToastHintType = 'loading' | 'success' | 'warning' | 'error'

export interface ToastEntry {
  message?: string
  /** Milliseconds. */
  duration?: number
  hintType?: ToastHintType
}

export interface ToastQueue {
  waiting: ToastEntry[]
  /** On the screen, or fading out when not `visible`. */
  current?: ToastEntry
  visible: boolean
  /** How many entries had their turn. */
  turn: number
}

export type ToastAction = { type: 'add' | 'end'; entry: ToastEntry } | { type: 'hide' | 'gone' }

const emptyQueue: ToastQueue = { waiting: [], visible: false, turn: 0 }

export const isLoading = (entry?: ToastEntry) => entry?.hintType === 'loading'

/** Several requests may fail for one reason, which is told once. */
const isTold = (queue: ToastQueue, added: ToastEntry) =>
  Boolean(added.message) &&
  !isLoading(added) &&
  unfinished(queue).some((entry) => entry.message === added.message && !isLoading(entry))

function toastQueue(queue: ToastQueue, action: ToastAction): ToastQueue {
  switch (action.type) {
    case 'add':
      return isTold(queue, action.entry) ? queue : showNext({ ...queue, waiting: [...queue.waiting, action.entry] })
    case 'hide':
      return { ...queue, visible: false }
    case 'gone':
      return showNext({ ...queue, current: undefined })
    case 'end':
      if (queue.visible && queue.current === action.entry) return showNext({ ...queue, visible: false })
      return { ...queue, waiting: queue.waiting.filter((entry) => entry !== action.entry) }
  }
}

function showNext(queue: ToastQueue): ToastQueue {
  const [next, ...waiting] = queue.waiting
  // One loading sign goes on where another is about to fade: together they don't flicker.
  if (!queue.visible && isLoading(queue.current) && isLoading(next))
    return { ...queue, current: next, waiting, visible: true }
  if (queue.current || !next) return queue
  return { current: next, waiting, visible: true, turn: queue.turn + 1 }
}

/** Most characters that the box under an icon has room for; a longer text comes without one. */
const BOXED = 21

/** The entry that the arguments of a toast call ask for; a call of any other shape shows nothing. */
export function toastEntry([first, second, third]: readonly unknown[]): ToastEntry | undefined {
  if (typeof first === 'string' && typeof second === 'number')
    return {
      message: first,
      duration: second,
      hintType: first.length > BOXED ? undefined : (third as ToastHintType | undefined),
    }
  if (typeof first === 'number' && typeof second !== 'number')
    return { duration: first, hintType: second as ToastHintType | undefined }
}

/** What the user has not seen to its end. */
export const unfinished = ({ waiting, current, visible }: ToastQueue) =>
  current && visible ? [current, ...waiting] : waiting

/** Changes at once, not with the next drawing: a host may be gone by then. */
export function createToastStore() {
  let queue = emptyQueue
  const listeners = new Set<() => void>()
  return {
    get: () => queue,
    dispatch(action: ToastAction) {
      queue = toastQueue(queue, action)
      for (const listener of listeners) listener()
    },
    subscribe(listener: () => void) {
      listeners.add(listener)
      return () => {
        listeners.delete(listener)
      }
    },
  }
}
