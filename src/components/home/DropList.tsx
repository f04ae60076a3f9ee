import { Image, type ImageSourcePropType, StyleSheet, TouchableOpacity, View } from 'react-native'
import Animated, { useAnimatedStyle, withTiming } from 'react-native-reanimated'
import arrowUp from '@/assets/img/home/arrow-up.png'
import { Text } from '@/components/text/Text'
import { TextNumberToast } from '@/components/text/TextNumberToast'
import { Colors, Dimension } from '@/theme/index'
import type { UnitValue } from '@/utils/convert'

interface Props {
  options: readonly { label: string; icon: ImageSourcePropType; figure: UnitValue }[]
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
        {options.map(({ label, icon, figure: { value, unit } }) => (
          <View key={label} style={styles.option}>
            <Image source={icon} style={styles.picture} />
            <View>
              <View style={styles.figure}>
                <TextNumberToast style={styles.value}>{value}</TextNumberToast>
                {unit ? <Text style={styles.unit}>{unit}</Text> : null}
              </View>
              <Text style={styles.label}>{label}</Text>
            </View>
          </View>
        ))}
      </View>
    </Animated.View>
  )
}

/** At the foot of the card, while the list is open. */
export const DropListClose = ({ onPress }: { onPress: () => void }) => (
  <TouchableOpacity role="button" aria-label="收起" onPress={onPress} style={styles.close}>
    <Image source={arrowUp} style={styles.closePicture} />
  </TouchableOpacity>
)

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
  figure: { flexDirection: 'row', alignItems: 'baseline' },
  unit: { marginLeft: 2, fontSize: 12, color: Colors.txtLight },
  value: { fontSize: 18, lineHeight: 22, color: Colors.txtDark },
  label: { marginTop: 2, fontSize: 12, lineHeight: 16, color: Colors.txtDesc },
  close: { alignItems: 'center', marginBottom: -8, paddingTop: 12, paddingBottom: 4 },
  closePicture: { width: 16, height: 16 },
})
