import type { ReactNode } from 'react'
import { Image, type ImageSourcePropType, StyleSheet, View } from 'react-native'
import { useSafeAreaInsets } from 'react-native-safe-area-context'
import { MyRefreshControl } from '@/components/pull-refresh/MyRefreshControl'
import { MyScrollView } from '@/components/pull-refresh/MyScrollView'
import { Dimension } from '@/theme'

interface Props {
  /** Lies across the top and scrolls with the content. */
  background: ImageSourcePropType
  refreshing: boolean
  onRefresh: () => void
  children?: ReactNode
}

/** The frame of a home: its content begins below the status bar and can be pulled down. */
export function HomePage({ background, refreshing, onRefresh, children }: Props) {
  const { top } = useSafeAreaInsets()
  return (
    <MyScrollView
      showsVerticalScrollIndicator={false}
      refreshControl={<MyRefreshControl isFullScreenPullRefresh refreshing={refreshing} onRefresh={onRefresh} />}
    >
      <Image source={background} style={styles.background} />
      <View style={{ paddingTop: top + 8, paddingBottom: 16 }}>{children}</View>
    </MyScrollView>
  )
}

const styles = StyleSheet.create({
  background: {
    position: 'absolute',
    top: 0,
    width: Dimension.deviceW,
    height: (Dimension.deviceW * 400) / 375,
  },
})
