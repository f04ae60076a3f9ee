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

/** A screen that keeps what is drawn on it, and tells each new view its size. */
export function createSurface() {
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

  return {
    views,
    send,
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
      },
      registerEventHandler: (handler: Hear) => {
        hear = handler
      },
      measure: (_view: PhoneView, tell: (...sizes: number[]) => void) => tell(...box, 0, 0),
      measureInWindow: (_view: PhoneView, tell: (...sizes: number[]) => void) => tell(...box),
      measureLayout: (_view: PhoneView, _other: PhoneView, _fail: () => void, tell: (...sizes: number[]) => void) =>
        tell(...box),
      getBoundingClientRect: () => box,
      compareDocumentPosition: () => 0,
      unstable_getCurrentEventPriority: () => 32,
      unstable_DefaultEventPriority: 32,
      unstable_DiscreteEventPriority: 2,
      unstable_ContinuousEventPriority: 8,
      unstable_IdleEventPriority: 268_435_456,
      ...Object.fromEntries(
        ['configureNextLayoutAnimation', 'dispatchCommand', 'findNodeAtPoint', 'sendAccessibilityEvent'].map((name) => [
          name,
          () => {},
        ]),
      ),
      setIsJSResponder() {},
      setNativeProps() {},
      findShadowNodeByTag_DEPRECATED() {},
    },
  }
}
