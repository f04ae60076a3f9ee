import { useEffect, useState } from 'react'
import { Image, StyleSheet } from 'react-native'
import { Button } from '@/components/basic/Button'
import { Pages } from '@/components/basic/Pages'
import { Modal } from '@/components/dialog/Modal'
import { PictureCard } from '@/components/release/release-notes/PictureCard'
import { useTurn } from '@/hooks/useTurn'
import { getDeviceInfo } from '@/services/deviceInfo'
import { appStorage } from '@/store/appStorage'
import { scaleFont } from '@/theme'
import { FIRST_UPDATE } from '@/utils/constants'
import { useBasicConfig } from './useBasicConfig'

/** Notes the version as met, and tells whether it was new. */
async function meetVersion(version: string): Promise<boolean> {
  const met = await appStorage.load<string>({ key: FIRST_UPDATE }).catch((error) => {
    console.log(' Load Local FIRSTUPDATE Faild, Error:', error)
    return ''
  })
  if (met.includes(version)) return false
  await appStorage.save({ key: FIRST_UPDATE, data: met ? `${met},${version}` : version })
  return true
}

/** Shows what the installed version brings, at its first start. */
export function UpdateContentModal() {
  const loadConfig = useBasicConfig()
  const [pictures, setPictures] = useState<string[]>([])

  // biome-ignore lint/correctness/useExhaustiveDependencies: looks once
  useEffect(() => {
    const look = async () => {
      const { appVersion } = getDeviceInfo()
      if (!(await meetVersion(appVersion))) return
      const { latestVersion, updateContent } = await loadConfig()
      if (latestVersion === appVersion && updateContent) setPictures(updateContent)
    }
    look().catch((error) => console.log('Get App Force Update Info UpdateContentModal: ', error))
  }, [])

  const due = pictures.length > 0
  const inTurn = useTurn(due)
  if (!due) return null
  return (
    <Modal visible={inTurn}>
      <PictureCard style={styles.card}>
        <Pages width={width}>
          {pictures.map((uri) => (
            <Image key={uri} source={{ uri }} style={styles.picture} />
          ))}
        </Pages>
        <Button type="primary" style={styles.button} onPress={() => setPictures([])}>
          我知道了
        </Button>
      </PictureCard>
    </Modal>
  )
}

const width = scaleFont(278)

const styles = StyleSheet.create({
  card: { width, alignItems: 'center' },
  picture: { width, height: scaleFont(402) },
  button: { width: width - 40, height: 44, marginTop: 12, marginBottom: 16, borderRadius: 22 },
})
