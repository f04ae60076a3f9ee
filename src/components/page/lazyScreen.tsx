import { type ComponentType, useEffect, useState } from 'react'
import { Pressable, StyleSheet, View } from 'react-native'
import { Text } from '@/components/text/Text'
import { Colors } from '@/theme'
import { Boundary } from './Boundary'
import { Waiting } from './Waiting'

export type Loader = () => Promise<{ default: ComponentType<never> }>

/** A screen whose code is fetched when it is first opened. */
export const lazyScreen = (load: Loader) => lazyPart(load as () => Promise<{ default: ComponentType<object> }>)

/** Something whose code is fetched when it is first shown. A failure stays inside it and can be retried. */
export function lazyPart<Props extends object>(load: () => Promise<{ default: ComponentType<Props> }>) {
  let Part: ComponentType<Props> | undefined
  // Not by `lazy`: React shows what it waited for at most every 300 ms, and a start opens several screens in a row.
  // biome-ignore lint/correctness/noComponentHookFactories: called once for each of them, when its module loads
  function FetchedPart(props: Props) {
    const [outcome, setOutcome] = useState<{ error?: unknown }>({})
    useEffect(() => {
      if (Part) return
      const fetchPart = async () => {
        Part = (await load()).default
      }
      fetchPart().then(
        () => setOutcome({}),
        (error) => setOutcome({ error }),
      )
    }, [])
    if (outcome.error) throw outcome.error
    return Part ? <Part {...props} /> : <Waiting />
  }

  return (props: Props) => (
    <Boundary renderFailure={(retry) => <Failure retry={retry} />}>
      <FetchedPart {...props} />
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
