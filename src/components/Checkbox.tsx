import { useEffect, useEffectEvent } from 'react'
import { Image, Pressable, StyleSheet, View } from 'react-native'
import tick from '@/assets/img/components/tick3x.png'
import { useFollowingState } from '@/hooks/useFollowingState'
import { Colors } from '@/theme'

interface CheckboxProps {
  value?: boolean
  /** Called after mounting, too, so that a form knows the state from the start. */
  onValueChange?: (ticked: boolean) => void
}

export function Checkbox({ value = false, onValueChange }: CheckboxProps) {
  const [ticked, setTicked] = useFollowingState(value)
  const report = useEffectEvent((state: boolean) => onValueChange?.(state))
  useEffect(() => report(ticked), [ticked])
  return (
    <Pressable role="checkbox" aria-checked={ticked} onPress={() => setTicked(!ticked)} style={styles.area}>
      <View testID="checkbox" style={[styles.box, ticked && styles.ticked]}>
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
    borderColor: Colors.txtHint,
  },
  ticked: { borderColor: Colors.blue },
  tick: { width: 12, height: 12 },
})
