import type { ReactNode } from 'react'
import { ScrollView, StyleSheet, View } from 'react-native'
import { Boundary } from '@/components/page/Boundary'
import { Empty } from '@/components/page/Empty'
import { LoadState } from '@/components/page/LoadState'
import type { RequestState } from '@/services/useRequest'
import { Colors } from '@/theme'

interface Props {
  request: RequestState<unknown>
  onRetry: () => void
  isEmpty: boolean
  children: ReactNode
}

/** What there is in a period of a project. */
export function PeriodCard({ request: { data, error, loading }, onRetry, isEmpty, children }: Props) {
  return (
    <View style={styles.card}>
      {!data && <LoadState request={{ loading, error }} onRetry={onRetry} />}
      {data && isEmpty && <Empty />}
      {data && !isEmpty && (
        <Boundary subject={data} renderFailure={() => <LoadState failed onRetry={onRetry} />}>
          <ScrollView contentContainerStyle={styles.content} showsVerticalScrollIndicator={false}>
            {children}
          </ScrollView>
        </Boundary>
      )}
    </View>
  )
}

const styles = StyleSheet.create({
  card: { flex: 1, borderRadius: 12, overflow: 'hidden', backgroundColor: Colors.white },
  content: { padding: 16, paddingBottom: 30 },
})
