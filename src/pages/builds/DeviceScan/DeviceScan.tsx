import { useIsFocused, useNavigation } from '@react-navigation/native'
import { useEffect, useRef, useState } from 'react'
import { StyleSheet } from 'react-native'
import { useUnderLoading } from '@/components/dialog/useLoadingSign'
import { LONG, useToast } from '@/components/dialog/useToast'
import { ImageScannerModule } from '@/components/media/ImageScannerModule'
import { ImagesPicker } from '@/components/media/ImagesPicker'
import { PageContainer } from '@/components/page/PageContainer'
import { Text } from '@/components/text/Text'
import { useEvent } from '@/hooks/useEvent'
import { useHardwareBackEffect } from '@/hooks/useHardwareBackEffect'
import { useNavigate } from '@/hooks/useNavigate'
import { useParams } from '@/hooks/useParams'
import { useUpdateEffect } from '@/hooks/useUpdateEffect'
import { CameraView } from '@/platform/CameraView'
import type { CameraPermission } from '@/platform/cameraPermission'
import { readBase64 } from '@/platform/files'
import { Colors } from '@/theme'
import { ImageResize } from '@/utils/ImageResize'
import { getCameraPermission } from '@/utils/mediaPermission'
import { parseDeviceSn } from './parseDeviceSn'
import { ScanFrame } from './ScanFrame'

/** Pixels that a picture has at most, each way, to be searched for a code. */
const SIZE = 960

/** Milliseconds in which a user who returns can leave or turn away, though he still points at the code he has seen. */
const PAUSE = 1500

/** Reads the code on the label of a device, from the camera or from a picture. */
export default function DeviceScan() {
  const handoff = useParams<'DeviceScan'>()
  const navigation = useNavigation()
  const navigate = useNavigate()
  const toast = useToast()
  const underLoading = useUnderLoading()
  const isFocused = useIsFocused()
  const [permission, setPermission] = useState<CameraPermission>()
  const [torch, setTorch] = useState(false)

  // Once: whoever has refused and takes a picture from the album is not asked again on his return.
  useEffect(() => {
    getCameraPermission(navigation).then(setPermission, (error) => console.warn('No camera permission:', error))
  }, [navigation])

  const leave = () => {
    navigate('StationBuildCycle', { ...handoff, content: '' }, { merge: false })
    return true
  }
  useHardwareBackEffect(leave)

  const take = (read: string) => {
    const code = read.trim()
    const content = handoff.deviceType === 2 ? parseDeviceSn(code) : code
    // The camera tells a code again and again, and a picture may be read after the user has left.
    if (content && navigation.isFocused()) navigation.navigate('ScanContent', { ...handoff, content })
  }

  const returned = useRef(0)
  useUpdateEffect(() => {
    returned.current = Date.now()
  }, [isFocused])
  const see = useEvent((code: string) => {
    if (Date.now() - returned.current > PAUSE) take(code)
  })

  async function scanPicture(uri: string) {
    const picture = await ImageResize(uri, SIZE)
    if (!picture) throw new Error('The picture cannot be resized.')
    return ImageScannerModule.scan(await readBase64(picture.uri))
  }
  function receive(media: string | string[]) {
    const [uri] = [media].flat()
    // The album can be left with nothing chosen.
    if (!uri) return
    underLoading(scanPicture(uri)).then(take, (reason) => {
      console.log('No code was read:', reason)
      toast('图片错误', LONG)
    })
  }

  return (
    <PageContainer
      title="扫一扫"
      headerTransparent
      returnTitleStyle="light"
      barStyle="light-content"
      backgroundColor={Colors.black}
      onBack={leave}
      headerRight={
        <ImagesPicker
          optionsLength={2}
          maxSelectionNum={1}
          onMediaReceived={receive}
          buttonNode={<Text style={styles.album}>相册</Text>}
        />
      }
    >
      {isFocused && permission === 'authorized' && (
        <>
          <CameraView torch={torch} onCode={see} style={StyleSheet.absoluteFill} />
          <ScanFrame torch={torch} onToggleTorch={() => setTorch(!torch)} />
        </>
      )}
    </PageContainer>
  )
}

const styles = StyleSheet.create({ album: { fontSize: 14, lineHeight: 20, color: Colors.white } })
