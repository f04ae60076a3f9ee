import type { ReactNode } from 'react'
import { ScrollView, type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native'
import Animated from 'react-native-reanimated'
import { SafeAreaView } from 'react-native-safe-area-context'
import { Button } from '@/components/basic/Button'
import { CloseButton } from '@/components/dialog/modal/CloseButton'
import { rise } from '@/components/dialog/modal/rise'
import { LoadFrame } from '@/components/page/LoadFrame'
import { RetryButton } from '@/components/page/RetryButton'
import { Text } from '@/components/text/Text'
import { useLang } from '@/hooks/useLang'
import type { RequestState } from '@/services/useRequest'
import { Colors, Dimension } from '@/theme/index'

interface Props {
  /** What the prices are about, under the title. */
  note?: string
  onClose: () => void
  style?: StyleProp<ViewStyle>
  /** Chooses the time for which the prices are shown. */
  time: ReactNode
  /** Of the prices. */
  request: RequestState<unknown>
  onRetry: () => void
  children: ReactNode
}

/** Lies at the lower edge of the window that its owner opens, with a title, a cross and a button to close it. */
export function PriceSheet({ note, onClose, style, time, request, onRetry, children }: Props) {
  const texts = useLang()
  const failed = !request.data && !request.loading && request.error !== undefined
  return (
    <Animated.View entering={rise} style={[styles.sheet, style]}>
      <CloseButton size={14} onPress={onClose} />
      <View style={styles.head}>
        <Text role="heading" style={styles.title}>
          {texts['electrovalence/template/title']}
        </Text>
        {note ? <Text style={styles.note}>{note}</Text> : null}
      </View>
      {time}
      <ScrollView style={styles.scroll} contentContainerStyle={styles.prices}>
        {failed ? (
          // Not over the prices: on small phones it would lie below the edge.
          <View style={styles.failure}>
            <RetryButton onPress={onRetry} />
          </View>
        ) : (
          <LoadFrame request={request} onRetry={onRetry}>
            {children}
          </LoadFrame>
        )}
      </ScrollView>
      <Button type="primary" size="base" style={styles.button} onPress={onClose}>
        {texts['electrovalence/template/confirm']}
      </Button>
      <SafeAreaView edges={['bottom']} />
    </Animated.View>
  )
}

const styles = StyleSheet.create({
  sheet: {
    position: 'absolute',
    bottom: 0,
    width: '100%',
    height: Dimension.deviceH - 100,
    borderTopLeftRadius: 12,
    borderTopRightRadius: 12,
    overflow: 'hidden',
  },
  head: { paddingTop: 16, paddingBottom: 12, paddingHorizontal: 50 },
  title: { fontSize: 16, lineHeight: 24, fontWeight: 'bold', color: Colors.txtDark, textAlign: 'center' },
  note: { marginTop: 4, fontSize: 12, lineHeight: 18, color: Colors.txtLight, textAlign: 'center' },
  scroll: { flex: 1 },
  prices: { paddingTop: 12, paddingHorizontal: 16 },
  failure: { height: 160, alignItems: 'center', justifyContent: 'center' },
  button: { width: 200, alignSelf: 'center', marginVertical: 12 },
})
