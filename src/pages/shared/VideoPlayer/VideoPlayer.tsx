import { useRoute } from '@react-navigation/native'
import { PageContainer } from '@/components/PageContainer'
import { Video } from '@/platform/Video'
import { Dimension } from '@/theme'

export interface VideoPlayerParams {
  url?: string
}

export default function VideoPlayer() {
  const { url } = (useRoute().params ?? {}) as VideoPlayerParams
  return <PageContainer title="视频播放页">{url ? <Video uri={url} style={size} /> : null}</PageContainer>
}

const size = { width: Dimension.deviceW, height: (Dimension.deviceW * 9) / 16 }
