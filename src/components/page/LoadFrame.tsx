import type { ReactNode } from 'react'
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native'
import Animated from 'react-native-reanimated'
import { retryAll, useRetry } from '@/hooks/useRetry'
import type { RequestState } from '@/services/useRequest'
import { Boundary } from './Boundary'
import { RetryButton } from './RetryButton'

interface Props {
  /** Of what the content shows. */
  request: Pick<RequestState<unknown>, 'loading' | 'error'> & { data?: unknown }
  onRetry: () => void
  style?: StyleProp<ViewStyle>
  children?: ReactNode
}

/** Until its data has come, the content breathes; after a failure it steps back behind the offer to try again. */
export function LoadFrame({ request: { data, loading, error }, onRetry, style, children }: Props) {
  const failed = !data && !loading && error !== undefined
  const waits = !data && loading
  useRetry(failed, onRetry)
  return (
    <View style={style} aria-busy={waits}>
      <Animated.View style={[failed && styles.faint, waits && breathing]}>
        <Boundary subject={data} renderFailure={() => <Unreadable onRetry={onRetry} />}>
          {children}
        </Boundary>
      </Animated.View>
      {failed && (
        <View style={styles.cover}>
          <RetryButton onPress={retryAll} />
        </View>
      )}
    </View>
  )
}

/** The platform has answered something that cannot be shown. */
const Unreadable = ({ onRetry }: { onRetry: () => void }) => (
  <View style={styles.unreadable}>
    <RetryButton onPress={onRetry} />
  </View>
)

const styles = StyleSheet.create({
  faint: { opacity: 0.3 },
  unreadable: { minHeight: 120, alignItems: 'center', justifyContent: 'center' },
  cover: { ...StyleSheet.absoluteFill, alignItems: 'center', justifyContent: 'center', pointerEvents: 'box-none' },
})

// Not in the toolkit's own style sheet: in a browser that drops animations.
const breathing = {
  animationName: { from: { opacity: 1 }, to: { opacity: 0.45 } },
  animationDuration: '700ms',
  animationIterationCount: 'infinite',
  animationDirection: 'alternate',
  animationTimingFunction: 'ease-in-out',
} as const
