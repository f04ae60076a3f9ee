import { Image, type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native'
import failure from '@/assets/img/empty/failed.png'
import { retryAll, useRetry } from '@/hooks/useRetry'
import type { RequestState } from '@/services/useRequest'
import { Empty } from './Empty'
import { LoadingIcon } from './LoadingIcon'
import { RetryButton } from './RetryButton'

interface Props {
  /** Has brought nothing to show yet. */
  request?: Pick<RequestState<unknown>, 'loading' | 'error'> & { data?: unknown }
  /** For what is no single request. */
  failed?: boolean
  onRetry: () => void
  style?: StyleProp<ViewStyle>
}

/** Stands in place of a page or a list that is on its way, that could not be loaded, or of which there is nothing. */
export function LoadState({ request, failed, onRetry, style }: Props) {
  const { data, loading, error } = request ?? {}
  const hasFailed = failed ?? (!loading && error !== undefined)
  useRetry(hasFailed, onRetry)
  if (!hasFailed && !loading && data !== undefined) return <Empty style={style} />
  return (
    <View style={[styles.place, style]}>
      {hasFailed ? (
        <>
          <Image source={failure} fadeDuration={0} style={styles.picture} />
          <RetryButton onPress={retryAll} />
        </>
      ) : (
        <LoadingIcon type="lottie" size="large" theme="tint" />
      )}
    </View>
  )
}

const styles = StyleSheet.create({
  // Not `flex`: on a phone that would leave nothing of a given height.
  place: { flexGrow: 1, flexShrink: 1, alignItems: 'center', justifyContent: 'center' },
  picture: { width: 160, height: 160, marginBottom: 16 },
})
