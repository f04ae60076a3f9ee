import { type ConfigPlugin, withAppBuildGradle } from 'expo/config-plugins'

/** Signs Android's releases with the key that the build's settings name. No password gets into the generated project. */
export const withSigning: ConfigPlugin = (config) =>
  withAppBuildGradle(config, (gradle) => {
    const signing = "\napply from: '../../plugins/signing.gradle'\n"
    if (!gradle.modResults.contents.includes(signing)) gradle.modResults.contents += signing
    return gradle
  })
