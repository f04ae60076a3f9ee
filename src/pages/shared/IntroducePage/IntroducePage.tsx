import { useEffect, useRef, useState } from 'react'
import { Image, type NativeScrollEvent, Pressable, type ScrollViewInstance, StyleSheet, View } from 'react-native'
import { useSharedValue } from 'react-native-reanimated'
import { useSafeAreaInsets } from 'react-native-safe-area-context'
import close from '@/assets/img/media/close.png'
import { Button } from '@/components/basic/Button'
import { Sideways } from '@/components/basic/Sideways'
import { PageContainer } from '@/components/page/PageContainer'
import { environments } from '@/config/environment'
import { useGoBack } from '@/hooks/useGoBack'
import { Colors, Dimension } from '@/theme'
import { events } from '@/utils/events'
import { useWorkspace } from '@/workspace/useWorkspace'
import { PageDots } from './PageDots'

const keys = ['1', '2', '3', '4', '5', '6', '7', '8']
const LAST = keys.length - 1

/** The leftmost page in view. One that has come to rest may lie a fraction of a point before its place. */
const pageAt = (position: number) => Math.min(LAST, Math.max(0, Math.floor(position + 0.01)))

/** What the app can do, page by page. Whoever opened it hears when it closes. */
export default function IntroducePage() {
  const { staticHost } = environments[useWorkspace().id]
  const leave = useGoBack()
  const { top, bottom } = useSafeAreaInsets()
  const pager = useRef<ScrollViewInstance>(null)
  const position = useSharedValue(0)
  const [page, setPage] = useState(0)

  useEffect(() => () => events.emit('onCloseIntroducePage'), [])

  const follow = ({ contentOffset }: NativeScrollEvent) => {
    // Not read back from `position`: on phones that holds the new value a moment later.
    const at = contentOffset.x / Dimension.deviceW
    position.value = at
    setPage(pageAt(at))
  }
  /** From where the pager is by now, which may not be drawn yet. */
  const turn = (pages: number) =>
    pager.current?.scrollTo({ x: (pageAt(position.value) + pages) * Dimension.deviceW, animated: true })

  return (
    <PageContainer headerShown={false} backgroundColor={Colors.blue}>
      <Sideways
        ref={pager}
        pagingEnabled
        // Each event counts: without the last one, a tap right after it would turn to the page that is already there.
        scrollEventThrottle={1}
        onScroll={({ nativeEvent }) => follow(nativeEvent)}
      >
        {keys.map((key) => (
          <Image
            key={key}
            aria-label={`功能介绍${key}`}
            source={{ uri: `${staticHost}/lib/tavio-app/img/introduce_${key}_2023_7.png` }}
            style={styles.slide}
          />
        ))}
      </Sideways>
      <Pressable role="button" aria-label="关闭" style={[styles.close, { top: top + 12 }]} onPress={leave}>
        <Image source={close} fadeDuration={0} style={styles.cross} />
      </Pressable>
      <View style={[styles.foot, { bottom: bottom + 40 }]}>
        <PageDots count={keys.length} position={position} />
        <View style={styles.buttons}>
          {page > 0 && page < LAST ? (
            <Button
              bgColor={Colors.transparent}
              size="base"
              style={styles.button}
              textStyle={styles.previousText}
              onPress={() => turn(-1)}
            >
              上一步
            </Button>
          ) : null}
          <Button
            size="base"
            style={styles.button}
            textStyle={styles.nextText}
            onPress={page < LAST ? () => turn(1) : leave}
          >
            {page < LAST ? '下一步' : '知道了'}
          </Button>
        </View>
      </View>
    </PageContainer>
  )
}

const styles = StyleSheet.create({
  slide: { width: Dimension.deviceW, height: '100%' },
  close: {
    position: 'absolute',
    right: 16,
    width: 32,
    height: 32,
    borderRadius: 16,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: 'rgba(0, 0, 0, 0.2)',
  },
  cross: { width: 18, height: 18 },
  foot: { position: 'absolute', left: 24, right: 24, gap: 24, pointerEvents: 'box-none' },
  buttons: { flexDirection: 'row', justifyContent: 'center', gap: 16 },
  button: { width: 140, borderRadius: 20, borderColor: Colors.white },
  previousText: { color: Colors.white },
  nextText: { color: Colors.blue, fontWeight: 'bold' },
})
