import { Component, type ComponentType, lazy, type ReactNode, Suspense } from 'react'
import { Pressable, StyleSheet, View } from 'react-native'
import { Text } from '@/components/Text'
import { Colors } from '@/theme'

export type Loader = () => Promise<{ default: ComponentType<never> }>

/** A screen whose code is fetched when it is first opened. A failure stays inside the screen and can be retried. */
export function lazyScreen(load: Loader): ComponentType<object> {
  const fetchScreen = () => lazy(load as () => Promise<{ default: ComponentType<object> }>)
  let Screen = fetchScreen()
  // biome-ignore lint/correctness/noComponentHookFactories: called once for each route, when the app starts
  return function LazyScreen(props) {
    return (
      <ScreenBoundary
        onRetry={() => {
          // A failed load is remembered by the old one.
          Screen = fetchScreen()
        }}
      >
        {() => (
          <Suspense fallback={<View style={styles.page} />}>
            <Screen {...props} />
          </Suspense>
        )}
      </ScreenBoundary>
    )
  }
}

interface BoundaryProps {
  children: () => ReactNode
  onRetry(): void
}

class ScreenBoundary extends Component<BoundaryProps, { failed: boolean }> {
  override state = { failed: false }

  static getDerivedStateFromError() {
    return { failed: true }
  }

  retry = () => {
    this.props.onRetry()
    this.setState({ failed: false })
  }

  override render() {
    if (!this.state.failed) return this.props.children()
    return (
      <View style={[styles.page, styles.failure]}>
        <Text style={styles.message}>页面打开失败，请检查网络后重试</Text>
        <Pressable accessibilityRole="button" style={styles.retry} onPress={this.retry}>
          <Text style={styles.retryText}>重试</Text>
        </Pressable>
      </View>
    )
  }
}

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: Colors.bgLight },
  failure: { alignItems: 'center', justifyContent: 'center', gap: 20 },
  message: { fontSize: 14, color: Colors.txtDesc },
  retry: { paddingHorizontal: 28, paddingVertical: 10, borderRadius: 20, backgroundColor: Colors.blue },
  retryText: { fontSize: 14, color: Colors.white },
})
