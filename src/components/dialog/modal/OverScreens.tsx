import { createContext, type ReactNode, use, useCallback, useEffect, useId, useState } from 'react'
import { Boundary } from '@/components/page/Boundary'

const DrawContext = createContext<(id: string, window?: ReactNode) => void>(() => {})

/** Draws what its screens place over all of them. */
export function OverScreensHost({ children }: { children: ReactNode }) {
  const [windows, setWindows] = useState<Record<string, ReactNode>>({})
  const draw = useCallback((id: string, window?: ReactNode) => setWindows((last) => ({ ...last, [id]: window })), [])
  return (
    <DrawContext value={draw}>
      {children}
      {Object.entries(windows).map(([id, window]) => (
        <Boundary key={id} renderFailure={() => null} subject={window}>
          {window}
        </Boundary>
      ))}
    </DrawContext>
  )
}

/** Holds a window that no other screen covers. Phones take away, or never show, one that stands in a covered screen. */
export function OverScreens({ children }: { children: ReactNode }) {
  const draw = use(DrawContext)
  const id = useId()
  useEffect(() => {
    draw(id, children)
    return () => draw(id)
  }, [children, draw, id])
  return null
}
