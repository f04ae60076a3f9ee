import type { ReactNode } from 'react'
import { ActionSheetProvider as KitProvider } from '@/components/dialog/ActionSheetProvider'
import { useThemeObject } from './theme/ThemeProvider'

/** Draws the action sheets of all screens under it, in the same way on every system. */
export function ActionSheetProvider({ children }: { children?: ReactNode }) {
  const { $text, $error } = useThemeObject()
  const look = { radius: 20, titleColor: $text, color: $text, destructiveColor: $error, line: 'inset' } as const
  return (
    <KitProvider look={look} systemSheet={null}>
      {children}
    </KitProvider>
  )
}
