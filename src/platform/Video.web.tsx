import { View } from 'react-native'
import type { VideoProps } from './Video.types'

export type { VideoProps }

/** Plays a video again and again, with the browser's own controls. */
export function Video({ uri, style }: VideoProps) {
  return (
    <View style={style}>
      {/* biome-ignore lint/a11y/useMediaCaption: the platform's videos come without captions */}
      <video src={uri} autoPlay loop controls playsInline style={videoStyle} />
    </View>
  )
}

const videoStyle = { width: '100%', height: '100%', objectFit: 'cover' } as const
