import { useEffect, useState } from 'react'
import { Image, StyleSheet, View } from 'react-native'
import { Button } from '@/components/basic/Button'
import { ReleaseWindow } from '@/components/release/release-notes/ReleaseWindow'
import { getDeviceInfo } from '@/services/deviceInfo'
import type { AppBasicConfig } from '@/services/endpoints/home.records'
import { Dimension, scaleFont } from '@/theme'
import { openOutside } from '@/utils/openOutside'
import { isNewer } from './isNewer'
import { useBasicConfig } from './useBasicConfig'

/** Offers a newer version of the app, or insists on it. */
export function ForceUpdateModal() {
  const loadConfig = useBasicConfig()
  const [update, setUpdate] = useState<AppBasicConfig>()

  // biome-ignore lint/correctness/useExhaustiveDependencies: asks once
  useEffect(() => {
    loadConfig()
      .then((config) => isNewer(config.latestVersion, getDeviceInfo().appVersion) && setUpdate(config))
      .catch((error) => console.log('Get App Force Update Info Error: ', error))
  }, [])

  if (!update) return null
  const { downloadUrl, newVersionPictureUrl, enableForceUpgrade } = update
  return (
    <ReleaseWindow forced={enableForceUpgrade} onClose={() => setUpdate(undefined)}>
      {newVersionPictureUrl ? <Picture uri={newVersionPictureUrl} /> : null}
      <View style={styles.foot}>
        <Button type="primary" style={styles.button} onPress={() => downloadUrl && openOutside(downloadUrl)}>
          去更新
        </Button>
      </View>
    </ReleaseWindow>
  )
}

const frame = { width: Dimension.deviceW - scaleFont(60) - 32, height: Dimension.deviceH * 0.7 - scaleFont(40) - 138 }
const frameRatio = frame.width / frame.height

/** As large as the frame allows; the window takes its width. */
function Picture({ uri }: { uri: string }) {
  const [ratio, setRatio] = useState(frameRatio)
  useEffect(() => {
    Image.getSize(
      uri,
      (width, height) => setRatio(width / height),
      (error) => console.log('The picture of the update has no size:', error),
    )
  }, [uri])
  return (
    <Image
      source={{ uri }}
      style={[{ aspectRatio: ratio }, ratio > frameRatio ? { width: frame.width } : { height: frame.height }]}
    />
  )
}

const styles = StyleSheet.create({
  foot: { minWidth: 200, paddingTop: 12, paddingBottom: 16, paddingHorizontal: 20 },
  button: { height: 44, borderRadius: 22 },
})
