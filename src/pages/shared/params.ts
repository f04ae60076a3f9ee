import type { ImagePreviewProps } from '@/components/media/ImagePreview'
import type { AlbumPageParams } from './AlbumPage/AlbumPage'
import type { CameraPageParams } from './CameraPage/CameraPage'
import type { MediaPageParams } from './MediaPage/MediaPage'
import type { PdfPreviewParams } from './PdfPreviewPage/PdfPreviewPage'
import type { SupportWebViewParams } from './SupportWebView/SupportWebView'
import type { SupportWebViewQLMTParams } from './SupportWebViewQLMT/SupportWebViewQLMT'
import type { VideoPlayerParams } from './VideoPlayer/VideoPlayer'

declare global {
  namespace ReactNavigation {
    /** What the screens take. Those that search are missing: their rows are of any kind. */
    interface RootParamList {
      AlbumPage: AlbumPageParams
      CameraPage: CameraPageParams
      ImagePreviewPage: ImagePreviewProps
      MediaPage: MediaPageParams
      PdfPreviewPage: PdfPreviewParams
      SupportWebView: SupportWebViewParams
      SupportWebViewQLMT: SupportWebViewQLMTParams
      VideoPlayer: VideoPlayerParams
    }
  }
}
