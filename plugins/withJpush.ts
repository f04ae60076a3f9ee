import { copyFileSync, mkdirSync, readFileSync, writeFileSync } from 'node:fs'
import { join } from 'node:path'
import {
  type ConfigPlugin,
  withAppBuildGradle,
  withAppDelegate,
  withDangerousMod,
  withEntitlementsPlist,
} from 'expo/config-plugins'
import { insertAfter, insertBefore } from './insert'

interface JpushSettings {
  appKey: string
  channel: string
  /** Stands before each notification of Android: white on nothing, three pixels for each point. */
  sign: string
}

/** Android reads key and channel from the manifest; on iOS the app gives them itself. */
const onAndroid: ConfigPlugin<JpushSettings> = (config, { appKey, channel, sign }) => {
  const changed = withAppBuildGradle(config, (gradle) => {
    const placeholders = `        manifestPlaceholders = [JPUSH_APPKEY: "${appKey}", JPUSH_CHANNEL: "${channel}"]`
    gradle.modResults.contents = insertBefore(gradle.modResults.contents, /^ +versionCode /, 'push-key', placeholders)
    return gradle
  })
  return withDangerousMod(changed, [
    'android',
    (android) => {
      const { platformProjectRoot, projectRoot } = android.modRequest
      const pictures = join(platformProjectRoot, 'app/src/main/res/drawable-xxhdpi')
      mkdirSync(pictures, { recursive: true })
      // The push library looks for this name; otherwise it takes the app's icon, of which Android shows a white square.
      copyFileSync(join(projectRoot, sign), join(pictures, 'jpush_notification_icon.png'))
      return android
    },
  ])
}

/** A tap on a notification may have started the app: the push library tells of it as soon as it is set up. */
const keepTappedNotification = `  override func scene(
    _ scene: UIScene,
    willConnectTo session: UISceneSession,
    options connectionOptions: UIScene.ConnectionOptions
  ) {
    if let content = connectionOptions.notificationResponse?.notification.request.content.userInfo {
      RCTJPushEventQueue.sharedInstance()._notificationQueue?.insert(content, at: 0)
    }
    super.scene(scene, willConnectTo: session, options: connectionOptions)
  }`

const IMPORTS = 'import UIKit\nimport UserNotifications'

const onIos: ConfigPlugin = (config) => {
  let changed = withAppDelegate(config, (delegate) => {
    const methods = readFileSync(join(__dirname, 'jpush.swift'), 'utf8')
    const contents = insertBefore(delegate.modResults.contents, /^@main$/, 'push-imports', IMPORTS)
    delegate.modResults.contents = insertBefore(contents, /^ +public override func application\($/, 'push', methods)
    return delegate
  })
  changed = withDangerousMod(changed, [
    'ios',
    ({ modRequest, ...rest }) => {
      const { platformProjectRoot, projectName = '' } = modRequest
      const folder = join(platformProjectRoot, projectName)
      const scene = join(folder, 'SceneDelegate.swift')
      const contents = insertBefore(readFileSync(scene, 'utf8'), /^@objc\(SceneDelegate\)$/, 'push-imports', IMPORTS)
      writeFileSync(scene, insertBefore(contents, /Extension point for config plugins/, 'push', keepTappedNotification))
      const header = join(folder, `${projectName}-Bridging-Header.h`)
      const service = '#import "JPUSHService.h"\n#import "RCTJPushEventQueue.h"'
      writeFileSync(header, insertAfter(readFileSync(header, 'utf8'), /Use this file to import/, 'push', service))
      return { modRequest, ...rest }
    },
  ])
  return withEntitlementsPlist(changed, (entitlements) => {
    // Signing for the store turns it into "production".
    entitlements.modResults['aps-environment'] = 'development'
    return entitlements
  })
}

/** Builds the push service into both native projects. */
export const withJpush: ConfigPlugin<JpushSettings> = (config, settings) => onIos(onAndroid(config, settings))
