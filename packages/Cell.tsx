import type { ComponentProps } from 'react'
import { StyleSheet } from 'react-native'
import { Cell as KitCell } from '@/components/basic/Cell'
import { useThemeObject } from './theme/ThemeProvider'

type CellProps = Omit<ComponentProps<typeof KitCell>, 'colors'>

/** A row of a settings list. Its badge may change its colours, not its shape. */
export function Cell({ flagStyle, ...props }: CellProps) {
  const { $text, $infoText, $btnPrimary, $btnPrimaryText } = useThemeObject()
  const badge = { color: $btnPrimaryText, backgroundColor: $btnPrimary }
  return <KitCell {...props} colors={{ title: $text, info: $infoText }} flagStyle={[badge, flagStyle, styles.badge]} />
}

const styles = StyleSheet.create({
  badge: { marginLeft: 4, paddingHorizontal: 4, borderRadius: 2, fontSize: 12 },
})
