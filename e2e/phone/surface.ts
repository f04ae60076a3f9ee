/** One native view as the app has described it. */
export interface PhoneView {
  tag: number
  type: string
  props: Record<string, unknown>
  children: PhoneView[]
  /** What the toolkit knows the view by when something happens to it. */
  handle: unknown
}

type Hear = (handle: unknown, event: string, payload: object) => void

/** Milliseconds that a window takes to come or go. */
const FADE = 300

/**
 * The windows of an iPhone: each place, the app or another window, carries one at a time. What comes too early never
 * appears, and what goes too early stays as an invisible layer.
 */
function createWindows(send: (view: PhoneView, event: string) => void, refuse: (problem: string) => void) {
  const standing = new Map<number, { view: PhoneView; below: number; moves: boolean }>()
  const isBusy = (place: number) =>
    standing.get(place)?.moves || [...standing.values()].some(({ below }) => below === place)

  return (found: { view: PhoneView; below: number }[]) => {
    for (const [tag, window] of standing) {
      if (window.moves || found.some(({ view }) => view.tag === tag)) continue
      if (isBusy(tag)) refuse('A window stays as an invisible layer.')
      window.moves = true
      setTimeout(() => {
        standing.delete(tag)
        send(window.view, 'topDismiss')
      }, FADE)
    }
    for (const { view, below } of found) {
      if (standing.has(view.tag)) continue
      if (isBusy(below)) refuse('A window never appears.')
      const window = { view, below, moves: true }
      standing.set(view.tag, window)
      setTimeout(() => {
        window.moves = false
        send(view, 'topShow')
      }, FADE)
    }
  }
}

/** A screen that keeps what is drawn on it, and tells each new view its size. An iPhone is strict with windows. */
export function createSurface(isIphone: boolean, refuse: (problem: string) => void) {
  let shown: PhoneView[] = []
  let hear: Hear = () => {}
  const measured = new Set<number>()
  const copy = (view: PhoneView, props = {}, children = [...view.children]): PhoneView => ({
    ...view,
    props: { ...view.props, ...props },
    children,
  })
  const box = [0, 0, 375, 300] as const

  const views = (among = shown): PhoneView[] => among.flatMap((view) => [view, ...views(view.children)])
  const send = (view: PhoneView, event: string, payload = {}) =>
    hear(view.handle, event, { target: view.tag, ...payload })
  const measure = () => {
    for (const view of views().filter(({ tag, props }) => props.onLayout && !measured.has(tag))) {
      measured.add(view.tag)
      send(view, 'topLayout', { layout: { x: 0, y: 0, width: 375, height: 300 } })
    }
  }

  /** Touches go from a view to those around it. */
  const parentOf = ({ tag }: PhoneView) =>
    views().find(({ children }) => children.some((child) => child.tag === tag))?.handle

  const windowsIn = (among: PhoneView[], below = 0): { view: PhoneView; below: number }[] =>
    among.flatMap((view) => {
      if (view.type !== 'ModalHostView') return windowsIn(view.children, below)
      return view.props.visible ? [{ view, below }, ...windowsIn(view.children, view.tag)] : []
    })
  const follow = createWindows(send, refuse)

  return {
    views,
    send,
    /** What the app may ask about a view at once. */
    dom: { getParentNode: parentOf, getBoundingClientRect: () => box },
    manager: {
      createNode: (tag: number, type: string, _root: number, props: object, handle: unknown): PhoneView => ({
        tag,
        type,
        handle,
        props: { ...props },
        children: [],
      }),
      cloneNode: (view: PhoneView) => copy(view),
      cloneNodeWithNewChildren: (view: PhoneView, children: PhoneView[] = []) => copy(view, {}, children),
      cloneNodeWithNewProps: (view: PhoneView, props: object) => copy(view, props),
      cloneNodeWithNewChildrenAndProps: (view: PhoneView, ...[first, second]: [object, object?]) =>
        copy(view, second ?? first, Array.isArray(first) ? first : []),
      createChildSet: () => [],
      appendChild: (parent: PhoneView, child: PhoneView) => {
        parent.children.push(child)
        return parent
      },
      appendChildToSet: (set: PhoneView[], child: PhoneView) => set.push(child),
      completeRoot: (_root: number, set: PhoneView[]) => {
        shown = set
        setTimeout(measure)
        if (isIphone) setTimeout(() => follow(windowsIn(shown)))
      },
      registerEventHandler: (handler: Hear) => {
        hear = handler
      },
      measure: (_view: PhoneView, tell: (...sizes: number[]) => void) => tell(...box, 0, 0),
      measureInWindow: (_view: PhoneView, tell: (...sizes: number[]) => void) => tell(...box),
      measureLayout: (_view: PhoneView, _other: PhoneView, _fail: () => void, tell: (...sizes: number[]) => void) =>
        tell(...box),
      compareDocumentPosition: () => 0,
      unstable_getCurrentEventPriority: () => 32,
      unstable_DefaultEventPriority: 32,
      unstable_DiscreteEventPriority: 2,
      unstable_ContinuousEventPriority: 8,
      unstable_IdleEventPriority: 268_435_456,
      ...Object.fromEntries(
        ['configureNextLayoutAnimation', 'findNodeAtPoint', 'sendAccessibilityEvent'].map((name) => [name, () => {}]),
      ),
      dispatchCommand: (view: PhoneView, command: string) => command === 'blur' && setTimeout(send, 0, view, 'topBlur'),
      setIsJSResponder() {},
      setNativeProps() {},
      findShadowNodeByTag_DEPRECATED() {},
    },
  }
}
