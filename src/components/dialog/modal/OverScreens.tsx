import { createContext, type ReactNode, use, useEffect, useState } from 'react'
import { Boundary } from '@/components/page/Boundary'

const DrawContext = createContext<(window: ReactNode) => void>(() => {})

/** Draws what its screens place over all of them. */
export function OverScreensHost({ children }: { children: ReactNode }) {
  const [window, draw] = useState<ReactNode>()
  return (
    <DrawContext value={draw}>
      {children}
      <Boundary renderFailure={() => null} subject={window}>
        {window}
      </Boundary>
    </DrawContext>
  )
}

/** Holds a window that no other screen covers. Phones take away, or never show, one that stands in a covered screen. */
export function OverScreens({ children }: { children: ReactNode }) {
  const draw = use(DrawContext)
  useEffect(() => {
    draw(children)
    return () => draw(undefined)
  }, [children, draw])
  return null
}
