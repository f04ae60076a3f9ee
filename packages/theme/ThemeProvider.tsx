import { createContext, type ReactNode, useContext, useMemo, useState } from 'react'
import { DEFAULT_ACTIVE_THEME_ID, paletteOf } from './themes'

interface ThemeContextValue {
  theme: string
  setTheme(theme: string): void
}

export const initThemeContext: ThemeContextValue = {
  theme: DEFAULT_ACTIVE_THEME_ID,
  setTheme() {
    throw new TypeError('please call the setTheme function under the <ThemeProvider>')
  },
}

const ThemeContext = createContext(initThemeContext)

interface ThemeProviderProps {
  /** Where it starts; read once. */
  initTheme?: string
  children?: ReactNode
}

/** Gives the package's components below it a palette that can be changed while the app runs. */
export function ThemeProvider({ initTheme, children }: ThemeProviderProps) {
  const [theme, setTheme] = useState(initTheme || DEFAULT_ACTIVE_THEME_ID)
  const value = useMemo(() => ({ theme, setTheme }), [theme])
  return <ThemeContext value={value}>{children}</ThemeContext>
}

/** The id of the present theme, and a function that changes it. */
export function useTheme() {
  const { theme, setTheme } = useContext(ThemeContext)
  console.log('theme', theme)
  return [theme, setTheme] as const
}

/** The colours of the present theme. */
export const useThemeObject = () => paletteOf(useContext(ThemeContext).theme)
