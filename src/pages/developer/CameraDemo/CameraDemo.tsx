import { useEffect, useState } from 'react'
import { Image, Pressable, StyleSheet, View } from 'react-native'
import { ImagesPicker, type MediaReceivedCallback } from '@/components/media/ImagesPicker'
import { Text } from '@/components/text/Text'
import { useBackDataCallback } from '@/hooks/useBackDataCallback'
import { useNavigate } from '@/hooks/useNavigate'
import { splash } from '@/platform/splash'
import { Colors, Dimension } from '@/theme'
import { ImageResize } from '@/utils/ImageResize'

const MOST = 9
const LONGEST_SIDE = 960

/** Takes up to nine pictures, makes them small and shows them. */
export default function CameraDemo() {
  const navigate = useNavigate()
  const [images, setImages] = useState<string[]>([])
  const actionCode = useBackDataCallback((_resultCode, data) => console.log('back data effect', data))
  const rest = Math.max(0, MOST - images.length)

  useEffect(() => splash.hide(), [])
  useEffect(() => console.log('images', images, 'max', rest), [images, rest])

  const receive: MediaReceivedCallback = (media) => {
    console.log('[CameraDemo]onMediaReceived', media)
    for (const uri of [media].flat())
      shrink(uri).then((small) => small && setImages((shown) => [...shown, small]), console.error)
  }

  return (
    <View>
      <ImagesPicker buttonNode={<UploadButton />} onMediaReceived={receive} maxSelectionNum={rest} />
      <View style={styles.strip}>
        {images.map((image) => (
          <Pressable
            key={image}
            role="button"
            aria-label="查看图片"
            onPress={() => navigate('ImagePreviewPage', { current: 0, images: [image], actionCode })}
          >
            <Image source={{ uri: image }} style={styles.thumbnail} />
          </Pressable>
        ))}
      </View>
    </View>
  )
}

async function shrink(uri: string): Promise<string | undefined> {
  const small = await ImageResize(uri, LONGEST_SIDE)
  if (!small) {
    console.log('Compress image throw error ', uri)
    return
  }
  console.log('compressedImage', small)
  console.log('size', `${small.size / 1024}kb`)
  return small.uri
}

const UploadButton = () => (
  <View style={styles.button}>
    <Text style={styles.label}>立即上传</Text>
  </View>
)

const styles = StyleSheet.create({
  button: {
    width: Dimension.deviceW,
    height: 50,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: Colors.primary,
  },
  label: { color: Colors.txtWhite },
  strip: { flexDirection: 'row', flexWrap: 'wrap' },
  thumbnail: { width: 60, height: 60 },
})
