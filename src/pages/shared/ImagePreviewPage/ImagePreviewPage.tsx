import { useRoute } from '@react-navigation/native'
import { ImagePreview, type ImagePreviewProps } from '@/components/ImagePreview'
import { TurnBack } from '../TurnBack'

export type ImagePreviewParams = ImagePreviewProps

/** Pictures over the whole screen, handed back to the opener as the user leaves them. */
export default function ImagePreviewPage() {
  const { images, current, deletable, selectable, actionCode } = (useRoute().params ??
    {}) as Partial<ImagePreviewParams>
  if (!images?.length) return <TurnBack message="没有图片" />
  return <ImagePreview {...{ images, current, deletable, selectable, actionCode }} />
}
