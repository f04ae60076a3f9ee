import { PageContainer } from '@/components/page/PageContainer'
import { useParams } from '@/hooks/useParams'
import { Video } from '@/platform/Video'
import { Dimension } from '@/theme'

export interface VideoPlayerParams {
  url?: string
}

export default function VideoPlayer() {
  const { url } = useParams<'VideoPlayer'>()
  return <PageContainer title="视频播放页">{url ? <Video uri={url} style={size} /> : null}</PageContainer>
}

const size = { width: Dimension.deviceW, height: (Dimension.deviceW * 9) / 16 }
