import { useEffect, useState } from 'react'
import { Animated, Pressable, StyleSheet, View } from 'react-native'
import { isBrowser } from '@/platform/system'
import { Colors, touchRoom } from '@/theme/index'

const GREY = '#E7E8EA'

interface LmSwitchProps {
  value?: boolean
  /** Gets the wanted state; the switch moves when `value` follows. */
  onValueChange?: (value: boolean) => void
  disabled?: boolean
  /** Colour of the track while the switch is on. */
  bgColor?: string
  'aria-label'?: string
}

export function LmSwitch({ value = false, onValueChange, disabled, bgColor = '#0071E4', ...props }: LmSwitchProps) {
  const [knob] = useState(() => new Animated.Value(1))
  const [cover] = useState(() => new Animated.Value(1))

  useEffect(() => {
    // Lists around the switch go on drawing their rows while it moves.
    const how = { useNativeDriver: !isBrowser, isInteraction: false }
    const move = Animated.parallel([
      Animated.spring(knob, { toValue: value ? 24 : 2, ...how }),
      Animated.timing(cover, { toValue: value ? 0 : 1.01, duration: value ? 400 : 300, ...how }),
    ])
    move.start()
    return () => move.stop()
  }, [value, knob, cover])

  return (
    <View style={styles.box}>
      <Pressable
        role="switch"
        aria-checked={value}
        aria-label={props['aria-label']}
        disabled={disabled}
        onPress={() => onValueChange?.(!value)}
        style={touchRoom(9)}
      >
        <View style={[styles.track, { backgroundColor: disabled ? GREY : bgColor }]}>
          <Animated.View style={[styles.cover, { transform: [{ scale: cover }] }]} />
          <Animated.View style={[styles.knob, { transform: [{ translateX: knob }] }]} />
        </View>
      </Pressable>
    </View>
  )
}

const styles = StyleSheet.create({
  box: { width: 48, height: 26 },
  track: { height: 26, borderRadius: 15 },
  cover: { ...StyleSheet.absoluteFill, borderRadius: 13, backgroundColor: GREY },
  knob: {
    position: 'absolute',
    top: 2,
    left: 0,
    width: 22,
    height: 22,
    borderRadius: 11,
    backgroundColor: Colors.white,
    boxShadow: '0 4px 6px rgba(1, 99, 199, 0.2)',
  },
})
