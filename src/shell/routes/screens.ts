import type { TabScreen } from '@/workspace/tabs'
import type { PerWorkspace } from '@/workspace/types'
import type { Loader } from '../lazyScreen'
import type { RouteName } from './routes'

type Screens = Partial<Record<RouteName, Loader>>

const productAppHome: Loader = () => import('@/pages/home/TabHome/TabHome')
const serviceHub: Loader = () => import('@/pages/services/ServiceHub')
const personHome: Loader = () => import('@/pages/account/PersonHome/PersonHome')

/** The screens that exist, by route name. A name without one opens a page that says so. */
const shared: Screens = {
  HHome: () => import('../launch/HHome'),
  TabsNavigationCenter: () => import('../tabs/TabsNavigationCenter'),
  Login: () => import('../login/Login'),
  CodeVerify: () => import('../login/CodeVerify'),
  LoginModal: () => import('../login/LoginModal'),
  PlatformAgreement: () => import('@/pages/account/PlatformAgreement/PlatformAgreement'),
  PersonHome: personHome,
  SettingPage: () => import('@/pages/account/SettingPage/SettingPage'),
  AboutUs: () => import('@/pages/account/AboutUs/AboutUs'),
  AssetsFile: () => import('@/pages/account/AssetsFile/AssetsFile'),
  RmdedDownload: () => import('@/pages/account/RmdedDownload/RmdedDownload'),
  CameraPage: () => import('@/pages/shared/CameraPage/CameraPage'),
  MediaPage: () => import('@/pages/shared/MediaPage/MediaPage'),
  AlbumPage: () => import('@/pages/shared/AlbumPage/AlbumPage'),
  AutoCompletePage: () => import('@/pages/shared/AutoCompletePage/AutoCompletePage'),
  ImagePreviewPage: () => import('@/pages/shared/ImagePreviewPage/ImagePreviewPage'),
  PdfPreviewPage: () => import('@/pages/shared/PdfPreviewPage/PdfPreviewPage'),
  SearchList: () => import('@/pages/shared/SearchList/SearchList'),
  LocalSearchList: () => import('@/pages/shared/LocalSearchList/LocalSearchList'),
  SimpleSearchList: () => import('@/pages/shared/SimpleSearchList/SimpleSearchList'),
  BannerWebview: () => import('@/pages/shared/BannerWebview/BannerWebview'),
  VideoPlayer: () => import('@/pages/shared/VideoPlayer/VideoPlayer'),
  SupportWebView: () => import('@/pages/shared/SupportWebView/SupportWebView'),
  SupportWebViewQLMT: () => import('@/pages/shared/SupportWebViewQLMT/SupportWebViewQLMT'),
  IntroducePage: () => import('@/pages/shared/IntroducePage/IntroducePage'),
  SuggestionsPage: () => import('@/pages/shared/SuggestionsPage/SuggestionsPage'),
  ViewPage: () => import('@/pages/shared/ViewPage/ViewPage'),
  Questionnaire: () => import('@/pages/shared/Questionnaire/Questionnaire'),
  CameraDemo: () => import('@/pages/developer/CameraDemo/CameraDemo'),
  SwitchDemo: () => import('@/pages/developer/SwitchDemo/SwitchDemo'),
  AnimationDemo: () => import('@/pages/developer/AnimationDemo/AnimationDemo'),
}

/** Screens that only one workspace has, or that are others in each. */
const own: PerWorkspace<Screens> = {
  '3.0': { Home: productAppHome, MoreAppPage: serviceHub },
  '2.0': { Home: () => import('@/pages/developer/DemoGallery/DemoGallery') },
}

export const screens: PerWorkspace<Screens> = {
  '3.0': { ...shared, ...own['3.0'] },
  '2.0': { ...shared, ...own['2.0'] },
}

export const tabScreens: PerWorkspace<Partial<Record<TabScreen, Loader>>> = {
  '3.0': { TabHome: productAppHome, TabMine: personHome },
  '2.0': { TabHome: () => import('@v2/shell/TabHome'), Services: serviceHub, TabMine: personHome },
}
