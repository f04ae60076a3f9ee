import { LinearGradient } from 'expo-linear-gradient'
import type { ReactNode } from 'react'
import { Image, type ImageSourcePropType, StyleSheet, View } from 'react-native'
import { useSafeAreaInsets } from 'react-native-safe-area-context'
import { useClearHeader } from '@/components/page/useClearHeader'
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
  const { scrolled, watch } = useClearHeader()
  return (
    <>
      <MyScrollView
        showsVerticalScrollIndicator={false}
        onScroll={watch}
        refreshControl={
          <MyRefreshControl isFullScreenPullRefresh refreshing={refreshing} failed={failed} onRefresh={onRefresh} />
        }
      >
        <HomeTop {...top} />
      </MyScrollView>
      {scrolled && <UnderClock {...top} />}
    </>
  )
}

/** By itself it heads a home that goes on as a list. */
export function HomeTop({ children, ...picture }: HomeTopProps) {
  const { top } = useSafeAreaInsets()
  return (
    <>
      <Background {...picture} />
      <View style={{ paddingTop: top + 8, paddingBottom: 16 }}>{children}</View>
    </>
  )
}

/** What the white clock stands on stays in its place when a home scrolls away. */
export function UnderClock({ background, backgroundHeight }: HomeTopProps) {
  const { top } = useSafeAreaInsets()
  return (
    <View style={[styles.underClock, { height: top }]}>
      <Background background={background} backgroundHeight={backgroundHeight} />
    </View>
  )
}

function Background({ background, backgroundHeight = 400 }: HomeTopProps) {
  const place = [styles.background, { height: (Dimension.deviceW * backgroundHeight) / 375 }]
  return (
    <>
      {/* White text stands on it before the picture is there. */}
      <LinearGradient colors={['#0860D6', '#0860D600']} locations={[0.3, 0.65]} style={place} />
      <Image source={background} resizeMode="stretch" style={place} />
    </>
  )
}

const styles = StyleSheet.create({
  underClock: { position: 'absolute', top: 0, left: 0, right: 0, overflow: 'hidden', pointerEvents: 'none' },
  background: {
    position: 'absolute',
    top: 0,
    // Wider than the device is held upright when a browser lies on its side.
    width: '100%',
  },
})
