import { useEffect, useImperativeHandle, useRef } from 'react'
import { View } from 'react-native'
import { closeCamera, openCamera } from './browser/openCamera'
import type { CameraViewProps } from './CameraView.types'

export type * from './CameraView.types'

/** Milliseconds between two looks for a code: the page answers its user meanwhile. */
const REST = 250
/** Pixels that are enough for a code; to search more of them would hold up the page. */
const CODE_WIDTH = 800

function picture(video: HTMLVideoElement | null, width = video?.videoWidth): HTMLCanvasElement | undefined {
  if (!video?.videoWidth || !width) return undefined
  const canvas = document.createElement('canvas')
  canvas.width = width
  canvas.height = Math.round((width * video.videoHeight) / video.videoWidth)
  canvas.getContext('2d')?.drawImage(video, 0, 0, canvas.width, canvas.height)
  return canvas
}

export function CameraView({
  ref,
  facing = 'back',
  flash = 'off',
  torch = false,
  onReady,
  onCode,
  style,
}: CameraViewProps) {
  const video = useRef<HTMLVideoElement>(null)
  const light = torch || flash === 'on'

  useImperativeHandle(ref, () => ({
    async takePhoto() {
      const canvas = picture(video.current)
      const blob = await new Promise<Blob | null>((resolve) =>
        canvas ? canvas.toBlob(resolve, 'image/jpeg', 0.9) : resolve(null),
      )
      if (!blob) throw new Error('The camera gave no picture.')
      return { uri: URL.createObjectURL(blob) }
    },
  }))

  useEffect(() => {
    let gone = false
    let stream: MediaStream | undefined
    const show = async () => {
      stream = await openCamera(facing)
      if (gone) closeCamera(stream)
      else if (video.current) video.current.srcObject = stream
    }
    show().catch((error) => console.warn('The camera does not open:', error))
    return () => {
      gone = true
      closeCamera(stream)
    }
  }, [facing])

  useEffect(() => {
    const [track] = (video.current?.srcObject as MediaStream | null)?.getVideoTracks() ?? []
    // Few browsers can switch the light; the others refuse.
    track?.applyConstraints({ advanced: [{ torch: light } as MediaTrackConstraintSet] }).catch(() => {})
  }, [light])

  useEffect(() => {
    if (!onCode) return
    let timer: ReturnType<typeof setTimeout>
    let gone = false
    const look = async () => {
      const { glimpseCode } = await import('./browser/codeReader')
      const canvas = picture(video.current, CODE_WIDTH)
      const text = canvas && glimpseCode(canvas)
      if (text && !gone) onCode(text)
    }
    const lookAgain = () => {
      if (gone) return
      timer = setTimeout(() => {
        look()
          .catch((error) => console.warn('No code can be read:', error))
          .finally(lookAgain)
      }, REST)
    }
    lookAgain()
    return () => {
      gone = true
      clearTimeout(timer)
    }
  }, [onCode])

  return (
    <View style={style}>
      <video ref={video} autoPlay muted playsInline onLoadedData={onReady} style={videoStyles[facing]} />
    </View>
  )
}

const fill = { width: '100%', height: '100%', objectFit: 'cover' } as const
/** One's own face is shown as in a mirror. */
const videoStyles = { back: fill, front: { ...fill, transform: 'scaleX(-1)' } }
