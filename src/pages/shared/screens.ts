import { atOnce, ownHeader, type ScreenTable } from '@/components/page/screenTable'

const screens = {
  CameraPage: { load: () => import('./CameraPage/CameraPage'), options: ownHeader, isHelper: true },
  MediaPage: {
    load: () => import('./MediaPage/MediaPage'),
    options: { ...atOnce, presentation: 'transparentModal' },
    isHelper: true,
  },
  AlbumPage: { load: () => import('./AlbumPage/AlbumPage'), options: atOnce, isHelper: true },
  AutoCompletePage: { load: () => import('./AutoCompletePage/AutoCompletePage') },
  ImagePreviewPage: { load: () => import('./ImagePreviewPage/ImagePreviewPage'), isHelper: true },
  PdfPreviewPage: { load: () => import('./PdfPreviewPage/PdfPreviewPage'), isHelper: true },
  SearchList: { load: () => import('./SearchList/SearchList') },
  LocalSearchList: { load: () => import('./LocalSearchList/LocalSearchList') },
  SimpleSearchList: { load: () => import('./SimpleSearchList/SimpleSearchList') },
  BannerWebview: { load: () => import('./BannerWebview/BannerWebview'), options: ownHeader },
  VideoPlayer: { load: () => import('./VideoPlayer/VideoPlayer') },
  SupportWebView: {
    load: () => import('./SupportWebView/SupportWebView'),
    options: atOnce,
    subject: ['url'],
    isForm: true,
  },
  SupportWebViewQLMT: { load: () => import('./SupportWebViewQLMT/SupportWebViewQLMT'), options: atOnce },
  IntroducePage: { load: () => import('./IntroducePage/IntroducePage'), options: atOnce },
  SuggestionsPage: { load: () => import('./SuggestionsPage/SuggestionsPage'), isForm: true },
  ViewPage: { load: () => import('./ViewPage/ViewPage'), options: ownHeader },
  Questionnaire: { load: () => import('./Questionnaire/Questionnaire'), isForm: true },
} satisfies ScreenTable
export default screens
