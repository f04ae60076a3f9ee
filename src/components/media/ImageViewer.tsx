import { Image, Pressable, StyleSheet, View } from 'react-native'
import { useNavigate } from '@/hooks/useNavigate'
import { Colors } from '@/theme/index'

/** Small pictures, given by their addresses; a press shows them over the whole screen. */
export function ImageViewer({ images }: { images: readonly string[] }) {
  const navigate = useNavigate()
  const preview = (current: number) =>
    navigate('ImagePreviewPage', {
      current,
      images: images.map((uri) => ({ uri })),
      deletable: false,
      selectable: false,
    })
  return (
    <View style={styles.pictures}>
      {images.map((uri, index) => (
        <Pressable
          // biome-ignore lint/suspicious/noArrayIndexKey: a picture may come twice
          key={index}
          role="button"
          aria-label={`图片${index + 1}`}
          style={styles.area}
          onPress={() => preview(index)}
        >
          <Image source={{ uri }} style={styles.picture} />
        </Pressable>
      ))}
    </View>
  )
}

const styles = StyleSheet.create({
  pictures: { flexDirection: 'row', flexWrap: 'wrap' },
  area: { marginRight: 8, marginBottom: 8 },
  // Shows where a picture is that loads or cannot be loaded.
  picture: { width: 50, height: 50, backgroundColor: Colors.bgLight },
})
