import { useId, useState } from 'react'
import { ActivityIndicator, Image, StyleSheet, View } from 'react-native'
import { GestureViewer, useGestureViewerState } from 'react-native-gesture-image-viewer'
import { Text } from '@/components/text/Text'
import { useClientLayout } from '@/hooks/useClientLayout'
import { isAppPicture, pictureSize } from '@/platform/pictureSize'
import { Colors } from '@/theme/index'
import type { PictureSource } from './images'

interface Props {
  /** Stands for this viewer in `useShownPicture`. */
  id: string
  pictures: PictureSource[]
  first: number
  /** A picture has been loaded, or cannot be. */
  onLoadEnd?: () => void
}

/** Pictures to swipe through, and to enlarge with two fingers or a double tap. When one goes, the next takes its place. */
export function PictureViewer({ id, pictures, first, onLoadEnd }: Props) {
  const [{ width, height }, onLayout] = useClientLayout()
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

/** The id for a viewer, and the index of the picture that it shows. */
export function useShownPicture(first: number, count: number) {
  const id = useId()
  const { currentIndex, totalCount } = useGestureViewerState(id)
  return [id, Math.min(totalCount ? currentIndex : first, count - 1)] as const
}

type OnSize = (size: { width: number; height: number }) => void

/** For a picture that is shown already: browsers do not tell the size with the news that it has been loaded. */
function measure(source: PictureSource, onSize: OnSize) {
  if (isAppPicture(source)) onSize(pictureSize(source))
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
        onLoad={() => {
          setState('shown')
          measure(source, onSize)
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
