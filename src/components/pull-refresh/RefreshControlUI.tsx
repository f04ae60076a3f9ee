import { StyleSheet, View } from 'react-native'
import Animated, { type SharedValue, useAnimatedStyle } from 'react-native-reanimated'
import { useSafeAreaInsets } from 'react-native-safe-area-context'
import finished from '@/assets/img/common/loading3.png'
import { LOADING_ICON_SIZE, LoadingIcon } from '@/components/page/LoadingIcon'
import { EllipseCap } from './EllipseCap'
import type { RefreshControlSettings } from './MyRefreshControl'
import { PullRefreshState } from './pullState'

interface RefreshControlUIProps extends Pick<RefreshControlSettings, 'isFullScreenPullRefresh' | 'theme'> {
  pullState: SharedValue<PullRefreshState>
  loadingOffset: SharedValue<number>
  max: number
  min: number
}

/** What slides down above the content while it is pulled. */
export function RefreshControlUI({
  pullState,
  loadingOffset,
  isFullScreenPullRefresh,
  theme,
  max,
  min,
}: RefreshControlUIProps) {
  const position = useAnimatedStyle(() => ({
    top: loadingOffset.value - max,
    opacity: loadingOffset.value > 0 ? 1 : 0,
  }))
  return (
    <Animated.View pointerEvents="none" style={[styles.box, { height: max }, position]}>
      {isFullScreenPullRefresh ? (
        <FullScreenIndicator pullState={pullState} max={max} />
      ) : (
        <View style={[styles.area, { paddingTop: max - min }]}>
          <LoadingIcon type="lottie" theme={theme} />
        </View>
      )}
    </Animated.View>
  )
}

function FullScreenIndicator({ pullState, max }: Pick<RefreshControlUIProps, 'pullState' | 'max'>) {
  const { top: inset } = useSafeAreaInsets()
  const running = useAnimatedStyle(() => ({ opacity: pullState.value <= PullRefreshState.LOADING ? 1 : 0 }))
  const ended = useAnimatedStyle(() => ({ opacity: pullState.value > PullRefreshState.LOADING ? 1 : 0 }))
  const top = (max + inset - LOADING_ICON_SIZE) / 2
  return (
    <>
      <View style={[styles.area, styles.white]}>
        <LoadingIcon theme="tint" style={[{ top }, running]} />
        <LoadingIcon source={finished} style={[{ top }, ended]} />
      </View>
      <EllipseCap fill="#fff" />
    </>
  )
}

const styles = StyleSheet.create({
  box: { position: 'absolute', left: 0, right: 0, zIndex: 999 },
  area: { flex: 1, alignItems: 'center', justifyContent: 'center', zIndex: 1 },
  white: { backgroundColor: '#fff' },
})
