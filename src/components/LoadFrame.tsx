import type { ReactNode } from 'react'
import { type StyleProp, StyleSheet, TouchableOpacity, View, type ViewStyle } from 'react-native'
import Animated from 'react-native-reanimated'
import type { RequestState } from '@/services/useRequest'
import { Colors } from '@/theme'
import { Text } from './Text'

interface Props {
  /** Of what the content shows. */
  request: Pick<RequestState<unknown>, 'data' | 'loading' | 'error'>
  onRetry: () => void
  style?: StyleProp<ViewStyle>
  children?: ReactNode
}

/** Until its data has come, the content breathes; after a failure it steps back behind the offer to try again. */
export function LoadFrame({ request: { data, loading, error }, onRetry, style, children }: Props) {
  const failed = !data && !loading && error !== undefined
  const waits = !data && !failed
  return (
    <View style={style} aria-busy={waits}>
      <Animated.View style={[failed && styles.faint, waits && breathing]}>{children}</Animated.View>
      {failed && (
        <View style={styles.cover}>
          <TouchableOpacity role="button" onPress={onRetry} style={styles.retry}>
            <Text style={styles.retryText}>加载失败，点击重试</Text>
          </TouchableOpacity>
        </View>
      )}
    </View>
  )
}

const styles = StyleSheet.create({
  faint: { opacity: 0.4 },
  cover: { ...StyleSheet.absoluteFill, alignItems: 'center', justifyContent: 'center', pointerEvents: 'box-none' },
  retry: {
    paddingHorizontal: 16,
    paddingVertical: 8,
    borderRadius: 17,
    backgroundColor: Colors.white,
    boxShadow: '0 2px 12px rgba(12, 62, 128, 0.18)',
  },
  retryText: { fontSize: 12, lineHeight: 18, color: Colors.blue },
})

// Not in the toolkit's own style sheet: in a browser that drops animations.
const breathing = {
  animationName: { from: { opacity: 1 }, to: { opacity: 0.45 } },
  animationDuration: '700ms',
  animationIterationCount: 'infinite',
  animationDirection: 'alternate',
  animationTimingFunction: 'ease-in-out',
} as const
