import { Image, type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native'
import failure from '@/assets/img/empty/failed.png'
import { retryAll, useRetry } from '@/hooks/useRetry'
import type { RequestState } from '@/services/useRequest'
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

/** An answer without data is a failure, too: nothing else is on its way. */
const hasFailed = ({ data, loading, error }: NonNullable<Props['request']>) => !loading && (data ?? error) !== undefined

/** Stands in place of a page or a list that is on its way, or that could not be loaded. */
export function LoadState({ request, failed = request && hasFailed(request), onRetry, style }: Props) {
  useRetry(failed === true, onRetry)
  return (
    <View style={[styles.place, style]}>
      {failed ? (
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
