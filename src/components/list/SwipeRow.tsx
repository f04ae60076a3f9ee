import { type ReactNode, useCallback, useEffect, useRef, useState } from 'react'
import { Pressable, type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native'
import Swipeable, { type SwipeableMethods } from 'react-native-gesture-handler/ReanimatedSwipeable'
import Animated, { type SharedValue, useAnimatedStyle } from 'react-native-reanimated'
import { Text } from '@/components/text/Text'
import { Colors } from '@/theme/index'
import { openRow } from './openRow'

interface Props {
  /** How far the row moves aside: the width of the button behind it. */
  width: number
  canDelete?: boolean
  onDelete: () => void
  style?: StyleProp<ViewStyle>
  /** Covers the button, so it needs a background. */
  children: ReactNode
}

/** A row that a finger or a mouse draws aside from "删除"; the Tab key uncovers the button, too. */
export function SwipeRow({ width, canDelete = true, onDelete, style, children }: Props) {
  const swipeable = useRef<SwipeableMethods>(null)
  const [row] = useState(() => ({ close: () => swipeable.current?.close() }))
  const [open, setOpen] = useState(false)
  const takeOver = useCallback(() => openRow.replace(row), [row])
  const lieOpen = useCallback(() => {
    takeOver()
    setOpen(true)
  }, [takeOver])
  const lieClosed = useCallback(() => setOpen(false), [])
  useEffect(() => () => openRow.forget(row), [row])

  return (
    <Swipeable
      ref={swipeable}
      overshootRight={false}
      containerStyle={style}
      onSwipeableOpenStartDrag={takeOver}
      onSwipeableWillOpen={lieOpen}
      onSwipeableClose={lieClosed}
      renderRightActions={(uncovered) => (
        <Behind uncovered={uncovered}>
          <Pressable
            role="button"
            disabled={!canDelete}
            onFocus={() => swipeable.current?.openRight()}
            onBlur={row.close}
            onPress={onDelete}
            style={[styles.button, { width }, !canDelete && styles.disabled]}
          >
            <Text style={styles.text}>删除</Text>
          </Pressable>
        </Behind>
      )}
    >
      {/* A press on an open row closes it and does nothing more. */}
      <View style={open && styles.open}>{children}</View>
    </Swipeable>
  )
}

interface BehindProps {
  /** 0 while the row is closed. */
  uncovered: SharedValue<number>
  children: ReactNode
}

/** Can't be seen behind a closed row, whose corners may be round, but takes the focus. */
function Behind({ uncovered, children }: BehindProps) {
  const look = useAnimatedStyle(() => ({ opacity: uncovered.value === 0 ? 0 : 1 }))
  return <Animated.View style={[styles.behind, look]}>{children}</Animated.View>
}

const styles = StyleSheet.create({
  behind: { flexDirection: 'row' },
  open: { pointerEvents: 'none' },
  button: { justifyContent: 'center', alignItems: 'center', backgroundColor: '#F00' },
  disabled: { backgroundColor: Colors.txtDesc },
  text: { fontSize: 14, color: Colors.white },
})
