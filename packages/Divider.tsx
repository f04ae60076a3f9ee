import type { ComponentProps } from 'react'
import { Divider as KitDivider } from '@/components/basic/Divider'
import { useThemeObject } from './theme/ThemeProvider'

export function Divider(props: Omit<ComponentProps<typeof KitDivider>, 'color'>) {
  return <KitDivider {...props} color={useThemeObject().$lineSecond} />
}
