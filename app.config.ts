// Lets this file import other TypeScript files.
import 'tsx/cjs'
import type { ExpoConfig } from 'expo/config'
import pkg from './package.json'
import { withJpush } from './plugins/withJpush'
import { withOpenableSchemes } from './plugins/withOpenableSchemes'
import { withOwnLook } from './plugins/withOwnLook'
import { withRoomToBuild } from './plugins/withRoomToBuild'
import { withSafeStart } from './plugins/withSafeStart'
import { withSigning } from './plugins/withSigning'
import { withWebPages } from './plugins/withWebPages'
import { checkChoices } from './src/config/checkSettings.cjs'
import { type PushEdition, pushEditions } from './src/services/push/editions'

checkChoices()

const environment = process.env.EXPO_PUBLIC_APP_ENV || 'prod'

/** Editions for trying out stand beside the released app on one phone. */
function editionOf(name: string): PushEdition {
  if (name === 'prod') return 'com.lumora.tavioapp'
  const own = `com.lumora.tavioapp.${name}`
  return own in pushEditions ? (own as PushEdition) : 'com.lumora.tavioapp.dev'
}

const id = editionOf(environment)
const push = pushEditions[id]

/** The name and the sign under which phones show the app. */
const brand =
  process.env.EXPO_PUBLIC_BRAND === 'qxr'
    ? { name: 'Orvane', pictures: './src/assets/img/app/qxr-', color: '#17a596' }
    : { name: 'Tavio', pictures: './src/assets/img/app/', color: '#0a75ee' }

/** Stores take each number once and only higher ones: 3.6.0 is 30600. */
const build = pkg.version.split('.').reduce((number, part) => number * 100 + Number(part), 0)

const photos = '用于选择和保存电站、设备照片'
const location = '用于记录运维任务的位置和导航到电站'

const config: ExpoConfig = {
  name: brand.name,
  slug: 'tavio-app',
  scheme: 'tavioapp',
  version: pkg.version,
  orientation: 'portrait',
  userInterfaceStyle: 'light',
  icon: `${brand.pictures}icon.png`,
  platforms: ['android', 'ios', 'web'],
  android: {
    package: id,
    versionCode: build,
    // The session and the user's data stay on the phone.
    allowBackup: false,
    adaptiveIcon: {
      foregroundImage: `${brand.pictures}icon-foreground.png`,
      monochromeImage: `${brand.pictures}icon-monochrome.png`,
      backgroundColor: brand.color,
    },
    permissions: [
      'ACCESS_COARSE_LOCATION',
      'ACCESS_FINE_LOCATION',
      'CAMERA',
      'POST_NOTIFICATIONS',
      'READ_MEDIA_IMAGES',
      'READ_MEDIA_VISUAL_USER_SELECTED',
    ],
    // Asked for by libraries, used by nothing in this app.
    blockedPermissions: [
      'ACCESS_BACKGROUND_LOCATION',
      'GET_TASKS',
      'QUERY_ALL_PACKAGES',
      'READ_MEDIA_AUDIO',
      'READ_MEDIA_VIDEO',
      'READ_PHONE_STATE',
      'RECORD_AUDIO',
      'SYSTEM_ALERT_WINDOW',
    ].map((name) => `android.permission.${name}`),
  },
  ios: {
    bundleIdentifier: id,
    buildNumber: String(build),
    infoPlist: {
      CFBundleDevelopmentRegion: 'zh_CN',
      ITSAppUsesNonExemptEncryption: false,
      // The store's page of a newer version, and telephone numbers on web pages.
      LSApplicationQueriesSchemes: ['itms-apps', 'tel'],
      NSCameraUsageDescription: '用于拍摄电站、设备照片和扫描设备标签',
      // Asked only while the app is in use, but the store wants both.
      NSLocationAlwaysAndWhenInUseUsageDescription: location,
      NSLocationWhenInUseUsageDescription: location,
      // Web pages can take videos.
      NSMicrophoneUsageDescription: '用于录制电站、设备视频',
      NSPhotoLibraryAddUsageDescription: photos,
      NSPhotoLibraryUsageDescription: photos,
      // Who has opened some photos finds others in the album; iOS would ask for them at each start.
      PHPhotoLibraryPreventAutomaticLimitedAccessAlert: true,
      // Some charts turn the screen.
      UISupportedInterfaceOrientations: [
        'UIInterfaceOrientationPortrait',
        'UIInterfaceOrientationLandscapeLeft',
        'UIInterfaceOrientationLandscapeRight',
      ],
    },
  },
  web: { bundler: 'metro', output: 'single', favicon: `${brand.pictures}icon.png` },
  plugins: [
    // Linked into the build, the face of figures is there at the first text; iOS brings it along.
    [
      'expo-font',
      {
        android: {
          fonts: [
            {
              fontFamily: 'DINAlternate-Bold',
              fontDefinitions: [{ path: './src/assets/fonts/figures.ttf', weight: 700 }],
            },
          ],
        },
      },
    ],
    ['expo-splash-screen', { image: `${brand.pictures}splash.png`, imageWidth: 100, backgroundColor: '#ffffff' }],
    ['expo-screen-orientation', { initialOrientation: 'PORTRAIT_UP' }],
    [
      'expo-build-properties',
      {
        android: {
          // The simulated platform speaks plain HTTP.
          usesCleartextTraffic: environment === 'dev',
          // Those of phones. Emulators of other processors get theirs in development builds.
          buildArchs: ['armeabi-v7a', 'arm64-v8a'],
          // The push service and other older libraries don't say which of their classes are looked up by name.
          enableMinifyInReleaseBuilds: false,
        },
      },
    ],
  ],
  experiments: { tsconfigPaths: true },
}

const withPush = withJpush(config, {
  appKey: process.env.EXPO_PUBLIC_JPUSH_APP_KEY || push.appKey,
  channel: push.channel,
  sign: `${brand.pictures}notification.png`,
})

const withSchemes = withOpenableSchemes(withPush, ['http', 'market', 'tel'])

export default withSigning(withRoomToBuild(withSafeStart(withOwnLook(withWebPages(withSchemes)))))
