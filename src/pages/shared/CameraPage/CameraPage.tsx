import { useFocusEffect, useNavigation } from '@react-navigation/native'
import { useCallback, useRef, useState } from 'react'
import { Image, LogBox, Pressable, StyleSheet, View } from 'react-native'
import flashOff from '@/assets/img/media/flash-off.png'
import flashOn from '@/assets/img/media/flash-on.png'
import switchCamera from '@/assets/img/media/switch-camera.png'
import type { MediaReceivedCallback } from '@/components/media/ImagesPicker'
import { PageContainer } from '@/components/page/PageContainer'
import { Text } from '@/components/text/Text'
import { useGoBack } from '@/hooks/useGoBack'
import { useParams } from '@/hooks/useParams'
import { type CameraHandle, CameraView } from '@/platform/CameraView'
import type { CameraPermission } from '@/platform/cameraPermission'
import { Colors } from '@/theme'
import { getCameraPermission } from '@/utils/mediaPermission'
import { frame } from '../media/frame'
import { PermissionNote } from '../media/PermissionNote'

export interface CameraPageParams {
  /** Gets the address of the photo that the user decides to use. */
  onMediaReceived: MediaReceivedCallback
}

// The callback travels with the route; nobody stores these states.
LogBox.ignoreLogs(['Non-serializable values were found in the navigation state'])

/** Takes one photo. */
export default function CameraPage() {
  const { onMediaReceived } = useParams<'CameraPage'>()
  const navigation = useNavigation()
  const goBack = useGoBack()
  const camera = useRef<CameraHandle>(null)
  const [permission, setPermission] = useState<CameraPermission>()
  const [facing, setFacing] = useState<'back' | 'front'>('back')
  const [flash, setFlash] = useState<'off' | 'on'>('off')
  const [ready, setReady] = useState(false)
  /** One photo for each time that the page comes to the front. */
  const hasShot = useRef(false)
  const authorized = permission === 'authorized'

  useFocusEffect(
    useCallback(() => {
      hasShot.current = false
      getCameraPermission(navigation).then(setPermission, (error) => console.warn('No camera permission:', error))
    }, [navigation]),
  )

  const shoot = async () => {
    if (hasShot.current) return
    hasShot.current = true
    try {
      if (!camera.current) throw new Error('Camera ref is null!')
      const { uri } = await camera.current.takePhoto()
      if (navigation.isFocused()) navigation.navigate('MediaPage', { path: uri, type: 'photo', onMediaReceived })
    } catch (error) {
      console.log('Failed to take photo!', error)
    }
  }

  return (
    <PageContainer headerShown={false} backgroundColor={Colors.black} safeAreaShown>
      <View style={frame.topBar}>
        <Pressable
          role="switch"
          aria-label="闪光灯"
          aria-checked={flash === 'on'}
          disabled={!authorized}
          style={[frame.button, !authorized && styles.off]}
          onPress={() => setFlash(flash === 'on' ? 'off' : 'on')}
        >
          <Image source={flash === 'on' ? flashOn : flashOff} fadeDuration={0} style={frame.icon} />
        </Pressable>
      </View>
      {authorized ? (
        <CameraView ref={camera} facing={facing} flash={flash} onReady={() => setReady(true)} style={frame.content} />
      ) : (
        <PermissionNote
          title="申请获取相机权限"
          text="允许获取相机权限后，你可以通过相机拍摄图片或视频，进行电站封面修改或头像修改或设置待办等"
        />
      )}
      <Text style={styles.mode}>照片</Text>
      <View style={frame.bottomBar}>
        <Pressable role="button" style={frame.button} onPress={goBack}>
          <Text style={frame.buttonText}>取消</Text>
        </Pressable>
        <Pressable
          role="button"
          aria-label="拍照"
          disabled={!ready}
          style={({ pressed }) => [styles.shutter, !ready && styles.off, pressed && styles.pressed]}
          onPress={shoot}
        >
          <View style={styles.shutterDisc} />
        </Pressable>
        <Pressable
          role="button"
          aria-label="切换摄像头"
          disabled={!authorized}
          style={[frame.button, !authorized && styles.off]}
          onPress={() => setFacing(facing === 'back' ? 'front' : 'back')}
        >
          <Image source={switchCamera} fadeDuration={0} style={frame.icon} />
        </Pressable>
      </View>
    </PageContainer>
  )
}

const styles = StyleSheet.create({
  mode: { height: 40, lineHeight: 40, fontSize: 14, textAlign: 'center', color: Colors.yellow },
  shutter: {
    width: 72,
    height: 72,
    padding: 5,
    borderWidth: 4,
    borderRadius: 36,
    borderColor: Colors.white,
  },
  shutterDisc: { flex: 1, borderRadius: 27, backgroundColor: Colors.white },
  pressed: { transform: [{ scale: 0.94 }] },
  off: { opacity: 0.4 },
})
