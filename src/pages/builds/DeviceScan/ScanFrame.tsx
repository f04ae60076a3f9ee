import { Image, Pressable, StyleSheet, View } from 'react-native'
import Animated from 'react-native-reanimated'
import scanLine from '@/assets/img/device-entry/scan-line.png'
import torchOff from '@/assets/img/device-entry/torch-off.png'
import torchOn from '@/assets/img/device-entry/torch-on.png'
import { Text } from '@/components/text/Text'
import { Colors, Dimension } from '@/theme'

interface Props {
  torch: boolean
  onToggleTorch: () => void
}

const HEIGHT = Dimension.deviceH - 246
const LINE_HEIGHT = 46

/** Lies over the camera: a line that sweeps past, and the switch of the light. */
export const ScanFrame = ({ torch, onToggleTorch }: Props) => (
  <>
    <View style={styles.frame}>
      <Animated.View style={sweeping}>
        <Image source={scanLine} fadeDuration={0} style={styles.line} />
      </Animated.View>
    </View>
    <Pressable role="switch" aria-checked={torch} aria-label="手电筒" style={styles.torch} onPress={onToggleTorch}>
      <Image source={torch ? torchOn : torchOff} fadeDuration={0} />
      <Text style={styles.text}>{torch ? '轻触关闭' : '轻触点亮'}</Text>
    </Pressable>
  </>
)

// Not in the toolkit's own style sheet: in a browser that drops animations.
const sweeping = {
  animationName: {
    from: { transform: [{ translateY: 0 }] },
    to: { transform: [{ translateY: HEIGHT - LINE_HEIGHT }] },
  },
  animationDuration: '2000ms',
  animationIterationCount: 'infinite',
  animationTimingFunction: 'linear',
} as const

const styles = StyleSheet.create({
  frame: { height: HEIGHT, marginTop: 100, overflow: 'hidden', pointerEvents: 'none' },
  line: { width: '100%', height: LINE_HEIGHT, resizeMode: 'stretch' },
  torch: { alignSelf: 'center', alignItems: 'center', marginTop: 30 },
  text: { marginTop: 6, fontSize: 12, lineHeight: 18, color: Colors.white },
})
