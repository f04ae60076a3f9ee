import { useEffect, useEffectEvent } from 'react'
import { Image, Pressable, type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native'
import tick from '@/assets/img/components/tick3x.png'
import { useFollowingState } from '@/hooks/useFollowingState'
import { Colors } from '@/theme/index'

interface CheckboxProps {
  value?: boolean
  /** Called after mounting, too, so that a form knows the state from the start. */
  onValueChange?: (ticked: boolean) => void
  'aria-label'?: string
  style?: StyleProp<ViewStyle>
  colors?: { ticked: string; free: string }
}

const kitColors = { ticked: Colors.blue, free: Colors.txtHint }

export function Checkbox({ value = false, onValueChange, style, colors = kitColors, ...props }: CheckboxProps) {
  const [ticked, setTicked] = useFollowingState(value)
  const report = useEffectEvent((state: boolean) => onValueChange?.(state))
  useEffect(() => {
    report(ticked)
  }, [ticked])
  return (
    <Pressable
      {...props}
      role="checkbox"
      aria-checked={ticked}
      onPress={() => setTicked(!ticked)}
      style={[styles.area, style]}
    >
      <View testID="checkbox" style={[styles.box, { borderColor: ticked ? colors.ticked : colors.free }]}>
        {ticked ? <Image source={tick} fadeDuration={0} style={styles.tick} /> : null}
      </View>
    </Pressable>
  )
}

const styles = StyleSheet.create({
  area: { width: 30, height: 30, alignItems: 'center', justifyContent: 'center' },
  box: {
    width: 12,
    height: 12,
    alignItems: 'center',
    justifyContent: 'center',
    borderWidth: 0.5,
    borderRadius: 2,
  },
  tick: { width: 12, height: 12 },
})
