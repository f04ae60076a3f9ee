import type { ReactNode } from 'react'
import { StyleSheet, View } from 'react-native'
import { Button, type ButtonProps } from '@/components/basic/Button'
import { Colors, Dimension } from '@/theme/index'

/** What the user can do with a page, at its foot: `FootButton`s, side by side. */
export const FootBar = ({ children }: { children: ReactNode }) => <View style={styles.bar}>{children}</View>

export const FootButton = (props: Omit<ButtonProps, 'size' | 'style'>) => <Button {...props} style={styles.button} />

const styles = StyleSheet.create({
  bar: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: Dimension.marginBase,
    paddingVertical: 8,
    paddingHorizontal: 16,
    borderTopWidth: StyleSheet.hairlineWidth,
    borderTopColor: Colors.borderLight,
    backgroundColor: Colors.white,
  },
  button: { flex: 1, height: 44, marginBottom: 0, borderRadius: Dimension.radiusBase },
})
