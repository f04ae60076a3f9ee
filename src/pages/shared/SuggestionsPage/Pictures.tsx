import type { Dispatch, SetStateAction } from 'react'
import { Image, Pressable, StyleSheet, View } from 'react-native'
import addPicture from '@/assets/img/media/icon-add-pic.png'
import removePicture from '@/assets/img/media/remove-picture.png'
import { ImagesPicker, type MediaReceivedCallback } from '@/components/media/ImagesPicker'
import { touchRoom } from '@/theme'
import { ImageResize } from '@/utils/ImageResize'

interface PicturesProps {
  /** Addresses of small copies. */
  pictures: readonly string[]
  onChange: Dispatch<SetStateAction<readonly string[]>>
  /** Counts the choices whose copies are still being made. */
  onPrepare: Dispatch<SetStateAction<number>>
}

const MOST = 5
/** Edge of the box in pixels that a copy has to fit. */
const SIZE = 960

/** The pictures of a feedback, with a tile to add more while there is room. */
export function Pictures({ pictures, onChange, onPrepare }: PicturesProps) {
  const add = async (uri: string) => {
    const copy = await ImageResize(uri, SIZE)
    if (copy) onChange((last) => [...last, copy.uri].slice(0, MOST))
  }
  const receive: MediaReceivedCallback = async (media) => {
    onPrepare((count) => count + 1)
    await Promise.all([media].flat().map(add))
    onPrepare((count) => count - 1)
  }
  return (
    <View style={styles.row}>
      {pictures.map((uri, index) => (
        <View key={uri}>
          <Image source={{ uri }} aria-label={`图片${index + 1}`} style={styles.picture} />
          <Pressable
            role="button"
            aria-label={`移除图片${index + 1}`}
            style={styles.remove}
            onPress={() => onChange((last) => last.filter((other) => other !== uri))}
          >
            <Image source={removePicture} fadeDuration={0} style={styles.cross} />
          </Pressable>
        </View>
      ))}
      {pictures.length < MOST ? (
        <View style={styles.picture}>
          <ImagesPicker
            maxSelectionNum={MOST}
            onMediaReceived={receive}
            buttonNode={<Image source={addPicture} fadeDuration={0} style={styles.picture} />}
          />
        </View>
      ) : null}
    </View>
  )
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', flexWrap: 'wrap', gap: 12 },
  picture: { width: 72, height: 72, borderRadius: 8 },
  remove: { ...touchRoom(8), position: 'absolute', top: -6, right: -6 },
  cross: { width: 18, height: 18 },
})
