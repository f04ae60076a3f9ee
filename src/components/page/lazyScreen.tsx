import { type ComponentType, useEffect, useState } from 'react'
import { Pressable, StyleSheet, View } from 'react-native'
import { Text } from '@/components/text/Text'
import { Colors } from '@/theme'
import { Boundary } from './Boundary'
import { Waiting } from './Waiting'

export type Loader = () => Promise<{ default: ComponentType<never> }>

/** A screen whose code is fetched when it is first opened. A failure stays inside the screen and can be retried. */
export function lazyScreen(load: Loader): ComponentType<object> {
  let Screen: ComponentType<object> | undefined
  // Not by `lazy`: React shows what it waited for at most every 300 ms, and a start opens several screens in a row.
  // biome-ignore lint/correctness/noComponentHookFactories: called once for each route, when the app starts
  function FetchedScreen(props: object) {
    const [outcome, setOutcome] = useState<{ error?: unknown }>({})
    useEffect(() => {
      if (Screen) return
      const fetchScreen = async () => {
        Screen = (await (load as () => Promise<{ default: ComponentType<object> }>)()).default
      }
      fetchScreen().then(
        () => setOutcome({}),
        (error) => setOutcome({ error }),
      )
    }, [])
    if (outcome.error) throw outcome.error
    return Screen ? <Screen {...props} /> : <Waiting />
  }

  return (props) => (
    <Boundary renderFailure={(retry) => <Failure retry={retry} />}>
      <FetchedScreen {...props} />
    </Boundary>
  )
}

const Failure = ({ retry }: { retry: () => void }) => (
  <View style={[styles.page, styles.failure]}>
    <Text style={styles.message}>页面打开失败，请检查网络后重试</Text>
    <Pressable accessibilityRole="button" style={styles.retry} onPress={retry}>
      <Text style={styles.retryText}>重试</Text>
    </Pressable>
  </View>
)

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: Colors.bgLight },
  failure: { alignItems: 'center', justifyContent: 'center', gap: 20 },
  message: { fontSize: 14, color: Colors.txtDesc },
  retry: { paddingHorizontal: 28, paddingVertical: 10, borderRadius: 20, backgroundColor: Colors.blue },
  retryText: { fontSize: 14, color: Colors.white },
})
