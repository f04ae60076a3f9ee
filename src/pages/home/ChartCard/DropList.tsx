import { Image, StyleSheet, View } from 'react-native'
import Animated, { useAnimatedStyle, withTiming } from 'react-native-reanimated'
import { Text } from '@/components/text/Text'
import { UnifiedIndicatorsValue } from '@/components/text/UnifiedIndicatorsValue'
import { Colors, Dimension } from '@/theme'
import type { DropListOption } from './curves'

interface Props {
  options: readonly (DropListOption & { value?: number | null })[]
  open: boolean
}

const HEIGHT = Dimension.adaptive(140)

/** Figures, two to a row, that slide out below the chart. */
export function DropList({ options, open }: Props) {
  const window = useAnimatedStyle(() => ({
    height: withTiming(open ? HEIGHT : 0, { duration: 500 }),
    opacity: withTiming(open ? 1 : 0, { duration: open ? 1000 : 250 }),
  }))
  return (
    <Animated.View aria-hidden={!open} style={[styles.window, window]}>
      <View style={styles.list}>
        {options.map(({ label, tag, icon, convert, value }) => (
          <View key={label} style={styles.option}>
            <Image source={icon} style={styles.picture} />
            <View>
              <UnifiedIndicatorsValue
                value={value}
                tag={tag}
                convert={convert}
                showUnit
                unitGap={2}
                style={styles.value}
              />
              <Text style={styles.label}>{label}</Text>
            </View>
          </View>
        ))}
      </View>
    </Animated.View>
  )
}

const styles = StyleSheet.create({
  window: { overflow: 'hidden' },
  // Out of the flow, so that it keeps its own height in the smaller window.
  list: {
    position: 'absolute',
    top: 0,
    left: 0,
    right: 0,
    flexDirection: 'row',
    flexWrap: 'wrap',
    justifyContent: 'space-between',
    height: HEIGHT,
    paddingBottom: 12,
    alignContent: 'space-between',
  },
  option: {
    flexDirection: 'row',
    alignItems: 'center',
    width: '48.5%',
    height: Dimension.adaptive(60),
    paddingLeft: 8,
    borderRadius: 8,
    backgroundColor: Colors.bgLight,
  },
  picture: { width: 32, height: 32, marginRight: 6 },
  value: { fontSize: 18, lineHeight: 22, color: Colors.txtDark },
  label: { marginTop: 2, fontSize: 12, lineHeight: 16, color: Colors.txtDesc },
})
