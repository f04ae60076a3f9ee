import { useEffect, useId, useState } from 'react'
import { ActivityIndicator, Image, type ImageLoadEvent, StyleSheet, View } from 'react-native'
import { GestureViewer, useGestureViewerState } from 'react-native-gesture-image-viewer'
import { Text } from '@/components/text/Text'
import { useClientLayout } from '@/hooks/useClientLayout'
import { useEvent } from '@/hooks/useEvent'
import { isAppPicture, pictureSize } from '@/platform/pictureSize'
import { Colors } from '@/theme/index'
import type { PictureSource } from './images'
import type { PictureViewerProps } from './PictureViewer'

/** Pictures to swipe through, and to enlarge with two fingers or a double tap. When one goes, the next takes its place. */
export default function PictureGallery({ pictures, first, onShow, onLoadEnd }: PictureViewerProps) {
  const id = useId()
  const [{ width, height }, onLayout] = useClientLayout()
  const { currentIndex, totalCount } = useGestureViewerState(id)
  const tell = useEvent((index: number) => onShow?.(index))
  useEffect(() => {
    if (totalCount) tell(currentIndex)
  }, [currentIndex, totalCount, tell])
  return (
    <View style={styles.area} onLayout={onLayout}>
      {width > 0 ? (
        <GestureViewer
          id={id}
          data={pictures}
          initialIndex={first}
          width={width}
          height={height}
          pageSpacing={16}
          maxZoomScale={4}
          panInertia
          dismiss={{ enabled: false }}
          renderItem={(picture, _, { setItemDimensions }) => (
            <Picture source={picture} onSize={setItemDimensions} onLoadEnd={onLoadEnd} />
          )}
        />
      ) : null}
    </View>
  )
}

type OnSize = (size: { width: number; height: number }) => void

/**
 * For a picture that is shown already. Phones tell the size with the news that it has been loaded: to ask Android once
 * more would unpack a whole photo.
 */
function measure(source: PictureSource, told: Partial<ImageLoadEvent['nativeEvent']>, onSize: OnSize) {
  if (told.source?.width) onSize(told.source)
  else if (isAppPicture(source)) onSize(pictureSize(source))
  else Image.getSize(source.uri, (width, height) => onSize({ width, height }), console.warn)
}

interface PictureProps {
  source: PictureSource
  onSize: OnSize
  onLoadEnd?: () => void
}

function Picture({ source, onSize, onLoadEnd }: PictureProps) {
  const [state, setState] = useState<'loading' | 'shown' | 'failed'>('loading')
  return (
    <>
      <Image
        source={source}
        resizeMode="contain"
        style={styles.picture}
        onLoad={({ nativeEvent }) => {
          setState('shown')
          measure(source, nativeEvent, onSize)
        }}
        onError={() => setState('failed')}
        onLoadEnd={onLoadEnd}
      />
      {state === 'loading' ? <ActivityIndicator color={Colors.white} style={styles.notice} /> : null}
      {state === 'failed' ? <Text style={[styles.notice, styles.failed]}>图片加载失败</Text> : null}
    </>
  )
}

const styles = StyleSheet.create({
  area: { flex: 1, backgroundColor: Colors.black },
  picture: { width: '100%', height: '100%' },
  notice: { position: 'absolute' },
  failed: { fontSize: 14, color: Colors.txtHint },
})
