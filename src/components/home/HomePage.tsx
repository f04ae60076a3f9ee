import { LinearGradient } from 'expo-linear-gradient'
import type { ReactNode } from 'react'
import { Image, type ImageSourcePropType, StyleSheet, View } from 'react-native'
import { useSafeAreaInsets } from 'react-native-safe-area-context'
import { MyRefreshControl } from '@/components/pull-refresh/MyRefreshControl'
import { MyScrollView } from '@/components/pull-refresh/MyScrollView'
import { Dimension } from '@/theme/index'

interface HomeTopProps {
  /** Lies across the top and scrolls with the content. */
  background: ImageSourcePropType
  /** Of the background, on a screen 375 wide. */
  backgroundHeight?: number
  children?: ReactNode
}

interface Props extends HomeTopProps {
  refreshing: boolean
  failed: boolean
  onRefresh: () => void
}

/** The frame of a home: its content begins below the status bar and can be pulled down. */
export function HomePage({ refreshing, failed, onRefresh, ...top }: Props) {
  return (
    <MyScrollView
      showsVerticalScrollIndicator={false}
      refreshControl={
        <MyRefreshControl isFullScreenPullRefresh refreshing={refreshing} failed={failed} onRefresh={onRefresh} />
      }
    >
      <HomeTop {...top} />
    </MyScrollView>
  )
}

/** By itself it heads a home that goes on as a list. */
export function HomeTop({ background, backgroundHeight = 400, children }: HomeTopProps) {
  const { top } = useSafeAreaInsets()
  const place = [styles.background, { height: (Dimension.deviceW * backgroundHeight) / 375 }]
  return (
    <>
      {/* White text stands on it before the picture is there. */}
      <LinearGradient colors={['#0860D6', '#0860D600']} locations={[0.3, 0.65]} style={place} />
      <Image source={background} resizeMode="stretch" style={place} />
      <View style={{ paddingTop: top + 8, paddingBottom: 16 }}>{children}</View>
    </>
  )
}

const styles = StyleSheet.create({
  background: {
    position: 'absolute',
    top: 0,
    // Wider than the device is held upright when a browser lies on its side.
    width: '100%',
  },
})
