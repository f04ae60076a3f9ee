import { type ConfigPlugin, withGradleProperties } from 'expo/config-plugins'

/**
 * Gradle looks through every library before a release and, with the 512 MB of the project template for classes, may end
 * in "OutOfMemoryError: Metaspace".
 */
export const withRoomToBuild: ConfigPlugin = (config) =>
  withGradleProperties(config, (gradle) => {
    for (const property of gradle.modResults) {
      if (property.type !== 'property' || property.key !== 'org.gradle.jvmargs') continue
      property.value = property.value.replace('MaxMetaspaceSize=512m', 'MaxMetaspaceSize=1024m')
    }
    return gradle
  })
