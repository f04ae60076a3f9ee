import { ImagePreview, type ImagePreviewProps } from '@/components/media/ImagePreview'
import { useParams } from '@/hooks/useParams'
import { TurnBack } from '../TurnBack'

/** Pictures over the whole screen, handed back to the opener as the user leaves them. */
export default function ImagePreviewPage() {
  const params: Partial<ImagePreviewProps> = useParams<'ImagePreviewPage'>()
  const { images, current, deletable, selectable, actionCode } = params
  if (!images?.length) return <TurnBack message="没有图片" />
  return <ImagePreview {...{ images, current, deletable, selectable, actionCode }} />
}
