import { useState } from 'react'
import { StyleSheet, View } from 'react-native'
import Animated, {
  type SharedValue,
  useAnimatedReaction,
  useAnimatedStyle,
  useDerivedValue,
} from 'react-native-reanimated'
import { useSafeAreaInsets } from 'react-native-safe-area-context'
import { scheduleOnRN } from 'react-native-worklets'
import finished from '@/assets/img/common/loading3.png'
import { LOADING_ICON_SIZE, LoadingIcon } from '@/components/page/LoadingIcon'
import { Colors } from '@/theme'
import { EllipseCap } from './EllipseCap'
import type { RefreshControlSettings } from './MyRefreshControl'
import { PullRefreshState } from './pullState'

interface RefreshControlUIProps
  extends Pick<RefreshControlSettings, 'isFullScreenPullRefresh' | 'progressViewOffset' | 'theme'> {
  pullState: SharedValue<PullRefreshState>
  hasFailed: SharedValue<boolean>
  loadingOffset: SharedValue<number>
  max: number
  min: number
}

/** What slides down above the content while it is pulled. */
export function RefreshControlUI({
  pullState,
  hasFailed,
  loadingOffset,
  isFullScreenPullRefresh,
  progressViewOffset = 0,
  theme,
  max,
  min,
}: RefreshControlUIProps) {
  const position = useAnimatedStyle(() => ({
    top: progressViewOffset + loadingOffset.value - max,
    opacity: loadingOffset.value > 0 ? 1 : 0,
  }))
  // At rest nothing turns out of sight.
  const [pulled, setPulled] = useState(false)
  useAnimatedReaction(
    () => loadingOffset.value > 0,
    (now, before) => {
      if (now !== (before ?? false)) scheduleOnRN(setPulled, now)
    },
  )
  return (
    <Animated.View pointerEvents="none" style={[styles.box, { height: max }, position]}>
      {pulled && isFullScreenPullRefresh && (
        <FullScreenIndicator pullState={pullState} hasFailed={hasFailed} max={max} />
      )}
      {pulled && !isFullScreenPullRefresh && (
        <View style={[styles.area, { paddingTop: max - min }]}>
          <LoadingIcon type="lottie" theme={theme} />
        </View>
      )}
    </Animated.View>
  )
}

type IndicatorProps = Pick<RefreshControlUIProps, 'pullState' | 'hasFailed' | 'max'>

function FullScreenIndicator({ pullState, hasFailed, max }: IndicatorProps) {
  const { top: inset } = useSafeAreaInsets()
  const succeeded = useDerivedValue(() => pullState.value > PullRefreshState.LOADING && !hasFailed.value)
  const running = useAnimatedStyle(() => ({ opacity: succeeded.value ? 0 : 1 }))
  const ended = useAnimatedStyle(() => ({ opacity: succeeded.value ? 1 : 0 }))
  const top = (max + inset - LOADING_ICON_SIZE) / 2
  return (
    <>
      <View style={[styles.area, styles.white]}>
        <LoadingIcon theme="tint" style={[{ top }, running]} />
        <LoadingIcon source={finished} style={[{ top }, ended]} />
      </View>
      <EllipseCap fill={Colors.white} />
    </>
  )
}

const styles = StyleSheet.create({
  box: { position: 'absolute', left: 0, right: 0, zIndex: 999 },
  area: { flex: 1, alignItems: 'center', justifyContent: 'center', zIndex: 1 },
  white: { backgroundColor: Colors.white },
})
