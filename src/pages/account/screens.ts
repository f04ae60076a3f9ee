import type { ScreenTable } from '@/components/page/screenTable'

const personHome = () => import('./PersonHome/PersonHome')

const screens = {
  TabMine: { load: personHome },
  PersonHome: { load: personHome },
  PlatformAgreement: { load: () => import('./PlatformAgreement/PlatformAgreement'), subject: ['type'] },
  SettingPage: { load: () => import('./SettingPage/SettingPage') },
  AboutUs: { load: () => import('./AboutUs/AboutUs') },
  AssetsFile: { load: () => import('./AssetsFile/AssetsFile') },
  RmdedDownload: { load: () => import('./RmdedDownload/RmdedDownload') },
} satisfies ScreenTable
export default screens
