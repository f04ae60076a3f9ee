import type { ReactNode } from 'react'
import { StyleSheet, View } from 'react-native'
import { MyRefreshControl } from '@/components/pull-refresh/MyRefreshControl'
import { MyScrollView } from '@/components/pull-refresh/MyScrollView'
import { usePull } from '@/hooks/usePull'

interface Props {
  /** Resolves when all has been asked for anew, with `false` if in vain. */
  load: () => Promise<unknown>
  children: ReactNode
}

/** The cards below the tabs. */
export const TabPage = ({ load, children }: Props) => (
  <View style={styles.page}>
    <MyScrollView
      showsVerticalScrollIndicator={false}
      refreshControl={<MyRefreshControl {...usePull(load)} />}
      contentContainerStyle={styles.content}
    >
      {children}
    </MyScrollView>
  </View>
)

const styles = StyleSheet.create({
  // Cards scroll to the edges of the screen, past the margin of the tabs.
  page: { flex: 1, margin: -16 },
  content: { padding: 16 },
})
