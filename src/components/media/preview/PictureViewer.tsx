import { lazyPart } from '@/components/page/lazyScreen'
import type { PictureSource } from './images'

export interface PictureViewerProps {
  pictures: PictureSource[]
  first: number
  /** Hears the index of the picture in front. */
  onShow?: (index: number) => void
  /** A picture has been loaded, or cannot be. */
  onLoadEnd?: () => void
}

/** Fetched when there are pictures to see: its library is large, and several pages share it. */
export const PictureViewer = lazyPart<PictureViewerProps>(() => import('./PictureGallery'))
