import { LinearGradient } from 'expo-linear-gradient'
import type { ReactNode } from 'react'
import { StyleSheet, View } from 'react-native'
import { Triangle } from '@/components/basic/Triangle'
import { toTheRight } from '@/theme/index'

const GROUND = 'rgba(255, 255, 255, 0.24)'
const ARROW = 5

interface Props {
  /** Which side of the bubble its arrow is on: at the left, or below the thing that it points up to. */
  type?: 'left' | 'bottom'
  /** Of the arrow, from the left edge. */
  offset?: number
  /** The offset counts from the right edge. */
  isRightOffset?: boolean
  children?: ReactNode
}

/** A translucent speech bubble for the coloured head of a home. */
export function TooltipBubble({ type = 'left', offset = 0, isRightOffset = false, children }: Props) {
  if (type === 'left') {
    return (
      <View style={styles.row}>
        <View style={styles.leftArrow} />
        <LinearGradient colors={[GROUND, 'rgba(255, 255, 255, 0)']} {...toTheRight} style={styles.box}>
          {children}
        </LinearGradient>
      </View>
    )
  }
  return (
    <View style={styles.column}>
      <View style={isRightOffset ? { alignSelf: 'flex-end', marginRight: offset } : { marginLeft: offset }}>
        <Triangle color={GROUND} height={ARROW} />
      </View>
      <View style={[styles.box, styles.plain]}>{children}</View>
    </View>
  )
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center' },
  column: { alignItems: 'flex-start' },
  leftArrow: {
    width: 0,
    height: 0,
    borderTopWidth: ARROW,
    borderBottomWidth: ARROW,
    borderRightWidth: ARROW,
    borderTopColor: 'transparent',
    borderBottomColor: 'transparent',
    borderRightColor: GROUND,
  },
  box: { paddingHorizontal: 8, paddingVertical: 6, borderRadius: 4 },
  plain: { backgroundColor: GROUND },
})
