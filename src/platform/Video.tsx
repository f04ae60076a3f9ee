import { useVideoPlayer, VideoView } from 'expo-video'
import type { VideoProps } from './Video.types'

export type { VideoProps }

/** Plays a video again and again, with the player's own controls. */
export function Video({ uri, style }: VideoProps) {
  const player = useVideoPlayer(uri, (started) => {
    started.loop = true
    started.play()
  })
  return <VideoView player={player} style={style} contentFit="cover" nativeControls />
}
