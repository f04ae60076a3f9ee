import { CameraView as ExpoCamera } from 'expo-camera'
import { useImperativeHandle, useRef, useState } from 'react'
import { Gesture, GestureDetector } from 'react-native-gesture-handler'
import { barcodeTypes } from './barcodeTypes'
import type { CameraViewProps } from './CameraView.types'
import { resizePicture, WHOLE } from './pictures'
import { system } from './system'

export type * from './CameraView.types'

/** The live picture of a camera; two fingers zoom. Needs the permission. */
export function CameraView({
  ref,
  facing = 'back',
  flash = 'off',
  torch = false,
  onReady,
  onCode,
  style,
}: CameraViewProps) {
  const camera = useRef<ExpoCamera>(null)
  const [zoom, setZoom] = useState(0)
  const zoomBefore = useRef(0)

  useImperativeHandle(ref, () => ({
    async takePhoto() {
      const photo = await camera.current?.takePictureAsync({ quality: 0.9, exif: false })
      if (!photo) throw new Error('The camera gave no picture.')
      if (system() !== 'ios') return { uri: photo.uri }
      // An iPhone leaves the picture on its side, with a note how to turn it that not everything heeds.
      const { uri } = await resizePicture(photo.uri, WHOLE)
      return { uri }
    },
  }))

  const pinch = Gesture.Pinch()
    .runOnJS(true)
    .onBegin(() => {
      zoomBefore.current = zoom
    })
    .onUpdate(({ scale }) => setZoom(Math.min(1, Math.max(0, zoomBefore.current + (scale - 1) / 4))))

  return (
    <GestureDetector gesture={pinch}>
      <ExpoCamera
        ref={camera}
        style={style}
        facing={facing}
        flash={flash}
        enableTorch={torch}
        zoom={zoom}
        // iPhones else turn a photo as the screen is turned, not the phone.
        responsiveOrientationWhenOrientationLocked={!onCode}
        onCameraReady={onReady}
        barcodeScannerSettings={{ barcodeTypes }}
        onBarcodeScanned={onCode && (({ data }) => onCode(data))}
      />
    </GestureDetector>
  )
}
