import { useEffect, useRef, useState } from 'react'
import { Image, Pressable, StyleSheet, View } from 'react-native'
import { Gesture, GestureDetector } from 'react-native-gesture-handler'
import { Text } from '@/components/text/Text'
import { cropPicture, type PictureFile } from '@/platform/pictures'
import { screen } from '@/platform/screen'
import { areaOf, type CropView, covering, hold } from './cropView'

interface PictureCropperProps {
  uri: string
  /** The size of the result in pixels; the frame has its shape. */
  width: number
  height: number
  onDone: (picture: PictureFile) => void
  onCancel: () => void
  /** The picture cannot be read. */
  onError: (error: unknown) => void
}

const START: CropView = { zoom: 1, x: 0, y: 0 }

/** Lies over the whole screen: one finger moves the picture behind the frame, two zoom it. */
export function PictureCropper({ uri, width, height, onDone, onCancel, onError }: PictureCropperProps) {
  const frame = { width: screen.width, height: (screen.width * height) / width }
  const [shown, setShown] = useState(frame)
  const [view, setView] = useState(START)
  const [busy, setBusy] = useState(false)
  const before = useRef(START)

  // biome-ignore lint/correctness/useExhaustiveDependencies: measured once for each picture
  useEffect(() => {
    Image.getSize(uri, (across, down) => setShown(covering({ width: across, height: down }, frame)), onError)
  }, [uri])

  const remember = () => {
    before.current = view
  }
  const change = (next: Partial<CropView>) => setView((last) => hold({ ...last, ...next }, shown, frame))
  const move = Gesture.Pan()
    .runOnJS(true)
    .onBegin(remember)
    .onUpdate(({ translationX, translationY }) =>
      change({ x: before.current.x + translationX, y: before.current.y + translationY }),
    )
  const zoom = Gesture.Pinch()
    .runOnJS(true)
    .onBegin(remember)
    .onUpdate(({ scale }) => change({ zoom: before.current.zoom * scale }))

  const finish = async () => {
    setBusy(true)
    try {
      onDone(
        await cropPicture(uri, areaOf(view, shown, frame), { width: Math.round(width), height: Math.round(height) }),
      )
    } catch (error) {
      setBusy(false)
      onError(error)
    }
  }

  const transform = [{ translateX: view.x }, { translateY: view.y }, { scale: view.zoom }]
  return (
    <View style={styles.page}>
      <GestureDetector gesture={Gesture.Simultaneous(move, zoom)}>
        <View style={styles.stage} collapsable={false}>
          <Image source={{ uri }} style={[shown, { transform }]} />
          <View style={styles.veils} pointerEvents="none">
            <View style={styles.veil} />
            <View style={[frame, styles.frame]} />
            <View style={styles.veil} />
          </View>
        </View>
      </GestureDetector>
      <View style={styles.bar}>
        <Pressable onPress={onCancel} style={styles.button}>
          <Text style={styles.text}>取消</Text>
        </Pressable>
        <Pressable onPress={finish} disabled={busy} style={[styles.button, busy && styles.busy]}>
          <Text style={styles.text}>完成</Text>
        </Pressable>
      </View>
    </View>
  )
}

const styles = StyleSheet.create({
  page: { ...StyleSheet.absoluteFill, backgroundColor: 'black' },
  stage: { flex: 1, alignItems: 'center', justifyContent: 'center', overflow: 'hidden' },
  veils: { ...StyleSheet.absoluteFill },
  veil: { flex: 1, backgroundColor: 'rgba(0, 0, 0, 0.6)' },
  frame: { borderWidth: 1, borderColor: 'white' },
  bar: { flexDirection: 'row', justifyContent: 'space-between', paddingHorizontal: 8, paddingBottom: 24 },
  button: { padding: 16 },
  busy: { opacity: 0.5 },
  text: { color: 'white', fontSize: 16 },
})
