import type { ReactNode } from 'react'
import { StyleSheet, View } from 'react-native'
import { Button, type ButtonProps } from '@/components/basic/Button'
import { Colors, Dimension } from '@/theme/index'
import { TapShield } from './TapShield'

interface Props {
  /** Changes when other buttons take the places of these: a double tap then presses only the first of two. */
  step?: string | number
  children: ReactNode
}

/** What the user can do with a page, at its foot: `FootButton`s, side by side. */
export const FootBar = ({ step, children }: Props) => (
  <View style={styles.bar}>
    {children}
    {step !== undefined && <TapShield key={step} />}
  </View>
)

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
